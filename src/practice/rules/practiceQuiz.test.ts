/*
 * Checks the rules around a practice quiz against one fixed moment: what opens, how long the clock
 * runs, which actions are offered and when right answers may show. Quizzes are built from a few
 * defaults plus the fields that matter to a case, with end dates given in seconds from that
 * moment.
 */
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import {
  areAnswersShown,
  getEntrance,
  getPracticeActions,
  getSecondsToPlay,
  hasPassedMinute,
} from './practiceQuiz';

const NOW = Date.parse('2026-01-01T12:00:00.000Z');
const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();

const quizWith = (more: Partial<PracticeQuiz>) =>
  ({ allottedTimeInSeconds: 300, hasEndDate: false, ...more }) as PracticeQuiz;
const response = (isEditable: boolean, totalTimeTakenInSeconds = 0) => ({
  hasUserResponded: true,
  userMcqResponse: { isEditable, marksScored: 0, totalTimeTakenInSeconds, userResponses: [] },
});
const endsIn = (seconds: number) => ({ hasEndDate: true, endDate: inSeconds(seconds) });

// After the name and the changed fields come the entrance, the seconds to play and the actions.
// With 100.4 of 300 seconds used, 199.6 are left and round down to 199. With 200 used and the end
// 250 seconds away, the smaller of 100 and 250 counts.
test.each([
  ['a fresh one', {}, 'play', 300, ['play']],
  ['one in the middle', response(true, 100.4), 'play', 199, ['resume']],
  ['one whose time is used up', response(true, 300), 'play', 0, ['resume']],
  ['a finished one', response(false), 'leaderboard', 300, ['response', 'leaderboard']],
  [
    'a response without its record',
    { hasUserResponded: true },
    'play',
    300,
    ['response', 'leaderboard'],
  ],
  ['one that closes soon', endsIn(90), 'play', 90, ['play']],
  [
    'one that closes soon, in the middle',
    { ...endsIn(250), ...response(true, 200) },
    'play',
    100,
    ['resume'],
  ],
  [
    'a finished one that is still open',
    { ...endsIn(90), ...response(false) },
    'waiting',
    90,
    ['response', 'leaderboard'],
  ],
  ['a closed one', endsIn(-1), 'leaderboard', 0, ['play']],
] as const)('%s', (_, more, entrance, seconds, actions) => {
  const quiz = quizWith(more as Partial<PracticeQuiz>);
  expect(getEntrance(quiz, NOW)).toBe(entrance);
  expect(getSecondsToPlay(quiz, NOW)).toBe(seconds);
  expect(getPracticeActions(quiz)).toEqual(actions);
});

test('right answers stay hidden while others still play for a place', () => {
  const hunt = { associatedFlowId: 'f', associatedFlowType: 'talent_hunt' };
  const snapshot = (seconds: number) => ({
    ...hunt,
    leaderboardSnapshotCaptureTimestamp: inSeconds(seconds),
  });
  const isShown = (more: Partial<PracticeQuiz>) => areAnswersShown(quizWith(more), NOW);
  expect([{}, endsIn(-1), snapshot(-1)].map(isShown)).toEqual([true, true, true]);
  // In the last case the snapshot has been taken, yet the quiz itself is still open, and that
  // alone hides the answers.
  expect([endsIn(1), snapshot(1), { ...snapshot(-1), ...endsIn(1) }].map(isShown)).toEqual([
    false,
    false,
    false,
  ]);
});

// Minutes are compared after taking one second off: 61 to 60 goes from minute 1 to 0 and passes,
// while 60 to 59 stays in minute 0. At 1 to 0 the result drops from 0 to -1, so the end counts as
// well.
test.each([
  [61, 60, true],
  [60, 59, false],
  [120, 119, false],
  [1, 0, true],
  [130, 50, true],
  [59, 2, false],
])('from %s to %s seconds, a full minute: %s', (before, after, isPassed) => {
  expect(hasPassedMinute(before, after)).toBe(isPassed);
});
