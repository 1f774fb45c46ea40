import type { KeyboardEvent, MouseEvent } from 'react';

let last = '';

/** The browser itself counts the clicks of a double click; a key counts none. */
export function isSecondTapOfAnother(on: string, { detail }: MouseEvent | KeyboardEvent): boolean {
  const isAnother = detail > 1 && last !== on;
  if (!isAnother) last = on;
  return isAnother;
}
