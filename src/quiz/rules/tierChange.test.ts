/*
 * Checks both ends of each tier, and that ratings outside them, such as -1 or 999.5 between two
 * tiers, have none.
 */
import { compareTiers } from './tierChange';
import { getBadgeForRating } from './vnrBadges';

test.each<[number, string | undefined]>([
  [0, 'novice'],
  [999, 'novice'],
  [1000, 'enthusiast'],
  [1299, 'enthusiast'],
  [1300, 'challenger'],
  [1599, 'challenger'],
  [1600, 'conqueror'],
  [1999, 'conqueror'],
  [2000, 'master'],
  [2399, 'master'],
  [2400, 'grandMaster'],
  [9000, 'grandMaster'],
  [-1, undefined],
  [999.5, undefined],
])('a rating of %s is of the tier %s', (rating, tier) => {
  expect(getBadgeForRating(rating)?.name.key).toBe(tier);
});

// One point from 1300 to 1299 crosses a border, while 299 points from 1599 to 1300 stay within one
// tier.
test.each([
  ['promoted', 0, 1300],
  ['demoted', 1300, 1299],
  ['noChange', 1599, 1300],
  ['noChange', 1300, 1300],
  [undefined, -20, 1300],
  [undefined, 1300, -20],
])('%s when %s has become %s', (action, before, after) => {
  expect(compareTiers(before, after)?.action).toBe(action);
});
