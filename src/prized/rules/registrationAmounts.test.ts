/*
 * Checks what a registration costs when an offer, a pass, a sponsor or several of them could lower
 * the fee. A base registration with a fee of 25 is changed by one or two fields per case, and the
 * discount and the total are compared. A second group covers the choice of the best offer, when it
 * counts as applied, and which token is sent.
 */
import type { Mcq } from '@/core/services/records/mcq';
import type { Discount } from '@/core/services/records/money';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { getRegistrationAmounts, pickBestOffer, type Registration } from './registrationAmounts';

const now = Date.parse('2026-01-10T10:00:00.000Z');
/**
 * Days from now, negative for the past. The quiz starts at day 2, so a pass that ends at day 1
 * does not reach it.
 */
const at = (days: number) => new Date(now + days * 86_400_000).toISOString();
const flow = 'prized_quiz_registration';

const quiz: Partial<Mcq> = {
  mcqType: 'general',
  participationFeeInInr: 25,
  startDate: at(2),
};
const offerOf = (discountPercent: number, discountToken = 'token') =>
  ({ discountPercent, discountToken }) as Discount;
/**
 * The whole fee is free, but only up to 10: of 25 a member saves 10 and pays 15.
 */
const benefits = {
  applicableFlows: [flow],
  applicableFlowDiscountsMap: { [flow]: 100 },
  applicableFlowFeeFreeUptoMap: { [flow]: 10 },
  limitedBenefitsApplicableFlowMap: { [flow]: false },
};
const member = { ...benefits, validFrom: at(-1), validTill: at(10) };
/**
 * Bought together with the place: 25 + 149 - 10 = 164, or 174 when the pass ends before the quiz.
 */
const added = {
  ...benefits,
  displayPrice: 149,
  passValidDate: at(30),
} as Partial<PassOffer> as PassOffer;
const sponsored = (status: string, isQuizathonSponsorVideoSeen = true) => ({
  isQuizathonSponsorVideoSeen,
  quizathonDiscountInfo: { status, discountToken: 'sponsor' },
});

/**
 * A change replaces whole fields. `quiz: {}` therefore has no fee at all, and `offer: undefined`
 * takes an offer away.
 */
const amountsOf = (change: Partial<Registration>) =>
  getRegistrationAmounts({ quiz, held: undefined, now, ...change });

// The numbers are the discount, then the total. A discount may exceed the fee, the total may not
// fall below zero: 120 percent of 25 is 30, and 0 is left to pay. A pass that ends too early still
// shuts out the offer of 50 percent, so the full 25 is due.
test.each<[string, Partial<Registration>, number, number]>([
  ['the fee alone', {}, 0, 25],
  ['an offer with paise', { offer: offerOf(10) }, 2.5, 22.5],
  [
    'no slip of floating point',
    { quiz: { participationFeeInInr: 30 }, offer: offerOf(12) },
    3.6,
    26.4,
  ],
  ['more than everything', { offer: offerOf(120) }, 30, 0],
  ['a member', { held: member }, 10, 15],
  ['a member with an offer', { held: member, offer: offerOf(50) }, 10, 15],
  [
    'a member whose pass ends too early, whatever the offer',
    { held: { ...member, validTill: at(1) }, offer: offerOf(50) },
    0,
    25,
  ],
  [
    'a member whose pass rests on that day',
    { held: { ...member, isPaused: true, pausedFrom: at(1), pausedTill: at(3) } },
    0,
    25,
  ],
  ['a pass bought with it', { added }, 10, 164],
  [
    'a pass bought with it that ends too early',
    { added: { ...added, passValidDate: at(1) } },
    0,
    174,
  ],
  ['a sponsor', { registerOtherInfo: sponsored('pending'), held: member }, 25, 0],
  ['a sponsor who has paid before', { registerOtherInfo: sponsored('success') }, 0, 25],
  ['a sponsor whose video was not seen', { registerOtherInfo: sponsored('pending', false) }, 0, 25],
  [
    'a knockout',
    { quiz: { ...quiz, mcqType: 'knockout' }, held: member, offer: offerOf(20) },
    5,
    20,
  ],
  ['a league', { quiz: { ...quiz, mcqType: 'daily_prized_quiz_series' }, held: member }, 0, 25],
  ['a free quiz', { quiz: {} }, 0, 0],
])('%s', (_, change, discountAmount, totalPayableAmount) => {
  expect(amountsOf(change)).toMatchObject({ discountAmount, totalPayableAmount });
});

describe('the best offer', () => {
  // 10 percent of 25 lowers the price. With a member the pass decides instead, and 0 percent
  // lowers nothing.
  test('counts as applied only while it lowers the price', () => {
    const isApplied = (change: Partial<Registration>) =>
      amountsOf({ offer: offerOf(10), ...change }).selectedOffer?.isApplied;
    expect(isApplied({})).toBe(true);
    expect(isApplied({ held: member })).toBe(false);
    expect(isApplied({ offer: offerOf(0) })).toBe(false);
  });

  // 'b' and 'c' both give 10 percent, and the earlier one stays.
  test('is the first of the highest', () => {
    expect(pickBestOffer([offerOf(5, 'a'), offerOf(10, 'b'), offerOf(10, 'c')])).toEqual(
      offerOf(10, 'b'),
    );
    expect(pickBestOffer([])).toBeUndefined();
  });

  // The offer's token goes along even while the pass sets the price. Only a sponsor puts its own
  // in place of it.
  test.each<[string, Partial<Registration>, string | undefined]>([
    ['its own', {}, 'token'],
    ['its own while the pass decides', { held: member }, 'token'],
    ['that of a sponsor', { registerOtherInfo: sponsored('pending') }, 'sponsor'],
    ['none', { offer: undefined }, undefined],
  ])('sends a token: %s', (_, change, discountToken) => {
    expect(amountsOf({ offer: offerOf(10), ...change }).discountToken).toBe(discountToken);
  });
});
