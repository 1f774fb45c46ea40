/*
 * Checks the membership rules by example: buying and renewing, pausing and resuming, the discount
 * on a quiz fee and the price under an offer. A fixed `now` keeps the results independent of the
 * real clock. Many cases start from `month`, a pass of 30 days bought at that instant. The rules
 * return new memberships and leave the one they are given as it was, so the tables can share
 * `month`.
 */
import { day, iso } from '../../core/times';
import { plans, trialPlan } from '../plans';
import type { Membership } from '../state';
import {
  discountedPrice,
  extended,
  mayPause,
  ordersOf,
  passDiscount,
  paused,
  resumed,
} from './membership';

/**
 * This is 15:30 in India, so the next midnight there, 18:30 UTC, comes on the same UTC date. The
 * pause cases rely on that.
 */
const now = Date.parse('2026-01-01T10:00:00.000Z');
const at = (days: number) => now + days * day;
/**
 * A length that no plan has gives the trial plan.
 */
const planOf = (days: number) =>
  plans.find(({ durationInDays }) => durationInDays === days) ?? trialPlan;
const month = extended(undefined, planOf(30), now);

// The end itself still counts as running: on day 30 the 90 days are added to the old end, which
// gives 120. On day 31 the pass has ended, so a new one runs from 31 to 121.
test.each<[string, Membership | undefined, number, number, number]>([
  ['a first pass begins now', undefined, 0, 0, 90],
  ['a running one goes on from its old end', month, 10, 0, 120],
  ['on its last instant it still runs', month, 30, 0, 120],
  ['an ended one begins anew', month, 31, 31, 121],
])('%s', (_case, held, boughtOn, from, till) => {
  const next = extended(held, planOf(90), at(boughtOn));
  expect([next.validFrom, next.validTill]).toEqual([iso(at(from)), iso(at(till))]);
  expect(next.plan.durationInDays).toBe(90);
});

// The pause of two days starts before the first part ends, so both ends move: 30 becomes 32 and
// 120 becomes 122. The order that runs now carries the pause, although the renewal is listed
// first.
test('a renewal is an order of its own, which a pause of the running one puts off', () => {
  const held = paused(extended(month, planOf(90), now), 2, now);
  expect(ordersOf(held, now)).toMatchObject([
    { validFrom: iso(at(32)), validTill: iso(at(122)), isPaused: false },
    { validFrom: iso(now), validTill: iso(at(32)), isPaused: true },
  ]);
});

// Day -29.9 plus 30 ends the pass 2.4 hours from now, before the next midnight in India, so no
// pause could begin. Day -29 ends it 24 hours from now, after that midnight.
test.each<[string, Membership | undefined, number, boolean]>([
  ['without a pass', undefined, 1, false],
  ['on a plan that allows it', month, 5, true],
  ['for more days than are left', month, 6, false],
  ['during a pause', paused(month, 1, now), 1, false],
  ['on the free week', extended(undefined, trialPlan, now), 1, false],
  ['when the pass ends today', extended(undefined, planOf(30), at(-29.9)), 1, false],
  ['when it ends tomorrow', extended(undefined, planOf(30), at(-29)), 1, true],
])('pausing %s', (_case, held, days, isAllowed) => {
  expect(mayPause(held, days, now)).toBe(isAllowed);
});

// Midnight in India is 18:30 UTC. Exactly at midnight the new day has already begun, so the pause
// waits for the following midnight, a full day later.
test.each([
  ['in the afternoon', '2026-01-01T10:00:00Z', '2026-01-01T18:30:00.000Z'],
  ['a moment before midnight in India', '2026-01-01T18:29:59Z', '2026-01-01T18:30:00.000Z'],
  ['at midnight', '2026-01-01T18:30:00Z', '2026-01-02T18:30:00.000Z'],
  ['after midnight, before that of UTC', '2026-01-01T20:00:00Z', '2026-01-02T18:30:00.000Z'],
])('a pause that is agreed on %s covers whole days from tomorrow on', (_case, when, from) => {
  const { pausedFrom, pausedTill } = paused(month, 2, Date.parse(when));
  expect([pausedFrom, pausedTill]).toEqual([from, iso(Date.parse(from) + 2 * day)]);
});

