/*
 * Checks what the button and the icon of a quiz show at chosen moments. The tables lay a small
 * change over one common quiz, give the time to the millisecond and compare the label, look and
 * action, which `press` returns as three strings. They go from the running status through
 * registered players and the others to passes and the icon. Some rows meet two conditions at once,
 * and so fix which rule in quizAction comes first.
 */
import type { League } from '@/core/services/records/mcq';
import { translationFn } from '@/core/services/translation';
import { getLabelRuns } from './getLabelRuns';
import { getMcqRunningStatus } from './getMcqRunningStatus';
import { getQuizAction, getQuizIcon, type PlayerRules } from './quizAction';

type Quiz = Partial<League>;

const start = Date.parse('2026-01-31T10:00:00.000Z');
const end = Date.parse('2026-01-31T10:30:00.000Z');
const iso = (time: number) => new Date(time).toISOString();

/**
 * Open for registration, with half an hour to play and a lobby of 300 seconds before it. The fee
 * of 49 is just what the pass below takes off, so a member pays 0.
 */
const quiz: Quiz = {
  isPrized: true,
  mcqType: 'general',
  status: 'active',
  startDate: iso(start),
  endDate: iso(end),
  isWaitingLobbyEnabled: true,
  waitingLobbyTimeInSeconds: 300,
  participationFeeInInr: 49,
};
const registered: Quiz = { ...quiz, hasUserRegistered: true };
const series: Quiz = {
  mcqType: 'daily_prized_quiz_series',
  maxParticipationPerUserCount: 3,
  allottedTimeInSeconds: 150,
};

/** A player rated 1200; a member pays nothing until the pass ends. */
const playerWith = (passEnd = 0): PlayerRules => ({
  passPurchasedInfo: {},
  // The pass covers dates up to and including its end. A date that cannot be read gives NaN, which
  // not even a pass without end covers.
  isFlowEligibleForPassBenefit: (date = '') => Date.parse(date) <= passEnd,
  calculateApplicableDiscountedPrice: (_, { actualPrice }) => ({
    discountedPrice: Math.max(0, actualPrice - 49),
    actualPrice,
  }),
  isVnrInRange: (minimum, maximum) => minimum <= 1200 && 1200 <= maximum,
});
/**
 * The default end of 0 lies in 1970, so this player has no pass for the quizzes here; Infinity
 * covers every date that can be read.
 */
const player = playerWith();
const member = playerWith(Infinity);

/** The label, look and action as the player meets them. */
function press(mcq: Quiz | undefined, now: number, who = player) {
  const { label, look, action } = getQuizAction(mcq, who, now);
  const runs = getLabelRuns(label, translationFn);
  // A struck price is written between dashes, so that a row can tell `-₹99- ₹50` from a plain fee.
  return [
    runs.map((run) => ('text' in run ? run.text : `-₹${run.struck}-`)).join(' '),
    look,
    action,
  ];
}

/**
 * The lobby of 300 seconds opens 300,000 ms before the start: `early` is the last millisecond
 * before that, `lobby` the first one in it.
 */
const early = start - 300_001;
const lobby = start - 300_000;

describe('where a quiz stands', () => {
  test.each([
    [early, 'inactive'],
    [lobby, 'lobbyActive'],
    [start - 1, 'lobbyActive'],
    [start, 'active'],
    [end, 'active'],
    [end + 1, 'completed'],
  ])('at %d it is %s', (now, status) => {
    expect(getMcqRunningStatus(quiz, now)).toBe(status);
  });

  // Where a start or end is missing or cannot be read, the expected status is the one in the
  // record, even undefined.
  test.each<[string, Quiz, number, string | undefined]>([
    ['without a lobby', { isWaitingLobbyEnabled: false }, lobby, 'inactive'],
    ['without a start', { startDate: undefined }, start, 'active'],
    [
      'with a start that cannot be read',
      { startDate: 'soon', status: 'submitted' },
      start,
      'submitted',
    ],
    ['without an end', { endDate: undefined, status: 'completed' }, end, 'completed'],
    [
      'without anything',
      { startDate: undefined, endDate: undefined, status: undefined },
      end,
      undefined,
    ],
  ])('%s', (_, change, now, status) => {
    expect(getMcqRunningStatus({ ...quiz, ...change }, now)).toBe(status);
  });
});

