/*
 * Pins down how amounts are written and how percentages are rounded, in tables of input and
 * expected result.
 */
import {
  formatNumber,
  formatPrize,
  formatExactRupees,
  takePercent,
  takePercentRoundedUp,
} from './money';

test.each([
  [4.4 * 6, '₹26.4'],
  [22.5, '₹22.5'],
  [49, '₹49'],
  [1999, '₹1,999'],
  [0, '₹0'],
  [0.1 + 0.2, '₹0.3'],
  [undefined, '–'],
  [NaN, '–'],
])('%p is written %s', (rupees, text) => expect(formatExactRupees(rupees)).toBe(text));

test.each([
  [undefined, '₹0'],
  [999, '₹999'],
  [1000, '₹1,000'],
  [100000, '₹1,00,000'],
  [1234567, '₹12,34,567'],
  [1234.5678, '₹1,234.568'],
])('a prize of %d is written %s', (rupees, text) => expect(formatPrize(rupees)).toBe(text));

// The unit is chosen before rounding: 999,999 is below a million, so it stays in K although it
// rounds to 1,000.00.
test.each([
  [0, '0'],
  [999, '999'],
  [12.5, '12.50'],
  [1000, '1.00K'],
  [1005, '1.01K'],
  [-1500, '-1.50K'],
  [999_999, '1,000.00K'],
  [2_500_000, '2.50M'],
  [2_000_000_000, '2,000.00M'],
])('in little room %d is %s', (value, text) => expect(formatNumber(value)).toBe(text));

// 7.5 % of 33 is 2.475: the half paisa goes down to 2.47, while whole rupees go up to 3.
test.each([
  [100, 7, 7, 7],
  [50, 7, 3.5, 4],
  [199, 10, 19.9, 20],
  [33, 7.5, 2.47, 3],
  [0, 10, 0, 0],
])('of ₹%d, %d %% are ₹%d, or ₹%d in whole rupees', (rupees, percent, exact, whole) => {
  expect(takePercent(rupees, percent)).toBe(exact);
  expect(takePercentRoundedUp(rupees, percent)).toBe(whole);
});
