import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function take(next: boolean) {
  isReduced = next;
  listeners.forEach((listener) => listener());
}

// Asked for as soon as the app runs: the first thing that moves wants to know.
AccessibilityInfo.addEventListener('reduceMotionChanged', take);
AccessibilityInfo.isReduceMotionEnabled()
  .then(take)
  .catch(() => undefined);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the player has asked the phone to keep things still. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
