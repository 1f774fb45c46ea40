let last = '';

/** The browser itself counts the clicks of a double click; a key counts none. */
export function isSecondTapOfAnother(on: string, event: { nativeEvent: object }): boolean {
  const { detail } = event.nativeEvent as UIEvent;
  const isAnother = detail > 1 && last !== on;
  if (!isAnother) last = on;
  return isAnother;
}
