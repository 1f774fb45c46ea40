import type { GestureResponderEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';

const areDown = createSignal(false);
const count = ({ nativeEvent }: GestureResponderEvent) =>
  areDown.set(nativeEvent.touches.length > 0);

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
