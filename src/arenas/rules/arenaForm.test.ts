/*
 * Tests the rules of the arena form as plain functions: the check of the fee, the adjustments that
 * follow a change, and the prize pool in the request. Each case starts from the form that a new
 * host gets.
 */
import { textKeys } from '@/texts/textKeys';
import {
  changeArenaForm,
  findFeeError,
  getArenaCreateRequest,
  startArenaForm,
  type ArenaForm,
} from './arenaForm';

/**
 * Only the first word of the name is used, with a capital, hence "Asha's" in the names below.
 */
const form = startArenaForm('asha Rao');
const { minimumAmountShouldBe, maximumAmountShouldBe, arenaAmountError } = textKeys;

// Both limits are allowed values themselves, and blanks around the number do not count. An empty
// field is told the minimum, while text and fractions get the general error.
test.each<[Partial<ArenaForm>, unknown]>([
  [{ entryFee: '5' }, undefined],
  [{ entryFee: ' 500 ' }, undefined],
  [{ entryFee: '' }, { text: minimumAmountShouldBe, amount: 5 }],
  [{ entryFee: '  ' }, { text: minimumAmountShouldBe, amount: 5 }],
  [{ entryFee: '4' }, { text: minimumAmountShouldBe, amount: 5 }],
  [{ entryFee: '-20' }, { text: minimumAmountShouldBe, amount: 5 }],
  [{ entryFee: '501' }, { text: maximumAmountShouldBe, amount: 500 }],
  [{ entryFee: 'abc' }, { text: arenaAmountError }],
  [{ entryFee: '-' }, { text: arenaAmountError }],
  [{ entryFee: '5.5' }, { text: arenaAmountError }],
  [
    { feeType: 'cash', entryFee: '9' },
    { text: minimumAmountShouldBe, amount: 10 },
  ],
])('%j is told what is wrong', (change, error) => {
  expect(findFeeError({ ...form, ...change })).toEqual(error);
});

test('a new category names the arena anew, and rupees begin at 10', () => {
  const change = (from: ArenaForm, part: Partial<ArenaForm>) =>
    changeArenaForm(from, part, 'asha Rao');
  expect(form.name).toBe("Asha's Culture Arena");
  const named = change(form, { name: 'Mine' });
  expect(change(named, { visibility: 'public' }).name).toBe('Mine');
  expect(change(named, { category: 'movies and series' }).name).toBe(
    "Asha's Movies & Series Arena",
  );
  // Rupees lift the starting fee of 5 to 10, and going back to Zelks does not lower it again.
  const cash = change(form, { feeType: 'cash' });
  expect(cash.entryFee).toBe('10');
  expect(change(cash, { feeType: 'jx_zelk' }).entryFee).toBe('10');
  expect(change({ ...form, entryFee: '250' }, { feeType: 'cash' }).entryFee).toBe('250');
  // A text that is no number compares as not at least 10, so it is replaced as well.
  expect(change({ ...form, entryFee: 'abc' }, { feeType: 'cash' }).entryFee).toBe('10');
});

// With 25 places a fee of 13 brings 325; 20 percent of that is 65, which leaves 260.
test.each([
  ['5', 100],
  ['13', 260],
  ['500', 10_000],
])('a fee of %s fills a pool of %d for the first place', (entryFee, pool) => {
  expect(getArenaCreateRequest({ ...form, entryFee })).toMatchObject({
    participationFeeInInr: Number(entryFee),
    overallPrizePoolInInr: pool,
    prizePoolDistributionInfoArray: [{ position: '1', prizeInInr: pool }],
  });
});
