import { useContext, useEffect, useSyncExternalStore } from 'react';
import { backKey } from '@/platform/backKey';
import { useStableCallback } from '../kit/useStableCallback';
import { navigation } from './navigation';
import { RouteContext } from './useRoute';

type Guard = { routeKey: string };

/** Screens and sheets that want the back key for themselves, by the screen that they stand on. */
let guards: readonly Guard[] = [];
const listeners = new Set<() => void>();

function become(next: readonly Guard[]) {
  guards = next;
  listeners.forEach((listener) => listener());
}

/**
 * Asked first when the player goes back with the key or the browser's button; the newest listener
 * answers first, those of covered screens not at all. Returning true keeps the screen.
 */
export function useBackKey(onBack: () => boolean, enabled = true) {
  // What is drawn anew does not become the newest.
  const listener = useStableCallback(onBack);
  const routeKey = useContext(RouteContext)?.key ?? '';
  useEffect(() => {
    if (!enabled) return;
    const guard = { routeKey };
    become([...guards, guard]);
    const isCovered = () => routeKey !== '' && navigation.getCurrentRoute().key !== routeKey;
    const stop = backKey.on(() => !isCovered() && listener());
    return () => {
      stop();
      become(guards.filter((other) => other !== guard));
    };
  }, [enabled, listener, routeKey]);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getGuards = () => guards;

/** Tells which screens no swipe may take away: those on which something wants the back key. */
export function useGuards() {
  const current = useSyncExternalStore(subscribe, getGuards, getGuards);
  return { isGuarded: (key: string) => current.some(({ routeKey }) => routeKey === key) };
}
