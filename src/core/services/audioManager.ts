import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { sounds } from '@/assets/sounds';
import { sound, type SoundClip } from '@/platform/sound';
import { logger } from './logger';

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

/** Holds one sound at most: a new one cuts the old one off, also while it is still being read. */
function createSlot(complaint: string) {
  let turn = 0;
  let clip: SoundClip | undefined;
  const stop = () => {
    turn += 1;
    clip?.release();
    clip = undefined;
  };
  async function play(name: SoundName) {
    if (AppState.currentState !== 'active') return;
    stop();
    const own = turn;
    try {
      const loaded = await sound.load(sources[name]);
      if (own !== turn) return loaded.release();
      clip = loaded;
      loaded.onEnd(() => own === turn && stop());
      loaded.play();
    } catch (error) {
      logger.error(complaint, error);
    }
  }
  return { play, stop };
}

function createAudioManager() {
  const effect = createSlot('Failed to load sound');
  const background = createSlot('Failed to load background music');
  return {
    playSound: (name: SoundName) => void effect.play(name),
    playBackgroundMusic: (name: SoundName) => void background.play(name),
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
