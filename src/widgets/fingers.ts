import type { GestureResponderEvent } from 'react-native';

let areDown = false;
const count = ({ nativeEvent }: GestureResponderEvent) =>
  void (areDown = nativeEvent.touches.length > 0);

/**
 * Whether a finger lies on the screen. What moves by itself waits until then: an iPhone would take the finger from
 * whatever is pressed.
 */
export const fingers = {
  areDown: () => areDown,
  /** For the view around everything. */
  watch: { onTouchStart: count, onTouchEnd: count, onTouchCancel: count },
};
