/*
 * Checks the pure rules of quizzes with worked numbers: prizes, the clock, scores, ranks, the end
 * of a knockout and ratings. Most tests are tables in which a row holds the input and the exact
 * result, with rows placed on both sides of each limit. The ranking tests build their players from
 * the small helpers `answer` and `contender`. The last test goes through the real question bank
 * instead, so new questions are covered as soon as they are in it.
 */
import { bank } from '../../questions/bank';
import type { GivenAnswer, Prizes } from '../state';
import { prizeFor, winnersAtMost, type PlacesTaken } from './prizes';
import { ongoingIndex, scoreAfter, takesAnswers } from './questionTimes';
import { knockoutEnd, rankByMarks, rankKnockout, type Contender } from './ranking';
import { ratingAfter } from './rating';
import { isRightAnswer, samplePicks } from './solution';

describe('prizes', () => {
  const table = { '1': 40, '2': 25, '3': 15, '4-10': 2 };
  const limited = { pool: 5000, byRank: { '1': 50, '2': 30, '3-5': 5 } };
  const zelks = { percent: 20, from: 500 };

  test.each<[Prizes, PlacesTaken | undefined, number[][]]>([
    [
      { pool: 1000, byRank: table, zelks: { percent: 10, from: 100 } },
      undefined,
      [
        [400, 40],
        [250, 25],
        [150, 15],
        [20, 0],
        [20, 0],
      ],
    ],
    [
      { ...limited, zelks },
      { taken: 37, of: 100 },
      [
        [925, 185],
        [555, 111],
        [92, 0],
        [92, 0],
        [92, 0],
        [0, 0],
      ],
    ],
    [limited, { taken: 0, of: 100 }, [[0, 0]]],
    // Exactly at the threshold, and all of it in Zelks.
    [
      { pool: 500, byRank: { '1': 100 }, zelks: { percent: 100, from: 500 } },
      undefined,
      [[500, 500]],
    ],
  ])('%j with %j', (prizes, places, expected) => {
    // The place in the expected list is the rank, so a sixth row asks for a rank that "3-5" no
    // longer covers and gets nothing. With 37 of 100 places the pool of 5000 counts as 1850: half
    // is 925, a fifth of that is 185 Zelks, and 5 % is 92.5, which goes down to 92.
    const won = expected.map((_, index) => prizeFor(prizes, index + 1, places));
    expect(won.map((prize) => [prize.total, prize.zelks])).toEqual(expected);
    expect(won.every(({ total, zelks: part, cash }) => cash === total - part)).toBe(true);
  });

  test.each([
    [12.5, 999, 125],
    [10, 15, 1],
    [2.5, 100, 2],
    [7, 250, 17],
    // 3.5000000000000004 in floating point.
    [7, 50, 3],
    [0.07, 715, 1],
    [7, 50.01, 4],
    [7, 49.99, 3],
    [33.3333, 3000, 1000],
  ])('%d %% of ₹%d is ₹%d: one half goes down', (percent, pool, total) => {
    expect(prizeFor({ pool, byRank: { '1': percent } }, 1).total).toBe(total);
  });

  // Zelks are rounded up, but only when a fraction is left over: 10 % of 30 is exactly 3. A
  // threshold of 0 lets even so small a prize have a part in Zelks.
  test('10 %% of ₹30 is three Zelks and not four', () => {
    const prizes = { pool: 30, byRank: { '1': 100 }, zelks: { percent: 10, from: 0 } };
    expect(prizeFor(prizes, 1).zelks).toBe(3);
  });

  test('a knockout leaves as many as there are prizes', () => {
    const most = (byRank: Record<string, number>) => winnersAtMost({ pool: 1, byRank });
    // The highest rank named counts, not the number of keys: "4-10" makes it 10. Without prizes it
    // is 0.
    expect([most(table), most({ '1': 60, '2': 40 }), most({})]).toEqual([10, 2, 0]);
  });
});

