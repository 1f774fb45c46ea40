/*
 * Gives a screen a manager with two independent sound slots, one for effects and one for
 * background music. A play request goes through only while the screen has not been left, and a
 * single stop silences both slots. The hook ties that stop to changes of the app's state, to
 * navigation and to unmounting.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { sounds } from '@/assets/sounds';
import { navigation } from '@/core/navigation/navigation';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { createSoundSlot } from './soundSlot';

const sources = {
  LUCKY_WHEEL_SPIN: sounds.sdLuckyWheelSpin,
  YOU_WON: sounds.sdYouWon,
  PASS_PURCHASE: sounds.sdPassPurchase,
};

export type SoundName = keyof typeof sources;

export const SoundNames: { [Name in SoundName]: Name } = {
  LUCKY_WHEEL_SPIN: 'LUCKY_WHEEL_SPIN',
  YOU_WON: 'YOU_WON',
  PASS_PURCHASE: 'PASS_PURCHASE',
};

function createAudioManager(hasLeft: () => boolean) {
  const effect = createSoundSlot('Failed to load sound');
  const background = createSoundSlot('Failed to load background music');
  // The check runs at each call, so a sound asked for late, say after a slow reply, stays silent
  // once the screen has been left.
  const playIn = (slot: typeof effect) => (name: SoundName) => {
    if (!hasLeft()) void slot.play(sources[name]);
  };
  return {
    playSound: playIn(effect),
    playBackgroundMusic: playIn(background),
    stop() {
      effect.stop();
      background.stop();
    },
  };
}

/** The celebration sounds of a screen. They end when another one covers it, and when the app leaves the front. */
export function useAudioManager() {
  const hasLeft = useHasLeft();
  // The initializer runs once per mount. A new manager on each render would rerun the effect,
  // whose cleanup stops the sounds.
  const [manager] = useState(() => createAudioManager(hasLeft));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', manager.stop);
    const stopFollowing = navigation.subscribe(() => hasLeft() && manager.stop());
    return () => {
      subscription.remove();
      stopFollowing();
      manager.stop();
    };
  }, [hasLeft, manager]);
  return manager;
}
