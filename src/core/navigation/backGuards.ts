import { useContext, useEffect, useSyncExternalStore } from 'react';
import { backKey } from '@/platform/backKey';
import { navigation } from './navigation';
import { RouteContext } from './useRoute';

/** Screens and sheets that want the back key for themselves, by the screen that they stand on. */
const guards = new Map<string, number>();
const listeners = new Set<() => void>();

function count(routeKey: string, change: 1 | -1) {
  guards.set(routeKey, (guards.get(routeKey) ?? 0) + change);
  listeners.forEach((listener) => listener());
}

/**
 * Asked first when the player goes back (key, browser button or swipe); the newest listener
 * answers first, those of covered screens not at all. Returning true keeps the screen.
 */
export function useBackKey(listener: () => boolean, enabled = true) {
  const routeKey = useContext(RouteContext)?.key ?? '';
  useEffect(() => {
    if (!enabled) return;
    count(routeKey, 1);
    const isCovered = () => routeKey !== '' && navigation.getCurrentRoute().key !== routeKey;
    const stop = backKey.on(() => !isCovered() && listener());
    return () => {
      stop();
      count(routeKey, -1);
    };
  }, [enabled, listener, routeKey]);
}

/** Whether a swipe may take this screen away: not while something on it wants the back key. */
export function useIsGuarded(routeKey: string): boolean {
  const isGuarded = () => (guards.get(routeKey) ?? 0) > 0;
  return useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    isGuarded,
    isGuarded,
  );
}
