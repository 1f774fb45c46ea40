import { useContext, useEffect, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';

/** What short messages must not cover at the bottom of each screen, by the screen's key. */
const feet = createSignal<Readonly<Record<string, number>>>({});

/**
 * For whatever can be pressed at the foot of a screen: the result is its `onLayout`, and short messages
 * stay above it. `more` is what it does not measure: the room below it, and what can be pressed above.
 */
export function useFoot(more = 0) {
  const key = useContext(RouteContext)?.key ?? '';
  useEffect(
    () => () => {
      const { [key]: _, ...others } = feet.get();
      feet.set(others);
    },
    [key],
  );
  return ({ nativeEvent }: LayoutChangeEvent) =>
    feet.set({ ...feet.get(), [key]: nativeEvent.layout.height + more });
}

const getTopFoot = () => feet.get()[navigation.getCurrentRoute().key] ?? 0;

const subscribe = (listener: () => void) => {
  const stops = [feet.subscribe(listener), navigation.subscribe(listener)];
  return () => stops.forEach((stop) => stop());
};

/** Of the screen on top. */
export const useFootHeight = (): number => useSyncExternalStore(subscribe, getTopFoot, getTopFoot);
