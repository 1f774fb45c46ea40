/*
 * Checks the timetable of a question and the points that a right answer is worth at a given
 * moment. Of the 30 s in the sample, the last 9 are closing time, so answers end after 21 s, the
 * result shows for 3 s and the leaderboard for 6. The cases use either a fixed end or a start of
 * the player's own.
 */
import type { Question } from '@/core/services/records/question';
import { mcqConfig } from './mcqConfig';
import {
  getCurrentScore,
  getElapsed,
  getQuestionPhase,
  getQuestionTimes,
  getTimesFrom,
  getTimeToNextPhase,
  withAnswersEnded,
} from './questionTimes';

const start = Date.parse('2026-03-01T10:00:00.000Z');
const question = {
  allottedTimeInSeconds: 30,
  questionEndTime: '2026-03-01T10:00:30.000Z',
} as Question;
/**
 * The question has its own end, so its start is 30 s before that and the 0 does not show in the
 * results.
 */
const times = getQuestionTimes(question, 0);
const even = mcqConfig.defaultScoreChangePercentage;

test.each([
  [-2000, 'answering', 23_000],
  [0, 'answering', 21_000],
  [20_999, 'answering', 1],
  [21_000, 'result', 3_000],
  [24_000, 'leaderboard', 6_000],
  [29_999, 'leaderboard', 1],
  [30_000, 'over', 0],
  [500_000, 'over', 0],
])('%i ms after its start a question of 30 s is in the phase %s', (after, phase, left) => {
  expect(getQuestionPhase(times, start + after)).toBe(phase);
  expect(getTimeToNextPhase(times, start + after)).toBe(left);
});

// Points are rounded down: after 5000 of 21,000 ms, 761.9 becomes 761.
test.each([
  // Early by the clock: never more than the highest score.
  [-1500, 1000, 1000],
  [0, 1000, 1000],
  [1, 999, 999],
  [2100, 900, 900],
  [2101, 899, 899],
  [5000, 761, 761],
  [20_985, 0, 0],
  [21_000, 0, 0],
  [40_000, 0, 0],
])('after %i ms a right answer is worth %i points, at an even pace %i', (after, linear, paced) => {
  expect(getCurrentScore(times, start + after)).toBe(linear);
  expect(getCurrentScore(times, start + after, even)).toBe(paced);
});

test('operators can let the first points fall slowly', () => {
  // Each share is the part of the 21 s that a hundred points last: 10% gives 2100 ms, 2% more
  // gives 2520, 3% more gives 3150.
  const shares = [0.1, 0.02, 0.03, 0.04, 0.06, 0.09, 0.12, 0.15, 0.19, 0.2];
  const score = (after: number) => getCurrentScore(times, start + after, shares);
  expect([0, 2100, 2520, 3150, 21_000 * 0.8].map(score)).toEqual([1000, 900, 800, 700, 100]);
});

test('at their own pace players have the whole time, and an answer begins the closing time', () => {
  const own = getTimesFrom(question, 5_000);
  expect([own.startsAt, own.answersEndAt, own.endsAt]).toEqual([5_000, 26_000, 35_000]);
  // The closing time keeps its length, so 8,000 leads to 11,000 and 17,000.
  const answered = withAnswersEnded(own, 8_000);
  expect([8_000, 11_000, 17_000].map((now) => getQuestionPhase(answered, now))).toEqual([
    'result',
    'leaderboard',
    'over',
  ]);
});

test('a question without an end, or without time for answers, still comes to an end', () => {
  const endless = getQuestionTimes({ ...question, questionEndTime: '' }, 1_000);
  expect(endless.endsAt).toBe(31_000);
  // 8 s are less than the closing time of 9, which leaves none for answers.
  const short = getQuestionTimes({ ...question, allottedTimeInSeconds: 8 }, 0);
  expect(getCurrentScore(short, short.answersEndAt - 10)).toBe(0);
  expect(getElapsed(times, start - 1500)).toBe(0);
});
