import { fractionOf, roundHalfDown, roundUp, takePart } from './fraction';

/** Sums of amounts slip in floating point: 4.4 x 6 is 26.400000000000002. */
export const roundToPaise = (rupees: number) => Math.round(rupees * 100) / 100;

/** In place of a figure that the service has not given, or that hangs on one. */
const UNKNOWN = '–';

/** What a player pays, owns or saves, to the paisa: ₹1,026.4. Prizes have `formatPrize`. */
export const formatExactRupees = (rupees?: number) =>
  Number.isFinite(rupees) ? formatPrize(roundToPaise(rupees as number)) : UNKNOWN;

/**
 * Prizes are long numbers, grouped as in India: ₹12,34,567. By hand, because the first number that a
 * browser formats for a country costs the start a tenth of a second on a slow phone.
 */
export function formatPrize(rupees = 0): string {
  if (Number.isNaN(rupees)) return UNKNOWN;
  const [whole, fraction] = String(Math.round(rupees * 1000) / 1000).split('.');
  const grouped = whole.replace(/(\d)(?=(\d\d)+\d$)/g, '$1,');
  return `₹${fraction ? `${grouped}.${fraction}` : grouped}`;
}

/** Any number in little room: 1500 is 1.50K. */
export function formatNumber(value?: number): string {
  if (value === undefined || Number.isNaN(value)) return UNKNOWN;
  const size = Math.abs(value);
  if (size < 1_000 && Number.isInteger(value)) return String(value);
  const [unit, letter] =
    size >= 1_000_000 ? [1_000_000, 'M'] : size >= 1_000 ? [1_000, 'K'] : [1, ''];
  const [whole, fraction] = (Math.round((size * 100) / unit) / 100).toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return `${value < 0 ? '-' : ''}${grouped}.${fraction}${letter}`;
}

/** So many percent of an amount, to the paisa. */
export const takePercent = (rupees: number, percent: number) =>
  roundHalfDown(takePart(fractionOf(rupees), percent, 1)) / 100;

/** The same in whole rupees, in the player's favour. */
export const takePercentRoundedUp = (rupees: number, percent: number) =>
  roundUp(takePart(fractionOf(rupees), percent, 100));
