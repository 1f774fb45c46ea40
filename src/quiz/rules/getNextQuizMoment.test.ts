/*
 * Checks which change comes next for a quiz at a given time, from the opening of its lobby until
 * it is over.
 */
import { getNextQuizMoment } from './getNextQuizMoment';

const start = Date.parse('2026-01-31T10:00:00.000Z');
const end = start + 60_000;
const quiz = {
  startDate: new Date(start).toISOString(),
  endDate: new Date(end).toISOString(),
  isWaitingLobbyEnabled: true,
  waitingLobbyTimeInSeconds: 300,
};

// A moment counts only if it is later than now: at the very opening of the lobby the start is
// next. The league takes its last play at end - 3000 - 50 * 1000 and changes 1 ms later, at end -
// 52999.
test.each([
  ['long before', quiz, start - 400_000, start - 300_000],
  ['in the lobby', quiz, start - 300_000, start],
  ['without a lobby', { ...quiz, isWaitingLobbyEnabled: false }, start - 400_000, start],
  // At its last instant it still runs.
  ['while it runs', quiz, start, end + 1],
  [
    'while a league runs',
    { ...quiz, mcqType: 'daily_prized_quiz_series' as const, allottedTimeInSeconds: 50 },
    start,
    end - 52_999,
  ],
  ['afterwards', quiz, end + 1, undefined],
  ['without times', {}, start, undefined],
])('the next change %s', (_, schedule, now, next) => {
  expect(getNextQuizMoment(schedule, now)).toBe(next);
});
