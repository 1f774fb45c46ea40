/*
 * Checks how a player's membership is worked out from the orders of a pass or from a claimed
 * trial, and which plan is offered where the service recommends none. Each order carries a
 * snapshot of the pass as it was sold, and the plan is looked up there by its id. Orders that join
 * up are merged, so the dates can come from one order and the benefits from another. Dates are
 * days from a fixed `now`, and `translate` returns the text key.
 */
import type { Pass, PassOrder, PassPlan } from '@/core/services/records/pass';
import { getFallbackPassPlan } from './getFallbackPassPlan';
import { hasBenefitOn } from './membership';
import { updatePassObject } from './passRecord';
import { getPurchasedPlanInfo, getTrailPassClaimPlanInfo } from './purchasedPlan';

const now = Date.parse('2026-01-10T10:00:00.000Z');
const at = (days: number) => new Date(now + days * 86_400_000).toISOString();
const translate = (entry: { key: string } | string) =>
  typeof entry === 'string' ? entry : entry.key;

const plan = (durationInDays: number, change: Partial<PassPlan> = {}) =>
  ({
    _id: `plan${durationInDays}`,
    durationInDays,
    benefits: '{"totalPrizedQuizCount":10}',
    maxPausingPeriodInDays: 5,
    ...change,
  }) as PassPlan;
const passOf = (...plans: PassPlan[]): Pass => ({
  _id: 'pass1',
  plansInfo: Object.fromEntries(plans.map((each) => [each._id, each])),
  applicableFlows: ['prized_quiz_registration'],
});

describe('a membership that the service tells of', () => {
  const order = {
    passPlanId: 'plan30',
    passValidTill: at(30),
    passSnapshot: passOf(plan(7), plan(30)),
    isPaused: false,
  };
  // On sale now is only the 365-day plan, so whatever is found about `plan30` must come from the
  // order's snapshot.
  const bought = { ...passOf(plan(365)), orders: [order] } as Pass;

  test('is the plan as it was bought, not as it is sold now', () => {
    expect(getPurchasedPlanInfo(bought, translate, now)).toMatchObject({
      planId: 'plan30',
      durationInDays: 30,
      displayDuration: 1,
      displayDurationUnit: 'month',
      validTill: at(30),
      totalSavings: 0,
      parsedBenefitsObject: { totalPrizedQuizCount: 10 },
    });
    expect(getPurchasedPlanInfo(passOf(plan(365)), translate, now)).toBeUndefined();
  });

  test('stands without its plan, too', () => {
    // This snapshot has no `plan30`: the benefits are empty, while the id and the end are still
    // read from the order itself.
    const passSnapshot = passOf(plan(7));
    const orders = [{ ...order, passSnapshot }] as Pass['orders'];
    expect(getPurchasedPlanInfo({ ...bought, orders }, translate, now)).toMatchObject({
      planId: 'plan30',
      parsedBenefitsObject: {},
      validTill: at(30),
    });
  });
});

describe('orders that follow on one another are one membership', () => {
  // The fee discount equals the plan's length, so the percent expected below tells which order the
  // benefits were taken from.
  const order = (days: number, from: number, pausedDays: number) =>
    ({
      passPlanId: `plan${days}`,
      passValidFrom: at(from),
      passValidTill: at(from + days),
      passSnapshot: passOf(plan(days, { applicableFlowDiscountsMap: { fee: days } })),
      totalPauseDaysUsed: pausedDays,
    }) as PassOrder;
  // The old order ends on day -83, long before the month begins on day -20, and stays apart. The
  // month ends on day 10, the instant at which the year begins, so these two are merged.
  const [old, month, year] = [order(7, -90, 0), order(30, -20, 2), order(365, 10, 0)];
  // The start is that of the month; the end, the id and the length are those of the year, the
  // order bought last.
  const whole = { validFrom: at(-20), validTill: at(375), planId: 'plan365', durationInDays: 365 };

  // The number after the orders is how many days have passed since `now`. On day 0 the month still
  // runs and gives its 30 percent and 2 pause days; on day 11 the year gives 365 and 0, while the
  // merged dates stay the same. On day 99 no order runs, so the last one stands in.
  test.each([
    ['renewed early', [year, month, old], 0, whole, 30, 2],
    ['listed the other way round', [old, month, year], 0, whole, 30, 2],
    ['once the renewal has begun', [year, month, old], 11, whole, 365, 0],
    ['before the renewal', [month, old], 0, { validFrom: at(-20), validTill: at(10) }, 30, 2],
    ['long over', [month, old], 99, { validFrom: at(-20), validTill: at(10) }, 30, 2],
  ])('%s', (_, orders, days, time, percent, totalPauseDaysUsed) => {
    const then = now + days * 86_400_000;
    const held = getPurchasedPlanInfo({ ...passOf(plan(365)), orders }, translate, then);
    expect(held).toMatchObject({
      ...time,
      applicableFlowDiscountsMap: { fee: percent },
      totalPauseDaysUsed,
    });
    // An ended membership is still returned with its dates, so only those dates tell that its
    // benefits are over.
    expect(hasBenefitOn(held, then)).toBe(days < 99);
  });
});

test('a trial starts without savings', () => {
  const trial = {
    passId: 'pass1',
    passPlanId: 'plan7',
    passSnapshot: passOf(plan(7)),
    passValidFrom: at(0),
    passValidTill: at(7),
  };
  // The 9 saved so far is passed in to show that it is not carried over.
  expect(getTrailPassClaimPlanInfo(trial, { totalSavings: 9 }, translate)).toMatchObject({
    planId: 'plan7',
    displayDuration: 7,
    totalSavings: 0,
    validFrom: at(0),
    validTill: at(7),
  });
});

describe('without a recommendation', () => {
  const pass = (...days: number[]) =>
    updatePassObject(passOf(...days.map((d) => plan(d))), translate);
  // Sorted, this is 365, 180, 90, 30, 15, 7, so a visitor's index 3 is the 30-day plan.
  const usual = pass(7, 15, 30, 90, 180, 365);

  // A member gets the place before their own: 90 days are 3 months, place 2, so index 1 with 180
  // days. Twelve months are at place 0 already and stay there. Fewer than 30 days make 0 months,
  // which has no place and also ends at index 0.
  test.each([
    ['a visitor', undefined, 30],
    ['a member for 12 months', 365, 365],
    ['a member for 6 months', 180, 365],
    ['a member for 3 months', 90, 180],
    ['a member for a month', 30, 90],
    ['a member for 15 days', 15, 365],
    ['a member for 3 days', 3, 365],
  ])('%s (%p days) is offered %p days', (_, durationInDays, days) => {
    // The end lies a day ahead, so the plan still runs and the member's branch is taken.
    const held = durationInDays ? { durationInDays, validTill: at(1) } : undefined;
    expect(getFallbackPassPlan(usual, held, now)?.durationInDays).toBe(days);
  });

  test('three plans are too few for a visitor', () => {
    // With three plans the list stops at index 2, and a caller has to cope with undefined.
    expect(getFallbackPassPlan(pass(7, 15, 30), undefined, now)).toBeUndefined();
  });
});
