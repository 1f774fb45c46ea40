/*
 * Checks the rules for knockouts, for the rows of the board and for finding the running question
 * on the device. The functions are called directly with small records, cast to the full types
 * because they hold only what a case needs. The time is passed in as a number, so no clock has to
 * be faked.
 */
import type { Board } from '@/core/services/records/board';
import type { Question, QuestionReply } from '@/core/services/records/question';
import { getDeviceReply } from './deviceQuestions';
import { findKnockoutResult, getKnockoutMaxWinnersCount, hasMissedQuestion } from './knockout';
import { getShownRows } from './leaderboard';

// The count is the last place with a prize: "4-10" makes it 10, however few entries there are.
test.each([
  [{ '1': 50, '2': 50 }, 2],
  [{ '1': 40, '2': 30, '3': 20, '4-10': 2 }, 10],
  [{ '1-2': 40, '3-5': 5 }, 5],
  [undefined, 0],
])('a knockout with the prizes %j has %i winners', (prizePoolDistributionInfo, count) => {
  expect(getKnockoutMaxWinnersCount({ prizePoolDistributionInfo })).toBe(count);
});

// The index counts from 0, so three questions come before question 3. Three answers will do while
// this one is unanswered; once it is among them there must be four, or an earlier one was missed.
test.each([
  [3, 3, false, false],
  [3, 2, false, true],
  [3, 4, true, false],
  [3, 3, true, true],
  [0, 0, false, false],
])('at question %i with %i answers, this one given: %s, out: %s', (index, count, has, isOut) => {
  const reply = {
    ongoingQuestion: { ongoingQuestionIndex: index },
    hasUserAlreadyRespondedOnQuestion: has,
    questionIdToResponseInfoObject: Object.fromEntries(
      Array.from({ length: count }, (_, at) => [at, {}]),
    ),
  } as unknown as QuestionReply;
  expect(hasMissedQuestion(reply)).toBe(isOut);
});

/**
 * Each letter of `ids` becomes a row, in the order of the board.
 */
const board = (ids: string, answeredCorrectlyCount = 0) =>
  ({
    leaderboard: [...ids].map((_id) => ({ _id, userInfo: { _id }, marksScored: 10 })),
    userParticipationInfo: { rank: 26, marksScored: 3 },
    participationMetricsInfo: { answeredCorrectlyCount },
  }) as unknown as Board;

// 120 right answers fit into 150 places, so the player has won early. 151 do not fit, and nothing
// is decided until the last question, where rank 120 is enough for 150 places but not for 119.
test.each([
  [120, 150, false, 'won'],
  [151, 150, false, undefined],
  [151, 150, true, 'won'],
  [151, 119, true, 'lost'],
  [0, 150, false, undefined],
])(
  '%i right answers for %i places, the last question: %s, whoever stands at 120: %s',
  (right, places, isLast, result) => {
    const long = { ...board('abcd', right), userParticipationInfo: { rank: 120 } } as Board;
    expect(findKnockoutResult(long, 'z', { places, isLast })).toBe(result);
  },
);

test('the player always stands on the board, at the end when others are better', () => {
  const me = { _id: 'z', name: 'Zoya', profilePhoto: { imageId: '', imageUrl: '' } };
  const rows = getShownRows(board('abcdef'), me);
  expect(rows.map(({ userInfo, rank }) => [userInfo._id, rank])).toEqual([
    ['a', 1],
    ['b', 2],
    ['c', 3],
    ['z', 26],
  ]);
  // Whoever is on the board already is not added again, and an empty board stays empty.
  expect(getShownRows(board('azc'), me).map(({ rank }) => rank)).toEqual([1, 2, 3]);
  expect(getShownRows(board(''), me)).toEqual([]);
});

describe('questions on the device', () => {
  const start = Date.parse('2026-03-01T10:00:00.000Z');
  const at = (seconds: number) => new Date(start + seconds * 1000).toISOString();
  const decryptedQuestions = [0, 1, 2].map((index) => ({
    questionId: `q${index}`,
    questionStartTime: at(index * 30),
    questionEndTime: at(index * 30 + 30),
  })) as Question[];
  const decryptedFlipQuestions = [{ questionId: 'f0' }, { questionId: 'f1' }] as Question[];
  const lifelineRedeemInfo = { usedLifelineCount: 1, isFlipTheQuestionRedeemed: true };
  const quiz = { decryptedQuestions, decryptedFlipQuestions };
  const ask = (seconds: number) => getDeviceReply(quiz, start + seconds * 1000);

  // A question is found shortly before it starts: q1 starts at 30 s, is not there at 28 but is at
  // 29.5. The last one ends at 90.
  test.each([
    [-2.5, undefined],
    [-1.5, 0],
    [28, 0],
    [29.5, 1],
    [70, 2],
    [95, undefined],
  ])('%d s after the start question %s runs', (seconds, index) => {
    expect(ask(seconds).ongoingQuestion?.ongoingQuestionIndex).toBe(index);
  });

  // At 40 s q1 runs, but the answer is stored under f1. `flippedWithQuestionId` is what ties it to
  // q1.
  test('an answer is found again, also that to a question that came for another', () => {
    const userResponse = { userSelectedOptions: [{ optionId: 'a' }], timeTaken: 700 };
    const reply = getDeviceReply(
      {
        ...quiz,
        userMcqResponse: {
          isEditable: true,
          lifelineRedeemInfo,
          questionIdToResponseInfoObject: {
            f1: {
              userResponse,
              lifelineRedeemed: 'flip_the_question',
              flippedWithQuestionId: 'q1',
            },
          },
        },
      },
      start + 40_000,
    );
    expect(reply).toMatchObject({
      flipQuestion: { questionId: 'f1' },
      hasUserAlreadyRespondedOnQuestion: true,
      lifelineRedeemed: 'flip_the_question',
      totalTimeTakenInSeconds: 700,
    });
  });
});
