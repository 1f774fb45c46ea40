/** What says the same as before stays what it was: nobody need draw it again. */
export const keepSame = <Value>(known: Value | undefined, next: Value): Value =>
  known !== undefined && JSON.stringify(known) === JSON.stringify(next) ? known : next;