describe('a registered player', () => {
  const answered = (isEditable: boolean, isUserKnockedOut = false) =>
    ({ isEditable, isUserKnockedOut }) as League['userMcqResponse'];

  // Being knocked out or finished outranks the clock: one who has answered reads Participated even
  // after the end. The label counts the play to come, so 2 of 3 played gives 3/3. A play needs its
  // 150 seconds and 3 more: it may begin 153,000 ms before the end, but not 1 ms later.
  test.each<[string, Quiz, number, string[]]>([
    [
      'is out of a knockout',
      { mcqType: 'knockout', userMcqResponse: answered(true, true) },
      start,
      ['Knocked out', 'grey', ''],
    ],
    [
      'has finished',
      { hasUserResponded: true, userMcqResponse: answered(false) },
      start,
      ['Participated', 'grey', ''],
    ],
    ['has finished long ago', { hasUserResponded: true }, end + 1, ['Participated', 'grey', '']],
    [
      'may still answer',
      { hasUserResponded: true, userMcqResponse: answered(true) },
      start,
      ['Join Now', 'green', 'resume'],
    ],
    ['comes too early', {}, early, ['Registered', 'grey', '']],
    ['comes in time for the lobby', {}, lobby, ['Join lobby', 'green', 'joinLobby']],
    ['comes in time to play', {}, end, ['Join Now', 'green', 'resume']],
    ['comes too late', {}, end + 1, ['Completed', 'grey', '']],
    [
      'meets a quiz without times',
      { startDate: undefined, endDate: undefined, status: 'submitted' },
      start,
      ['', 'bare', ''],
    ],
    ['plays a league', series, start, ['Play Quiz (1/3)', 'green', 'play']],
    [
      'has one play left',
      { ...series, mcqParticipatedCount: 2 },
      start,
      ['Play Quiz (3/3)', 'green', 'play'],
    ],
    [
      'has no play left',
      { ...series, mcqParticipatedCount: 3 },
      start,
      ['Play Quiz (3/3)', 'grey', ''],
    ],
    ['has time for one more play', series, end - 153_000, ['Play Quiz (1/3)', 'green', 'play']],
    ['has not', series, end - 152_999, ['Ending soon', 'grey', '']],
  ])('%s', (_, change, now, button) => {
    expect(press({ ...registered, ...change }, now)).toEqual(button);
  });
});

