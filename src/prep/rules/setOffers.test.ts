/*
 * Checks which sets are offered for a given last open level, and what discount is added.
 */
import { getOfferedSets } from './setOffers';

const setOf = (startSet: number, endSet: number, title = 'Set') => ({
  _id: `${startSet}-${endSet}`,
  title,
  description: '',
  price: 99,
  currency: 'INR',
  startSet,
  endSet,
  kbcCount: endSet - startSet + 1,
});
const sets = [setOf(3, 8), setOf(3, 15), setOf(15, 16), setOf(16, 30)];

// With 15 open, 3-15 holds nothing new and 15-16 belongs to the first levels, which leaves 16-30.
test.each([
  [2, ['3-8', '3-15', '15-16']],
  [8, ['3-15', '15-16']],
  [15, ['16-30']],
  [16, []],
  [30, []],
])('with levels up to %i open, what opens no more of them is not offered', (lastOpen, offered) => {
  expect(getOfferedSets(sets, lastOpen, 15).map(({ _id }) => _id)).toEqual(offered);
});

test.each(['A Jumbo set', 'जंबो सेट'])('a jumbo set saves more: %s', (title) => {
  // 99 + 50 = 149 for the small set, 99 + 150 = 249 for the jumbo one.
  const [small, jumbo] = getOfferedSets([setOf(3, 8), setOf(3, 15, title)], 2, 15);
  expect([small.discountAmount, small.actualPrice]).toEqual([50, 149]);
  expect([jumbo.discountAmount, jumbo.actualPrice]).toEqual([150, 249]);
});
