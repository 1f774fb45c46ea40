import { AppState } from 'react-native';
import { sounds, type SoundName } from '@/assets/sounds';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSoundSlot } from '@/core/services/soundSlot';
import { playingClip } from '@/widgets/audio/playingClip';
import { kbcSound, type SoundSwitch } from '../soundSwitch';

/** How long the track is, in seconds. */
export const TRACK = 30;

type Music = { track: SoundName; /** In seconds. */ length: number; soundSwitch: SoundSwitch };

const musicOfTheShow: Music = {
  track: 'sdKbcParticipation30',
  length: TRACK,
  soundSwitch: kbcSound,
};

/**
 * Music while the clock runs, and sounds for picks and answers. Both end with the screen. `getSeconds` says
 * how long the clock has run, and nothing while it stands.
 */
export function createShowSounds(
  lifetime: Lifetime,
  getSeconds: () => number | undefined,
  { track, length, soundSwitch } = musicOfTheShow,
) {
  const music = createSoundSlot('Error ::: found in showSounds inside playBackgroundSound');
  const effect = createSoundSlot('Error ::: found in showSounds inside playSound');
  let isOnTop = true;
  const stop = () => {
    music.stop();
    effect.stop();
  };

  /** A player who comes back from another app hears the music from where it would be by now. */
  async function playBackgroundSound() {
    const isMute = await soundSwitch.getCurrentSoundState();
    if (isMute || lifetime.isOver() || getSeconds() === undefined) return;
    void music.play(sounds[track], () => (getSeconds() ?? 0) % length);
  }

  return {
    playBackgroundSound,
    stopBackgroundSound: music.stop,

    start() {
      const followApp = (state: string) =>
        state === 'active' ? void playBackgroundSound() : stop();
      lifetime.on(stop);
      lifetime.on(AppState.addEventListener('change', followApp));
      // While the sound clip of a question plays, the music is silent.
      lifetime.on(playingClip.subscribe(() => music.setVolume(playingClip.get() ? 0 : 1)));
    },

    playSound(name: SoundName) {
      if (isOnTop && !soundSwitch.mute.get()) void effect.play(sounds[name]);
    },

    /** Under another screen, such as a live quiz with sounds of its own, nothing can be heard. */
    follow(isSeen: boolean) {
      if (isSeen === isOnTop) return;
      isOnTop = isSeen;
      if (isSeen) void playBackgroundSound();
      else stop();
    },
  };
}

export type ShowSounds = ReturnType<typeof createShowSounds>;
