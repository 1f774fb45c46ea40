/*
 * Checks the sums that decide how much of a payment is promotional, how many gifted Zelks have
 * expired and how lifelines are counted. Each case gives a small book and the number expected from
 * it.
 */
import { expiredCount, lifelineCounts, promotionalPart } from './books';

type Row = [amount: number, promotional: number, validUpto?: string];
const book = (...rows: Row[]) =>
  rows.map(([amount, promotional, validUpto]) => ({ amount, promotional, validUpto }));

/**
 * A gift of 50 and 20 bought Zelks, 70 in all.
 */
const gift = book([50, 50, '2026-01-31'], [20, 0]);

test.each([
  ['a payment within the gift takes the gift', gift, 30, false, 30],
  ['a payment above it takes all of it', gift, 60, false, 50],
  ['a transfer leaves it alone', gift, 10, true, 0],
  ['without a gift there is nothing to take', book([20, 0]), 10, false, 0],
])('%s', (_case, entries, count, isTransfer, part) => {
  expect(promotionalPart(entries, count, isTransfer)).toBe(part);
});

/**
 * The later gift stands first on purpose. The 40 spent takes all 30 of the January gift and 10 of
 * the February one, which leaves 0 and 40.
 */
const two = book([50, 50, '2026-02-10'], [30, 30, '2026-01-31'], [-40, -40]);

test.each([
  ['nothing expires early', gift, '2026-01-30', 0],
  ['all of an untouched gift expires on its day', gift, '2026-01-31', 50],
  ['what was spent does not expire', book([50, 50, '2026-01-31'], [-20, -20]), '2026-02-01', 30],
  ['the gift that expires first was spent first', two, '2026-01-31', 0],
  ['the other keeps the rest', two, '2026-02-10', 40],
  ['expired Zelks do not expire again', book([9, 9, '2026-01-31'], [-9, -9]), '2026-03-01', 0],
])('%s', (_case, entries, now, count) => {
  expect(expiredCount(entries, now)).toBe(count);
});

// Got is 20 + 50 = 70, and the 3 used leave 67.
test('lifelines are counted as got, used and left', () => {
  expect(lifelineCounts(book([20, 0], [-3, 0], [50, 0]))).toEqual({
    availableLifelineCount: 67,
    totalLifelineCount: 70,
    usedLifelineCount: 3,
  });
});
