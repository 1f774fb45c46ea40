import type { Prizes } from '../state';

export type Prize = {
  /** Rupees of the whole prize, `zelks` and `cash` together. */
  total: number;
  zelks: number;
  cash: number;
};

export const noPrize: Prize = { total: 0, zelks: 0, cash: 0 };

type Fraction = { top: bigint; bottom: bigint };

/** Amounts, percentages and counts have at most six decimals, so whole millionths are exact. */
const millionths = (value: number) => BigInt(Math.round(value * 1e6));

const times = ({ top, bottom }: Fraction, part: number, whole: number): Fraction => ({
  top: top * millionths(part),
  bottom: bottom * millionths(whole),
});

const amount = (value: number): Fraction => ({ top: millionths(value), bottom: millionths(1) });

/** One half goes down. */
const rounded = ({ top, bottom }: Fraction) => Number((2n * top + bottom - 1n) / (2n * bottom));
const roundedUp = ({ top, bottom }: Fraction) => Number((top + bottom - 1n) / bottom);

/** "4-10" names the ranks 4 to 10, "3" the third alone. */
const ranksOf = (key: string) => {
  const [first, last = first] = key.split('-').map(Number);
  return { first, last };
};

const zelksOf = (total: number, zelks: Prizes['zelks']) =>
  zelks && total >= zelks.from ? roundedUp(times(amount(total), zelks.percent, 100)) : 0;

/** Places that are limited fill the pool one by one. */
export type PlacesTaken = { taken: number; of: number };

const filled = ({ pool }: Prizes, places?: PlacesTaken) =>
  places ? times(amount(pool), places.taken, places.of) : amount(pool);

/** What there is to win with these places taken, in whole rupees or Zelks as prizes are. */
export const filledPool = (prizes: Prizes, places?: PlacesTaken) => rounded(filled(prizes, places));

/** What the player at a rank wins. Every rank of a range wins the whole percentage. */
export const prizeFor = (prizes: Prizes, rank: number, places?: PlacesTaken): Prize => {
  const found = Object.entries(prizes.byRank).find(([key]) => {
    const { first, last } = ranksOf(key);
    return first <= rank && rank <= last;
  });
  if (!found) return noPrize;
  const total = rounded(times(filled(prizes, places), found[1], 100));
  const zelks = zelksOf(total, prizes.zelks);
  return { total, zelks, cash: total - zelks };
};

/** How many may be left when a knockout ends. The app counts the same way. */
export const winnersAtMost = ({ byRank }: Prizes) =>
  Math.max(0, ...Object.keys(byRank).map((key) => ranksOf(key).last));
