import { AppState } from 'react-native';
import { sound, type SoundClip, type SoundSource } from '@/platform/sound';
import { logger } from './logger';

/** Holds one sound at most: a new one cuts the old one off, also while it is still being read. */
export function createSoundSlot(complaint: string) {
  let turn = 0;
  let volume = 1;
  let clip: SoundClip | undefined;
  const stop = () => {
    turn += 1;
    clip?.release();
    clip = undefined;
  };
  return {
    stop,

    /** Only while the app is in front. `getStart` says from which second, once the sound is there. */
    async play(source: SoundSource, getStart?: () => number) {
      if (AppState.currentState !== 'active') return;
      stop();
      const own = turn;
      try {
        const loaded = await sound.load(source);
        if (own !== turn) return loaded.release();
        clip = loaded;
        loaded.onEnd(() => own === turn && stop());
        if (volume < 1) loaded.setVolume(volume);
        if (getStart) loaded.seek(getStart());
        loaded.play();
      } catch (error) {
        logger.error(complaint, error);
      }
    },

    /** From 0 to 1, also for what is played later. */
    setVolume(next: number) {
      volume = next;
      clip?.setVolume(next);
    },
  };
}
