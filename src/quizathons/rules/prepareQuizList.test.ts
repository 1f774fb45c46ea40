/*
 * Tests the rules by which an event sorts its quizzes, offers its days, awards certificates and
 * finds the phase of registration. All of them take the time as an argument, so one fixed `now`
 * serves every case and no clock has to be faked. Quizzes are built from the few fields that a
 * rule reads.
 */
import type { Mcq } from '@/core/services/records/mcq';
import type { Quizathon } from '@/core/services/records/quizathon';
import { getPrizeBottomSheetInfo } from './getPrizeBottomSheetInfo';
import { countUnregistered, getDayFilters, prepareQuizList } from './prepareQuizList';
import { findRegistrationPhase } from './registrationPhase';

const now = Date.parse('2026-03-15T12:00:00Z');
/**
 * Hours from `now`, negative for the past: `at(-2)` is 10:00 UTC on the same day.
 */
const at = (hours: number) => new Date(now + hours * 3_600_000).toISOString();
/**
 * Active unless the case says otherwise, because `quiz` is spread last. The cast stands in for the
 * fields that no rule here reads.
 */
const quizOf = (_id: string, quiz: Partial<Mcq>) => ({ _id, status: 'active', ...quiz }) as Mcq;

test('each quiz stands in the one group that fits it now', () => {
  const quizzes = [
    quizOf('over', { startDate: at(-2), endDate: at(-1) }),
    quizOf('without a start, over', { endDate: at(-1) }),
    quizOf('closed', { status: 'completed', startDate: at(-9), endDate: at(-8) }),
    quizOf('running', { startDate: at(-1), endDate: at(1) }),
    quizOf('ahead', { startDate: at(1), endDate: at(2) }),
    quizOf('without a start', {}),
    quizOf('announced', { status: 'submitted', startDate: at(3), hasUserRegistered: false }),
    quizOf('never let in', { status: 'submitted', startDate: at(-1) }),
    quizOf('called off', { status: 'cancelled', startDate: at(1) }),
  ];
  // The names are compared as well, so this also holds the order of the groups and that of the
  // quizzes within each.
  const groups = prepareQuizList(quizzes, now);
  expect(groups.map(({ name, quizzes: some }) => [name, some.map(({ _id }) => _id)])).toEqual([
    ['activeQuizzes', ['running']],
    ['upcomingQuizzes', ['ahead', 'without a start', 'announced']],
    ['completedQuizzes', ['over', 'without a start, over', 'closed']],
  ]);
  // Nobody has said that the player is in them, and the announced one takes nobody yet.
  expect(countUnregistered(quizzes, now)).toBe(2);
  // All 40 of 40 places are taken.
  const places = {
    isRegistrationLimited: true,
    registrationCount: 40,
    maxAllowedRegistrations: 40,
  };
  // The quiz is active, ahead and not registered for, so nothing but the lack of places can bring
  // the count to 0.
  expect(countUnregistered([quizOf('full', { startDate: at(1), ...places })], now)).toBe(0);
});

test('days are those of the service, in order, each once, and asked for as they begin there', () => {
  const starts = [
    // At three in the night in India.
    '2026-03-15T21:30:00.000Z',
    '2026-03-15T18:29:00.000Z',
    '2026-03-16T04:00:00.000Z',
  ];
  // The first two starts fall on 15 March in UTC and the third on the 16th: three quizzes leave
  // two days. The dates come unsorted within the first day, and the id is simply the start.
  const filters = getDayFilters(
    starts.map((startDate) => quizOf(startDate, { startDate })),
    'All',
  );
  expect(filters).toEqual([
    { title: 'All', value: '' },
    { title: '15 Mar, 2026', value: '2026-03-15T00:00:00Z' },
    { title: '16 Mar, 2026', value: '2026-03-16T00:00:00Z' },
  ]);
});

describe('certificates', () => {
  // Not enough for a finished quiz by itself: `isEditable` must be exactly false too, which is
  // where the next two differ.
  const played = { status: 'completed', hasUserResponded: true } as const;
  const finished = quizOf('finished', {
    ...played,
    userMcqResponse: { isEditable: false } as Mcq['userMcqResponse'],
  });
  const unfinished = quizOf('unfinished', {
    ...played,
    userMcqResponse: { isEditable: true } as Mcq['userMcqResponse'],
  });
  const media = { cfUrl: 'certificate.jpg' };
  // Each case gives its name, what it changes in the event, the quizzes and the kinds earned. With
  // no quizzes at all, 0 of 0 would count as all of them, so that case holds the rule that nothing
  // attempted earns nothing.
  test.each([
    ['none before the end', { endDate: at(1) }, [finished], []],
    ['none without a quiz played to its end', {}, [unfinished], []],
    ['none for an event without quizzes', { totalAssociatedMcqCount: 0 }, [], []],
    ['one for some of the quizzes', {}, [finished, unfinished], ['participation']],
    ['the special one for all', {}, [finished, finished], ['special']],
  ])('%s', (_, change, quizzes, expected) => {
    // `change` comes last and overrides: by default the event ended an hour ago and has two
    // quizzes, so one finished gives participation and two give the special certificate.
    const quizathon = { endDate: at(-1), totalAssociatedMcqCount: 2, ...change } as Quizathon;
    const infos = getPrizeBottomSheetInfo(quizathon, quizzes, now);
    expect(infos.flatMap(({ kind, isEnabled }) => (isEnabled ? kind : []))).toEqual(expected);
    const claimed = getPrizeBottomSheetInfo(
      { ...quizathon, certificateMedia: media },
      quizzes,
      now,
    );
    // Once there is a certificate, its picture replaces the sample on both entries, also on the
    // one not earned.
    expect(claimed.every(({ image }) => image === media.cfUrl)).toBe(true);
    // The button to view it belongs to the earned kind alone, so the count is 1, or 0 where
    // nothing was earned.
    expect(claimed.filter(({ button }) => button.key === 'viewCertificate')).toHaveLength(
      expected.length,
    );
  });
});

test.each([
  ['failed', 'failed', [], 'failed'],
  ['nothing ahead', 'ready', [{ startDate: at(-1) }], 'closed'],
  [
    'in all that are ahead',
    'ready',
    [{ hasUserRegistered: true }, { startDate: at(-1) }],
    'registered',
  ],
  ['a visitor until now', 'ready', [{ hasUserRegistered: true }, {}], 'choosing'],
] as const)('registration: %s', (_, loaded, quizzes, expected) => {
  // A quiz given as `{}` becomes active and has no start, which counts as ahead. One such quiz
  // without the player is enough for `choosing`, even beside one that they are in.
  const all = quizzes.map((quiz, index) => quizOf(String(index), quiz));
  expect(findRegistrationPhase(loaded, all, now)).toBe(expected);
});
