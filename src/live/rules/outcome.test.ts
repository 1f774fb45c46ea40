/*
 * Checks how a board becomes the final result of a play, once for a quiz with a prize table and
 * once for a league. Boards that hold little more than the player's own entry go through both
 * functions.
 */
import type { Board } from '@/core/services/records/board';
import { getLeagueOutcome, getOutcome } from './outcome';
import type { LiveQuiz } from './quizRecord';

/**
 * Shares are percentages for one place: 50 of 1000 gives 500, and places 2 and 3 get 250 each.
 */
const quiz = {
  overallPrizePoolInInr: 1000,
  prizePoolDistributionInfo: { '1': 50, '2-3': 25 },
} as unknown as LiveQuiz;

const boardOf = (own?: Partial<Board['userParticipationInfo']>) =>
  ({ leaderboard: [], userParticipationInfo: own }) as unknown as Board;

const getPrize = (own?: Partial<Board['userParticipationInfo']>) =>
  getOutcome(boardOf(own), quiz).prize?.totalPrize;

test('a prize goes to the places of the table, and to nobody who was knocked out', () => {
  expect([1, 3, 4, 43].map((rank) => getPrize({ rank, marksScored: 10 }))).toEqual([
    500,
    250,
    undefined,
    undefined,
  ]);
  expect(getPrize({ rank: 2, isUserKnockedOut: true })).toBeUndefined();
  // toEqual skips undefined fields, so an outcome without values equals {}.
  expect(getOutcome(boardOf(), quiz)).toEqual({});
});

test('of a league only the points of the play are final', () => {
  const categoriesParticipatedScores = [
    { category: 'sports', score: 700 },
    { category: 'science', score: 900 },
  ];
  const own = { rank: 1, overallScore: 1600, categoriesParticipatedScores };
  // The rank of 1 must not come through.
  expect(getLeagueOutcome(boardOf(own), 'science')).toEqual({ score: 900 });
});
