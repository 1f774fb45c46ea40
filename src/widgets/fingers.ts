import type { GestureResponderEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';

/** Nobody hears a finger leave when what it lay on has gone meanwhile. */
const LONGEST = 10_000;

const areDown = createSignal(false);
let end: ReturnType<typeof setTimeout> | undefined;

function count({ nativeEvent: { touches } }: GestureResponderEvent) {
  clearTimeout(end);
  areDown.set(touches.length > 0);
  if (touches.length > 0) end = setTimeout(() => areDown.set(false), LONGEST);
}

/**
 * Whether a finger lies on the screen. What moves by itself waits until it has gone: an iPhone would take the finger
 * from whatever is pressed.
 */
export const fingers = {
  areDown: areDown.get,
  subscribe: areDown.subscribe,
  /** For the view around everything. */
  watch: { onTouchStart: count, onTouchEnd: count, onTouchCancel: count },
};
