/*
 * Checks how typed text becomes an amount and how that amount is held to its limits, for rupees
 * with paise and for whole Zelks.
 */
import { textKeys } from '@/texts/textKeys';
import { findAmountFault, readAmount } from './amount';

test.each([
  ['12', 12, 12],
  ['', 0, 0],
  // A point that vanished would make a hundred times as much of it.
  ['50.50', 50.5, NaN],
  ['1.5', 1.5, NaN],
  ['50.505', NaN, NaN],
  ['50.', NaN, NaN],
  ['1,000', NaN, NaN],
  ['-12', NaN, NaN],
  ['1e3', NaN, NaN],
])('%j is read as %d rupees, or as %d Zelks', (text, rupees, zelks) => {
  // toBe compares as Object.is does, so an expected NaN matches a returned NaN.
  expect(readAmount(text, { hasPaise: true })).toBe(rupees);
  expect(readAmount(text, {})).toBe(zelks);
});

const { minimumAmountShouldBe, maximumAmountShouldBe, arenaAmountError, enterAmountLike } =
  textKeys;
const ownZelks = { min: 1, max: 20 };

// Both limits belong to the range: 1 and 20 pass, 0 and 21 do not. NaN is caught first, as it is
// neither below min nor above max.
test.each([
  [NaN, ownZelks, { text: arenaAmountError }],
  [NaN, { min: 50, max: 99, hasPaise: true }, { text: enterAmountLike }],
  [0, ownZelks, { text: minimumAmountShouldBe, limit: 1 }],
  [1, ownZelks, undefined],
  [20, ownZelks, undefined],
  [21, ownZelks, { text: maximumAmountShouldBe, limit: 20 }],
  [10, { min: 1, max: 0 }, { text: maximumAmountShouldBe, limit: 0 }],
])('%d within %j', (amount, limits, fault) => {
  expect(findAmountFault(amount, limits)).toEqual(fault);
});