/** Midnight in India, so many days later. */
const midnight = (days: number) => iso(Date.parse('2025-12-31T18:30:00Z') + days * day);

// `month` brings 5 pause days and the plan of 90 days adds 15, while the plan of 7 days adds none.
// Days in use stay counted: with 4 of 5 used, 1 + 15 leaves 16 available.
test.each<[string, Membership, number, object]>([
  ['untouched', month, 90, { totalPauseDaysUsed: 0, totalPauseDaysAvailable: 20 }],
  ['beside a plan without any', month, 7, { totalPauseDaysUsed: 0, totalPauseDaysAvailable: 5 }],
  [
    'during a pause',
    paused(month, 4, now),
    90,
    {
      isPaused: true,
      pausedTill: midnight(5),
      totalPauseDaysUsed: 4,
      totalPauseDaysAvailable: 16,
    },
  ],
  [
    'all of them in use',
    paused(month, 5, now),
    7,
    { totalPauseDaysUsed: 5, totalPauseDaysAvailable: 0 },
  ],
])('pause days that were paid for add up: %s', (_case, held, days, pause) => {
  const next = extended(held, planOf(days), now);
  expect(next).toMatchObject(pause);
  // The plan must show used and available days together. With all 5 in use and none added, the
  // maximum is still 5 and pausing stays allowed on the plan.
  const { totalPauseDaysUsed, totalPauseDaysAvailable, plan } = next;
  expect(plan).toMatchObject({
    isPausingPassAllowed: true,
    maxPausingPeriodInDays: totalPauseDaysUsed + totalPauseDaysAvailable,
  });
});

describe('a pause of four days', () => {
  const held = paused(month, 4, now);
  test('begins tomorrow and moves the end', () => {
    expect(held).toMatchObject({
      isPaused: true,
      pausedFrom: midnight(1),
      pausedTill: midnight(5),
      validTill: iso(at(34)),
      totalPauseDaysUsed: 4,
      totalPauseDaysAvailable: 1,
    });
  });
  // On day 2.3 the pause still has two days and 1.3 hours to go. Only the two whole days come
  // back, so the end moves from 34 to 32. Before the pause begins all four return, and after its
  // end none do.
  test.each([
    ['before it begins', 0, 30, 0],
    ['after one day and a bit', 2.3, 32, 2],
    ['at its end', 5, 34, 4],
  ])('resumed %s gives back whole unused days', (_case, when, end, used) => {
    expect(resumed(held, at(when))).toMatchObject({
      isPaused: false,
      pausedFrom: null,
      pausedTill: null,
      validTill: iso(at(end)),
      totalPauseDaysUsed: used,
    });
  });
});

// What counts is when the quiz starts, not when the discount is asked for. The end of the pass is
// included, but the end of the pause is not: the pause of two days is over before day 3.
test.each<[string, Membership | undefined, number, number, number]>([
  ['no pass', undefined, 8, 1, 0],
  ['a small fee is free', month, 8, 1, 8],
  ['the cap itself', month, 10, 1, 10],
  ['a high fee is cut by the cap', month, 25, 1, 10],
  ['a free quiz', month, 0, 1, 0],
  ['a quiz at the very end', month, 8, 30, 8],
  ['a quiz after the end', month, 8, 30.01, 0],
  ['a quiz before the pass', month, 8, -1, 0],
  ['a quiz in a pause', paused(month, 2, now), 8, 1, 0],
  ['a quiz right after the pause', paused(month, 2, now), 8, 3, 8],
])('the discount for %s', (_case, held, fee, startsOn, discount) => {
  expect(passDiscount(held, fee, at(startsOn))).toBe(discount);
});

// The discount is rounded up to whole rupees before the cap applies: 10% of 149 is 14.9, so 15
// comes off. 20% of 999 would be 200, which the cap cuts to 100.
test.each([
  [149, undefined, 149],
  [149, { discountPercent: 10 }, 134],
  [999, { discountPercent: 20, discountUpto: 100 }, 899],
  [49, { discountPercent: 20, discountUpto: 100 }, 39],
  [49, { discountPercent: 100 }, 0],
])('₹%s with the offer %j costs ₹%s', (price, offer, result) => {
  expect(discountedPrice(price, offer)).toBe(result);
});
