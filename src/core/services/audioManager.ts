import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { sounds } from '@/assets/sounds';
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

function createAudioManager() {
  const effect = createSoundSlot('Failed to load sound');
  const background = createSoundSlot('Failed to load background music');
  return {
    playSound: (name: SoundName) => void effect.play(sources[name]),
    playBackgroundMusic: (name: SoundName) => void background.play(sources[name]),
    stop() {
      effect.stop();
      background.stop();
    },
  };
}

/** The celebration sounds of a screen. They end with it, and when the app leaves the front. */
export function useAudioManager() {
  const [manager] = useState(createAudioManager);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', manager.stop);
    return () => {
      subscription.remove();
      manager.stop();
    };
  }, [manager]);
  return manager;
}
