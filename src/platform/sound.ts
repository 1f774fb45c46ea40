import type { AudioStatus } from 'expo-audio';

import { soundMode } from './soundMode';

/** A packed file or an address. */
export type SoundSource = number | string;

export interface SoundClip {
  /** In seconds. */
  readonly duration: number;
  readonly position: number;
  /** From where it stands; a clip that has ended starts anew. */
  play(): void;
  pause(): void;
  /** Pauses and goes back to the start. */
  stop(): void;
  seek(seconds: number): void;
  /** From 0 to 1. */
  setVolume(volume: number): void;
  onEnd(listener: () => void): () => void;
  /** Ends the clip for good. */
  release(): void;
}

export interface SoundOptions {
  loop?: boolean;
}

type Audio = typeof import('expo-audio');

let opened: Promise<Audio> | undefined;

async function open(): Promise<Audio> {
  const audio = await import('expo-audio');
  await audio.setAudioModeAsync(soundMode);
  return audio;
}

/** During a phone call the system may refuse: the next sound asks again. */
const ready = () =>
  (opened ??= open().catch((error) => {
    opened = undefined;
    throw error;
  }));

export const sound = {
  /** Resolves when the clip can play; rejects when it cannot be read. */
  async load(source: SoundSource, { loop = false }: SoundOptions = {}): Promise<SoundClip> {
    const { createAudioPlayer } = await ready();
    const player = createAudioPlayer(source);
    player.loop = loop;

    const onStatus = (listener: (status: AudioStatus) => void) => {
      const subscription = player.addListener('playbackStatusUpdate', listener);
      return () => subscription.remove();
    };
    const stop = () => {
      player.pause();
      void player.seekTo(0);
    };

    await new Promise<void>((resolve, reject) => {
      const finish = onStatus(({ isLoaded, error }) => {
        if (!isLoaded && !error) return;
        finish();
        if (isLoaded) return resolve();
        player.remove();
        reject(new Error(error ?? 'unreadable sound'));
      });
      if (player.isLoaded) {
        finish();
        resolve();
      }
    });
    onStatus(({ didJustFinish }) => {
      if (didJustFinish && !loop) stop();
    });

    return {
      get duration() {
        return player.duration;
      },
      get position() {
        return player.currentTime;
      },
      play: () => player.play(),
      pause: () => player.pause(),
      stop,
      seek: (seconds) => void player.seekTo(seconds),
      setVolume: (volume) => {
        player.volume = volume;
      },
      onEnd: (listener) => onStatus(({ didJustFinish }) => didJustFinish && listener()),
      release: () => player.remove(),
    };
  },
};
