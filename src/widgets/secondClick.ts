import type { KeyboardEvent, MouseEvent } from 'react';

let last: { pressed: Element; x: number; y: number } | undefined;

/** Whether it could still be pressed where it was: it has neither gone nor been covered. */
const isThere = ({ pressed, x, y }: NonNullable<typeof last>) =>
  pressed.contains(document.elementFromPoint(x, y));

/**
 * Whether a click is the second half of a double click on something that the first half has taken away: it
 * is not meant for what lies there now. The browser itself counts the clicks; a key counts none.
 */
export function isSecondClickOfAnother(event: MouseEvent | KeyboardEvent): boolean {
  const { currentTarget: pressed } = event;
  const { detail, clientX: x, clientY: y } = event.nativeEvent as globalThis.MouseEvent;
  const isAnother = detail > 1 && last !== undefined && last.pressed !== pressed && !isThere(last);
  if (!isAnother) last = { pressed, x, y };
  return isAnother;
}
