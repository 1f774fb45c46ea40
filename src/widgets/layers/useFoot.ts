import { useContext, useEffect, useId, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';

type Foot = { id: string; screen?: string; height: number };

/** What short messages must not cover at the bottom of the screens. */
const feet = createSignal<readonly Foot[]>([]);

const others = (id: string) => feet.get().filter((foot) => foot.id !== id);

/**
 * For whatever can be pressed at the foot of a screen: the result is its `onLayout`, and short messages
 * stay above it. `more` is what it does not measure: the room below it, and what can be pressed above.
 * With `Infinity` they go to the top.
 */
export function useFoot(more = 0) {
  const id = useId();
  const screen = useContext(RouteContext)?.key;
  useEffect(() => () => feet.set(others(id)), [id]);
  return ({ nativeEvent }: LayoutChangeEvent) =>
    feet.set([...others(id), { id, screen, height: nativeEvent.layout.height + more }]);
}

function getTopFoot() {
  const { key } = navigation.getCurrentRoute();
  return Math.max(0, ...feet.get().map(({ screen, height }) => (screen === key ? height : 0)));
}

const subscribe = (listener: () => void) => {
  const stops = [feet.subscribe(listener), navigation.subscribe(listener)];
  return () => stops.forEach((stop) => stop());
};

/** Of the screen on top. */
export const useFootHeight = (): number => useSyncExternalStore(subscribe, getTopFoot, getTopFoot);
