/*
 * Checks `eloAfter` against equal, stronger and weaker opponents, and at the bottom, where 5 - 16
 * becomes 1.
 */
import { eloAfter } from './elo';

test.each([
  { rating: 900, other: 900, won: 916, lost: 884 },
  { rating: 900, other: 1300, won: 929, lost: 897 },
  { rating: 1300, other: 900, won: 1303, lost: 1271 },
  { rating: 5, other: 5, won: 21, lost: 1 },
])('$rating against $other', ({ rating, other, won, lost }) => {
  expect([eloAfter(rating, other, true), eloAfter(rating, other, false)]).toEqual([won, lost]);
});
