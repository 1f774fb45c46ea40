import { useSyncExternalStore } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { openLayers, type Layer } from './openLayers';

const getTopScreen = () => navigation.getCurrentRoute().key;

export const useTopScreen = () =>
  useSyncExternalStore(navigation.subscribe, getTopScreen, getTopScreen);

/** A layer stays with its screen: it waits out of sight while another one covers that. */
export const isWaiting = ({ route }: Layer, topScreen: string) =>
  route !== null && route.key !== topScreen;

function getShown() {
  const topScreen = getTopScreen();
  return openLayers.get().filter((layer) => !isWaiting(layer, topScreen));
}

/** The key of the uppermost layer that shows; undefined while nothing lies over the screen. */
export const getTopLayer = () => getShown().at(-1)?.key;

function subscribe(listener: () => void) {
  const stops = [openLayers.subscribe(listener), navigation.subscribe(listener)];
  return () => stops.forEach((stop) => stop());
}

export const useTopLayer = () => useSyncExternalStore(subscribe, getTopLayer, getTopLayer);

const isInScreen = () => getShown().every(({ kind }) => kind === 'menu');

/** Whether the screen itself is typed in, once there is a keyboard. */
export const useIsTypedIn = () => useSyncExternalStore(subscribe, isInScreen, isInScreen);
