/*
 * Checks that only the parts above 0 are said, rupees first, with grouped digits: 1200 becomes
 * ₹1,200.
 */
import { sayPrize } from './sayPrize';

test.each([
  [{ totalPrize: 1200, zelks: 0, cash: 1200 }, '₹1,200'],
  [{ totalPrize: 8, zelks: 8, cash: 0 }, '8 zelks'],
  [{ totalPrize: 50, zelks: 10, cash: 40 }, '₹40 + 10 zelks'],
  [{ totalPrize: 0, zelks: 0, cash: 0 }, ''],
])('a screen reader tells rupees from Zelks: %j', (won, said) =>
  expect(sayPrize(won, 'zelks')).toBe(said),
);