describe('the clock of a quiz', () => {
  // Three questions of 30 seconds end after 90. Asking at 89 already counts as 90, which would be
  // a fourth question, hence undefined.
  const quiz = { startsAt: 1_000_000, secondsPerQuestion: 30, questionIds: ['a', 'b', 'c'] };
  const at = (seconds: number) => quiz.startsAt + seconds * 1000;

  test.each([
    [-2.001, undefined],
    [-2, 0],
    [28.999, 0],
    // Who asks a second before the end has played this question.
    [29, 1],
    [58.999, 1],
    [88.999, 2],
    [89, undefined],
  ])('%d seconds after the start the question is %p', (seconds, index) => {
    expect(ongoingIndex(quiz, at(seconds))).toBe(index);
  });

  test('answers come in time until two seconds after the end', () => {
    // The first question runs from 0 to 30 seconds; two seconds of grace on each side make -2 and
    // 32 the outermost moments, both included.
    const taken = [-2.001, -2, 32, 32.001].map((seconds) => takesAnswers(quiz, 0, at(seconds)));
    expect(taken).toEqual([false, true, true, false]);
  });

  // Of 30 seconds the last 9 are for the result, which leaves 21,000 ms. After 5000 of them 16,000
  // remain: 761.9, cut to 761. Later times stay at 0 and do not turn negative.
  test.each([
    [0, 1000],
    [5000, 761],
    [20_985, 0],
    [21_000, 0],
    [25_000, 0],
  ])('after %d of 21000 ms a right answer is worth %d', (milliseconds, score) => {
    expect(scoreAfter(milliseconds, 30)).toBe(score);
  });
});

/**
 * Marks of 0 make the answer a wrong one. Unless a test sets `at`, later questions are answered
 * later.
 */
const answer = (index: number, marks: number, at = index): GivenAnswer => ({
  index,
  questionId: String(index),
  picked: ['x'],
  isRight: marks > 0,
  marks,
  score: marks,
  at,
});
const contender = (userId: string, answers: GivenAnswer[]): Contender => ({
  userId,
  answers,
  lifelines: [],
});
const names = (list: { userId: string }[]) => list.map(({ userId }) => userId).join('');

describe('ranks', () => {
  test('by marks, then by the earlier last answer, as of any question', () => {
    const all = [
      contender('a', [answer(0, 500), answer(1, 400, 9)]),
      contender('b', [answer(0, 100), answer(1, 800, 8)]),
      contender('c', [answer(1, 950)]),
    ];
    // Both a and b have 900, but b finished at 8 and a at 9. As of question 0, c has no answer yet
    // and is left out.
    expect(names(rankByMarks(all, 1))).toBe('cba');
    expect(names(rankByMarks(all, 0))).toBe('ab');
  });

  test('a knockout puts survivors first and whoever lasted longest next', () => {
    const all = [
      contender('rich', [answer(0, 999), answer(1, 0)]),
      contender('poor', [answer(0, 10), answer(1, 10)]),
      contender('first out', [answer(0, 0)]),
      contender('absent', [answer(1, 900)]),
    ];
    // The first two stand for marks against survival: rich has 999 but fell at question 1, poor
    // has 20 and is still in. Being right later does not help absent, whose missing first answer
    // already knocks out.
    const ranked = rankKnockout(all, 1);
    expect(ranked.map(({ isOut }) => isOut)).toEqual([false, true, true, true]);
    expect(names(ranked)).toMatch(/^poorrich/);
    const ending = (most: number, overCount: number) =>
      knockoutEnd(all, { winnersAtMost: most, overCount, count: 5 });
    // Two survive question 0, one survives question 1 and nobody question 2. With one winner
    // allowed and only question 0 over, the knockout goes on.
    expect([ending(1, 1), ending(1, 2), ending(2, 1), ending(0, 5)]).toEqual([undefined, 1, 0, 2]);
  });

  // The middle of three neither gains nor loses, and somebody alone keeps the rating. In the last
  // row 5 - 20 would be -15, which is lifted to 1.
  test.each([
    [900, 1, 2, 920],
    [900, 2, 2, 880],
    [900, 2, 3, 900],
    [900, 1, 1, 900],
    [5, 9, 9, 1],
  ])('from %d, place %d of %d gives a rating of %d', (before, rank, players, after) => {
    expect(ratingAfter(before, rank, players)).toBe(after);
  });
});

test('every question of the bank tells a right answer from a wrong one', () => {
  const slips = bank.filter(
    ({ id }) =>
      !isRightAnswer(id, samplePicks(id, true)) ||
      isRightAnswer(id, samplePicks(id, false)) ||
      isRightAnswer(id, { picked: [] }),
  );
  // Comparing slugs instead of a count makes a failure name the questions at fault.
  expect(slips.map(({ slug }) => slug)).toEqual([]);
});
