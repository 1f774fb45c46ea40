/** Exact where floating point slips: 7 % of 50 is 3.5 and not 3.5000000000000004. */
export type Fraction = { top: bigint; bottom: bigint };

/** Amounts, percentages and counts have at most six decimals; what is no number counts as 0. */
const millionths = (value = 0) => BigInt(Math.round(value * 1_000_000) || 0);

export const fractionOf = (amount: number | undefined): Fraction => ({
  top: millionths(amount),
  bottom: millionths(1),
});

/** 40 of 100 parts of a pool, or as much of it as 37 of 50 places have brought. */
export const takePart = (
  { top, bottom }: Fraction,
  parts: number | undefined,
  all: number,
): Fraction => ({ top: top * millionths(parts), bottom: bottom * millionths(all) });

export const roundUp = ({ top, bottom }: Fraction) => Number((top + bottom - 1n) / bottom);

/** To the nearest whole; exactly one half goes down. */
export const roundHalfDown = ({ top, bottom }: Fraction) =>
  Number((2n * top + bottom - 1n) / (2n * bottom));
