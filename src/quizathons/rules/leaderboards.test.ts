/*
 * Checks that averages, sent as number or text, get two decimals.
 */
import { getScore } from './leaderboards';

test.each([
  [4, '4.00'],
  ['4.256', '4.26'],
  [undefined, ''],
])('an average of %p reads "%s"', (avgRating, text) =>
  expect(getScore({ avgRating } as never, 'avgRating')).toBe(text),
);
