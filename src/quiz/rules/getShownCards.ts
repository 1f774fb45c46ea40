/** Drawn on either side of what can be seen, in cards. */
const RESERVE = 2;

/**
 * The cards of a row that have to be there: what is seen at this offset and a few on either side.
 * It changes only every other card, so that a row is not drawn anew with each step.
 */
export function getShownCards(offset: number, viewWidth: number, step: number, count: number) {
  const seen = Math.ceil(viewWidth / step) + 1;
  const first = Math.floor(offset / step / RESERVE) * RESERVE - RESERVE;
  return {
    from: Math.max(0, Math.min(first, count)),
    to: Math.max(0, Math.min(first + seen + 3 * RESERVE, count)),
  };
}
