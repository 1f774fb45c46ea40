/*
 * Checks the bill for entering all quizzes of an event at once, with no pass, a held one, one
 * bought along, or both. Each case runs over the same six quizzes, so the full price stays 60 and
 * the pass alone moves the total.
 */
import type { Mcq } from '@/core/services/records/mcq';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { getQuizathonAmounts } from './registrationAmounts';

const now = Date.parse('2026-03-15T12:00:00Z');
const at = (days: number) => new Date(now + days * 86_400_000).toISOString();
const flow = 'prized_quiz_registration';
/**
 * `upTo` is the most that a pass takes off one quiz: with 10, a fee of 25 falls to 15.
 */
const benefits = (upTo: number) => ({
  applicableFlows: [flow],
  applicableFlowDiscountsMap: { [flow]: 100 },
  applicableFlowFeeFreeUptoMap: { [flow]: upTo },
  limitedBenefitsApplicableFlowMap: { [flow]: false },
});
const quizOf = (participationFeeInInr: number, day: number, quiz: Partial<Mcq> = {}) =>
  ({ status: 'active', participationFeeInInr, startDate: at(day), ...quiz }) as Mcq;
/**
 * Four count: 10 + 25 + 0 + 25 = 60. The fifth has the player in it already and the last has
 * started.
 */
const quizzes = [
  quizOf(10, 1),
  quizOf(25, 2),
  quizOf(0, 3),
  quizOf(25, 9),
  quizOf(40, 4, { hasUserRegistered: true }),
  quizOf(40, -1),
];
/**
 * Ends on day 5, before the quiz of day 9, so the discount is 10 + 10 + 0 + 0 = 20.
 */
const member = { ...benefits(10), planId: 'p', validFrom: at(-9), validTill: at(5) };
/**
 * Alone it takes off 10 + 20 + 0 + 20 = 50, hence 60 + 149 − 50 = 159. Beside a held pass the
 * limit stays at 10, but day 9 is reached: 30 off, 179 to pay.
 */
const plan = { ...benefits(20), displayPrice: 149, passValidDate: at(30) } as unknown as PassOffer;

test.each([
  ['full price', undefined, undefined, 0, 60, false],
  ['a pass that ends before the last one', member, undefined, 20, 40, true],
  ['a pass for all of them', { ...member, validTill: at(10) }, undefined, 30, 30, false],
  ['a pass bought along', undefined, plan, 50, 159, false],
  ['more days for a member, on the terms that they have', member, plan, 30, 179, true],
])('%s', (_, held, added, passDiscountAmount, totalPayableAmount, isQuizzesNotCover) => {
  const { covered, ...amounts } = getQuizathonAmounts(quizzes, { held, added, now });
  expect(covered).toHaveLength(4);
  expect(amounts).toEqual({
    totalRegistrationAmount: 60,
    passPrice: added ? 149 : 0,
    passDiscountAmount,
    totalPayableAmount,
    isQuizzesNotCover,
  });
});
