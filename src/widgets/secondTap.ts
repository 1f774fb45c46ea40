import type { NativeTouchEvent } from 'react-native';

/** Two taps so close in time (ms) and room (points) are a double tap, as phones understand it. */
const SOON = 300;
const NEAR = 40;

let last = { on: '', at: -Infinity, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap on something else. A sheet or a dialog goes at the
 * first tap; the second one is not meant for what lies below. `on` names what is pressed.
 */
export function isSecondTapOfAnother(on: string, event?: { nativeEvent: object }): boolean {
  const touch: Partial<NativeTouchEvent> = event?.nativeEvent ?? {};
  const { timestamp: at, pageX: x, pageY: y } = touch;
  // A screen reader presses without a finger.
  if (at === undefined || x === undefined || y === undefined) return false;
  const isDouble = at - last.at < SOON && Math.hypot(x - last.x, y - last.y) < NEAR;
  const isAnother = isDouble && last.on !== on;
  last = { on: isAnother ? last.on : on, at, x, y };
  return isAnother;
}
