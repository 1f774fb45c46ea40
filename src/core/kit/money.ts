import { fractionOf, roundHalfDown, roundUp, takePart } from './fraction';

/** Sums of amounts slip in floating point: 4.4 x 6 is 26.400000000000002. */
export const roundToPaise = (rupees: number) => Math.round(rupees * 100) / 100;

export const formatRupees = (rupees: number) => `₹${roundToPaise(rupees)}`;

/** So many percent of an amount, to the paisa. */
export const takePercent = (rupees: number, percent: number) =>
  roundHalfDown(takePart(fractionOf(rupees), percent, 1)) / 100;

/** The same in whole rupees, in the player's favour. */
export const takePercentRoundedUp = (rupees: number, percent: number) =>
  roundUp(takePart(fractionOf(rupees), percent, 100));
