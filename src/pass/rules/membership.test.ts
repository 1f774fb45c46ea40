/*
 * Checks when a membership counts as running, gives its benefits, is lengthened, paused or due for
 * renewal. Dates are written as days from one fixed `now`, so the outcome does not depend on the
 * clock. Many cases vary `month`, a 30-day membership with 20 days behind it and 10 left, and step
 * to either side of a limit, because the exact instant decides the answer.
 */
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { isMember } from '@/core/store/pass';
import {
  getPause,
  getPeriod,
  hasBenefitOn,
  isDueForRenewal,
  isOverBy,
  isPaused,
  isPausedOn,
} from './membership';

type Held = Partial<PassPurchasedInfo>;

const day = 86_400_000;
const now = Date.parse('2026-01-10T10:00:00.000Z');
/**
 * Fractions work too: 0.001 of a day is 86.4 seconds, enough to step just past a limit.
 */
const at = (days: number) => new Date(now + days * day).toISOString();
const month: Held = { validFrom: at(-20), validTill: at(10), durationInDays: 30 };

test.each<[string, Held | undefined, boolean]>([
  ['nobody', undefined, false],
  ['after a sign-out', {}, false],
  ['until the last instant', { validTill: at(0) }, true],
  ['no longer', { validTill: new Date(now - 1).toISOString() }, false],
])('a member: %s', (_, held, isOne) => expect(isMember(held, now)).toBe(isOne));

describe('benefits hold', () => {
  // After the membership come the day asked about and the end of a pass on offer. Where that end
  // is given it replaces the member's own `validTill`: day 30 is covered up to day 40, although
  // `month` ends on day 10.
  test.each<[string, Held | undefined, string | undefined, string | undefined, boolean]>([
    ['now', month, undefined, undefined, true],
    ['on the first instant', month, at(-20), undefined, true],
    ['on the last instant', month, at(10), undefined, true],
    ['not later', month, at(10.001), undefined, false],
    ['not before', month, at(-20.001), undefined, false],
    ['later with a plan on offer', month, at(30), at(40), true],
    ['with a first plan on offer', {}, at(30), at(30), true],
    ['not before a first plan', {}, at(-1), at(30), false],
    ['not without a pass', undefined, at(1), undefined, false],
    ['not on a day that cannot be read', month, 'soon', undefined, false],
    ['not up to an end that cannot be read', month, at(1), 'soon', false],
  ])('%s', (_, held, date, end, hold) => expect(hasBenefitOn(held, now, date, end)).toBe(hold));
});

// The answer is true only for a membership that still runs at `now`, and the comparison is strict:
// a date on the very end, day 10, is not too late.
test.each<[string, Held | undefined, string, boolean]>([
  ['something after its end', month, at(10.001), true],
  ['something before its end', month, at(10), false],
  ['a league that began before it', month, at(-21), false],
  ['anything once it has ended', { validTill: at(-1) }, at(1), false],
  ['anything without one', undefined, at(1), false],
])('a pass ends too early for %s', (_, held, date, isOver) => {
  expect(isOverBy(held, now, date)).toBe(isOver);
});

// The 30 days are added to the old end while the membership runs, 10 + 30 = 40, and to `now` once
// it has ended, even by a day.
test.each<[string, Held | undefined, string, string]>([
  ['a first plan begins now', undefined, at(0), at(30)],
  ['a running one keeps its start and ends later', month, at(-20), at(40)],
  ['on its last instant it still runs', { ...month, validTill: at(0) }, at(-20), at(30)],
  ['an ended one begins anew', { ...month, validTill: at(-1) }, at(0), at(30)],
])('%s', (_, held, validFrom, validTill) => {
  expect(getPeriod(held, 30, now)).toEqual({ validFrom, validTill });
});

describe('a pause', () => {
  // The pause starts tomorrow, yet `isPaused` already holds: it compares only the end of the
  // window with `now`.
  const resting: Held = { ...month, isPaused: true, pausedFrom: at(1), pausedTill: at(4) };
  // Taking a pause back leaves its dates in place, so for `isPaused` the flag alone tells this one
  // from `resting`.
  const resumed: Held = { ...resting, isPaused: false };
  const nulls: Held = { ...month, isPaused: false, pausedFrom: null, pausedTill: null };

  test.each<[string, Held | undefined, boolean]>([
    ['agreed on', resting, true],
    ['known by its dates alone', { ...resting, isPaused: undefined }, true],
    ['taken back', resumed, false],
    ['without an end', { ...resting, pausedTill: null }, false],
    ['never made', nulls, false],
    ['over', { ...resting, pausedFrom: at(-3), pausedTill: at(-0.001) }, false],
  ])('%s', (_, held, is) => expect(isPaused(held, now)).toBe(is));

  // The window includes its start and excludes its end, so a quiz on day 4 sharp is not caught.
  // The membership itself must also run at `now`.
  test.each<[string, Held, string, boolean]>([
    ['just before it', resting, at(0.999), false],
    ['with its start', resting, at(1), true],
    ['just before its end', resting, at(3.999), true],
    ['with its end', resting, at(4), false],
    ['between dates that nothing has taken back', resumed, at(2), true],
    ['in the pause of an ended pass', { ...resting, validTill: at(-1) }, at(2), false],
  ])('and a quiz that starts %s', (_, held, start, isCaught) => {
    expect(isPausedOn(held, start, now)).toBe(isCaught);
  });

  test('is one window', () => {
    expect(getPause(resting)).toEqual({ from: now + day, till: now + 4 * day });
    expect(getPause(nulls)).toBeUndefined();
  });
});

// The days left may equal the limit: 3 for a plan of 7 days, 7 for 15, 15 for 30, and 30 for a
// length without an entry of its own, such as 90. A plan five days past its end is due as well.
test.each([
  [7, 3, true],
  [7, 4, false],
  [15, 7, true],
  [15, 8, false],
  [30, 15, true],
  [30, 15.001, false],
  [90, 30, true],
  [90, 31, false],
  [30, -5, true],
])('a plan of %d days with %d left is due: %s', (durationInDays, left, isDue) => {
  expect(isDueForRenewal({ durationInDays, validTill: at(left) }, now)).toBe(isDue);
});
