import type { NativeTouchEvent } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { getTopLayer } from './layers/topLayer';

/** Two taps so close in time (ms) and room (points) are a double tap, as phones understand it. */
const SOON = 300;
const NEAR = 40;

/** What lies on top: a screen, or a sheet, a dialog or a menu over it. */
const getGround = () => `${navigation.getCurrentRoute().key} ${getTopLayer()}`;

let last = { on: '', ground: '', isGone: false, at: -Infinity, x: 0, y: 0 };

/** For what has been taken off the screen, or is on its way: `on` names it as below. */
export function noteGone(on = last.on): void {
  if (last.on === on) last.isGone = true;
}

/**
 * Whether a press is the second half of a double tap on something that the first half has taken away, such
 * as the button of a dialog: it is not meant for what lies there now. While the first is still there, quick
 * taps beside each other both count. `on` names what is pressed.
 */
export function isSecondTapOfAnother(on: string, event?: { nativeEvent: object }): boolean {
  const touch: Partial<NativeTouchEvent> = event?.nativeEvent ?? {};
  const { timestamp: at, pageX: x, pageY: y } = touch;
  // A screen reader presses without a finger.
  if (at === undefined || x === undefined || y === undefined) return false;
  const ground = getGround();
  const isDouble = at - last.at < SOON && Math.hypot(x - last.x, y - last.y) < NEAR;
  const isAnother = isDouble && last.on !== on && (last.isGone || last.ground !== ground);
  last = isAnother ? { ...last, at, x, y } : { on, ground, isGone: false, at, x, y };
  return isAnother;
}
