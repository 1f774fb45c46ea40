import { Platform, type GestureResponderEvent } from 'react-native';
import { createLifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';

/** Whether a row may glide when the app scrolls it: an iPhone would take a finger that comes down meanwhile. */
export const mayGlide = Platform.OS !== 'ios';

/** In ms. Nobody hears a finger leave when what it lay on has gone meanwhile. */
const LONGEST = 10_000;

const areDown = createSignal(false);
const { after } = createLifetime();
let stopWaiting = () => {};

function count({ nativeEvent }: GestureResponderEvent) {
  stopWaiting();
  areDown.set(nativeEvent.touches.length > 0);
  if (areDown.get()) stopWaiting = after(LONGEST, () => areDown.set(false));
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
