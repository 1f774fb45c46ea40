import { AppState } from 'react-native';
import { sounds } from '@/assets/sounds';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { logger } from '@/core/services/logger';
import { sound, type SoundClip } from '@/platform/sound';
import { playingClip } from '@/widgets/audio/playingClip';

/** Music while the clock runs. It is silent while the sound clip of a question plays. */
export function createPracticeMusic({ on }: Pick<Lifetime, 'on'>) {
  const isMute = createSignal(false);
  let isSeen = true;
  let clip: SoundClip | undefined;
  let stop = () => {};

  const setVolume = () => {
    const isAway = !isSeen || AppState.currentState !== 'active';
    const isSilent = isMute.get() || playingClip.get() || isAway;
    clip?.setVolume(isSilent ? 0 : 1);
  };

  return {
    isMute,

    start() {
      on(playingClip.subscribe(setVolume));
      on(AppState.addEventListener('change', setVolume));
      const loading = sound.load(sounds.sdQuestionAudio60s, { loop: true }).then((loaded) => {
        clip = loaded;
        setVolume();
        loaded.play();
        return loaded.release;
      });
      loading.catch((error) => logger.error('Failed to load the music of a practice quiz', error));
      stop = on(loading);
    },

    stop: () => stop(),

    /** Under another screen, such as a live quiz with music of its own, it cannot be heard. */
    follow(isOnTop: boolean) {
      isSeen = isOnTop;
      setVolume();
    },

    toggle() {
      isMute.set(!isMute.get());
      setVolume();
    },
  };
}
