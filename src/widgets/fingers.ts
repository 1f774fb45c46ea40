import type { GestureResponderEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';

/** In ms. Nobody hears a finger leave when what it lay on has gone meanwhile. */
const LONGEST = 10_000;

/** Since when one lies there. */
const touch = createSignal(-Infinity);
const count = ({ nativeEvent }: GestureResponderEvent) =>
  touch.set(nativeEvent.touches.length > 0 ? performance.now() : -Infinity);

/**
 * Whether a finger lies on the screen. What moves by itself waits until it has gone: an iPhone would take the finger
 * from whatever is pressed.
 */
export const fingers = {
  areDown: () => performance.now() - touch.get() < LONGEST,
  subscribe: touch.subscribe,
  /** For the view around everything. */
  watch: { onTouchStart: count, onTouchEnd: count, onTouchCancel: count },
};