describe('anybody else', () => {
  const register = ['Register for ₹49', 'violet', 'register'];
  const exclusive: Quiz = { mcqType: 'pass_exclusive' };
  const tooHigh: Quiz = { minAllowedVnr: 1201, maxAllowedVnr: 1299 };
  const full: Quiz = {
    isRegistrationLimited: true,
    registrationCount: 50,
    maxAllowedRegistrations: 50,
  };

  // Rows with two obstacles fix their order: without a pass, one is offered even when the places
  // are full, but a wrong rating comes before that offer, and full places come before a wrong
  // rating. A lowest rating of 0 sets no range, so 1200 may register although the highest is 1000.
  test.each<[string, Quiz, number, string[]]>([
    ['before registration opens', { status: 'submitted' }, early, ['Open soon', 'grey', '']],
    ['after the end', {}, end + 1, ['Completed', 'grey', '']],
    ['while it runs', {}, start, ['Quiz Started', 'grey', '']],
    ['while the lobby is open', {}, lobby, register],
    ['while a league runs', series, start, register],
    ['when nobody can play it to its end', series, end - 1, ['Ending soon', 'grey', '']],
    ['exclusive', exclusive, early, ['Unlock with Pro Pass', 'gold', 'pass_exclusive']],
    [
      'exclusive and full',
      { ...exclusive, ...full },
      early,
      ['Unlock with Pro Pass', 'gold', 'pass_exclusive'],
    ],
    [
      'exclusive and out of range',
      { ...exclusive, ...tooHigh },
      early,
      ['VNR 1201-1299 Required', 'grey', 'lockedVnrQuiz'],
    ],
    ['full', full, early, ['Slots filled', 'grey', '']],
    ['one place left', { ...full, registrationCount: 49 }, early, register],
    ['full in number, not limited', { ...full, isRegistrationLimited: false }, early, register],
    ['full and out of range', { ...full, ...tooHigh }, early, ['Slots filled', 'grey', '']],
    ['out of range', tooHigh, early, ['VNR 1201-1299 Required', 'grey', 'lockedVnrQuiz']],
    ['at the ends of the range', { minAllowedVnr: 1200, maxAllowedVnr: 1200 }, early, register],
    ['a range from 0', { minAllowedVnr: 0, maxAllowedVnr: 1000 }, early, register],
    ['free', { participationFeeInInr: 0 }, early, ['Register for FREE', 'violet', 'register']],
    [
      'no fee given',
      { participationFeeInInr: undefined },
      early,
      ['Register for FREE', 'violet', 'register'],
    ],
  ])('%s', (_, change, now, button) => {
    expect(press({ ...quiz, ...change }, now)).toEqual(button);
  });

  // Gold shows that the pass counts, even where a free quiz leaves it nothing to take off. The
  // league keeps its full fee because `early` lies after the last day on which a pass serves
  // leagues.
  test.each<[string, Quiz, string[]]>([
    ['the whole fee', {}, ['Register for -₹49- FREE', 'gold', 'register']],
    ['a part of it', { participationFeeInInr: 99 }, ['Register for -₹99- ₹50', 'gold', 'register']],
    [
      'nothing of a free quiz',
      { participationFeeInInr: 0 },
      ['Register for FREE', 'gold', 'register'],
    ],
    ['nothing of a knockout', { mcqType: 'knockout' }, register],
    ['nothing of a league after the last day', series, register],
    ['the fee of an exclusive quiz', exclusive, ['Register for -₹49- FREE', 'gold', 'register']],
  ])('a pass takes off %s', (_, change, button) => {
    expect(press({ ...quiz, ...change }, early, member)).toEqual(button);
  });

  // The quiz starts months later, so registration is open at both moments and only the pass can
  // change the look. Midnight itself still counts; 1 ms later does not.
  test('a pass takes off the fee of a league until midnight UTC of the last day', () => {
    const league = { ...quiz, ...series };
    const midnight = Date.parse('2025-05-10T00:00:00.000Z');
    expect(press(league, midnight, member)[1]).toBe('gold');
    expect(press(league, midnight + 1, member)[1]).toBe('violet');
  });

  // The price asks whether the pass covers the start, the icon whether it is valid now. This pass
  // ends 1 ms before the start, so the icon shows while the fee stays whole.
  test('a pass that ends before the quiz starts takes off nothing', () => {
    expect(press(quiz, early, playerWith(start - 1))).toEqual(register);
    expect(getQuizIcon(quiz, playerWith(start - 1), early)).toBe('pass');
  });
});

// Neither registration nor a league nor a pass makes a difference once a quiz is cancelled.
test.each([quiz, registered, { ...registered, ...series }])('called off', (mcq) => {
  const cancelled: Quiz = { ...mcq, status: 'cancelled' };
  expect(press(cancelled, lobby)).toEqual(['Cancelled', 'grey', '']);
  expect(getQuizIcon(cancelled, member, early)).toBeUndefined();
});

test.each([undefined, { ...registered, isPrized: false }])('without a prized quiz', (mcq) => {
  expect(press(mcq, start)).toEqual(['Participate', 'plain', 'custom']);
});

// An exclusive quiz keeps its icon without a pass, even when registered for and running. For other
// active quizzes the icon needs a valid pass, no registration and a lobby that is not yet open.
test.each<[string, Quiz | undefined, number, PlayerRules, string | undefined]>([
  ['closed', { mcqType: 'closed', status: 'submitted' }, early, player, 'closed'],
  ['closed, not prized', { mcqType: 'closed', isPrized: false }, early, player, 'closed'],
  ['not prized', { isPrized: false }, early, member, undefined],
  ['announced', { status: 'submitted' }, early, player, 'comingSoon'],
  ['open to a member', {}, early, member, 'pass'],
  ['in its lobby', {}, lobby, member, undefined],
  ['with a registered member', { hasUserRegistered: true }, early, member, undefined],
  ['a knockout', { mcqType: 'knockout' }, early, member, undefined],
  ['a league after the last day', series, early, member, undefined],
  ['exclusive, without a pass', { mcqType: 'pass_exclusive' }, early, player, 'pass'],
  [
    'exclusive, the pass over since',
    { mcqType: 'pass_exclusive', hasUserRegistered: true },
    start,
    player,
    'pass',
  ],
  ['open to all', {}, early, player, undefined],
])('the icon of a quiz that is %s', (_, change, now, who, icon) => {
  expect(getQuizIcon({ ...quiz, ...change }, who, now)).toBe(icon);
});
