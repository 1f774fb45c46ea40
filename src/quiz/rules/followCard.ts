type Card = { _id: string };

/**
 * How far a row of cards has to be scrolled on when others come and go, so that the player goes on seeing the same in
 * the same place: the first card of which half is seen, or else the nearest that is still there. Nobody has gone on
 * from the start of a row: what comes first is seen there.
 */
export function followCard(
  before: readonly Card[],
  after: readonly Card[],
  { offset, step }: { offset: number; step: number },
): number {
  if (offset === 0) return 0;
  const seen = Math.round(offset / step);
  const nearest = [...before.slice(seen), ...before.slice(0, seen).reverse()];
  const placeOf = ({ _id }: Card) => after.findIndex((card) => card._id === _id);
  const kept = nearest.find((card) => placeOf(card) >= 0);
  return kept ? (placeOf(kept) - before.indexOf(kept)) * step : -offset;
}
