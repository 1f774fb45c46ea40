/*
 * Checks how a pass record becomes the form that screens use, and which figures the banner draws
 * from it. Plans are cast from a few fields, and `translate` hands back the text key in place of
 * words. Each test goes through `updatePassObject` first, because `getPassBannerInfo` relies on
 * the order of its list.
 */
import type { Pass, PassPlan } from '@/core/services/records/pass';
import { getPassBannerInfo, updatePassObject } from './passRecord';

const plan = (durationInDays: number, change: Partial<PassPlan> = {}) =>
  ({
    _id: `plan${durationInDays}`,
    durationInDays,
    displayPrice: durationInDays * 2,
    benefits: '{"totalPrizedQuizCount":10}',
    isPausingPassAllowed: true,
    maxPausingPeriodInDays: 5,
    ...change,
  }) as PassPlan;

const passOf = (...plans: PassPlan[]): Pass => ({
  _id: 'pass1',
  plansInfo: Object.fromEntries(plans.map((each) => [each._id, each])),
  applicableFlows: ['prized_quiz_registration'],
});
const translate = (entry: { key: string } | string) =>
  typeof entry === 'string' ? entry : entry.key;

test('the longest plan comes first, each with its duration as people say it', () => {
  const { plansArray, plansCount } = updatePassObject(
    passOf(...[7, 15, 30, 45, 365, 1].map((days) => plan(days))),
    translate,
  );
  // Sorted, the lengths are 365, 45, 30, 15, 7 and 1. Months are rounded down, so 365 days give 12
  // and both 45 and 30 give 1.
  expect(plansCount).toBe(6);
  expect(
    plansArray.map(
      ({ displayDuration, displayDurationUnit }) => `${displayDuration} ${displayDurationUnit}`,
    ),
  ).toEqual(['12 months', '1 month', '1 month', '15 days', '7 days', '1 day']);
});

test('the banner names the most that a plan gives and the least that one costs', () => {
  const pass = updatePassObject(
    passOf(plan(7), plan(365, { refereePassRewardCash: 50 })),
    translate,
  );
  // A price is twice the days here, so the 7-day plan gives 14. The reward of 50 comes from the
  // longest plan, which has no extension days, hence the 0.
  expect(getPassBannerInfo(pass)).toMatchObject({
    minPlanPrice: 14,
    maxRefereePassRewardCash: 50,
    maxReferralExtensionDays: 0,
    parsedMaxBenefitsPlanObject: { totalPrizedQuizCount: 10, maxPausingPeriodInDays: 5 },
  });
});

test('benefits that cannot be read, and a pass without plans, are no reason to fail', () => {
  const pass = updatePassObject(passOf(plan(7, { benefits: 'free entry' })), translate);
  expect(pass.plansArray[0].parsedBenefitsObject).toEqual({});
  expect(getPassBannerInfo(updatePassObject(passOf(), translate)).minPlanPrice).toBeUndefined();
});
