import { textKeys } from '@/texts/textKeys';
import { findAmountFault, typeAmount } from './amount';

test.each([
  ['1', '12', '12'],
  ['12', '', ''],
  ['12', '12.', '12'],
  ['12', '-12', '12'],
  ['12', '1e3', '12'],
  ['123456', '1234567', '123456'],
])('after %j the keys make %j, and the field says %j', (earlier, typed, text) => {
  expect(typeAmount(earlier, typed)).toBe(text);
});

const { minimumAmountShouldBe, maximumAmountShouldBe } = textKeys;
const ownZelks = { min: 1, max: 20 };

test.each([
  [0, ownZelks, { text: minimumAmountShouldBe, limit: 1 }],
  [1, ownZelks, undefined],
  [20, ownZelks, undefined],
  [21, ownZelks, { text: maximumAmountShouldBe, limit: 20 }],
  [10, { min: 1, max: 0 }, { text: maximumAmountShouldBe, limit: 0 }],
])('%d within %j', (amount, limits, fault) => {
  expect(findAmountFault(amount, limits)).toEqual(fault);
});
