/*
 * Checks where a play gets its next question, with the socket service and the reading of questions
 * replaced by fakes. A quiz for all takes the phone's questions if they can be read and otherwise
 * asks the service. A league asks the service again and again until it reaches a question without
 * an answer.
 */
import { firstAnswer } from '@/core/kit/firstAnswer';
import { normalizeArrayData } from '@/core/kit/lists';
import type { Mcq } from '@/core/services/records/mcq';
import { remoteConfig } from '@/core/services/remoteConfig';
import { quizzesSlice } from '@/core/store/quizzes';
import type { LiveQuiz } from '../../rules/quizRecord';
import { createLatestQuiz } from '../latestQuiz';
import { readQuestions } from '../loadLiveQuiz';
import { mcqSocketService } from '../mcqSocketService';
import { createPlaySource } from './playSource';

jest.mock('../loadLiveQuiz', () => ({ readQuestions: jest.fn() }));
jest.mock('../mcqSocketService', () => ({
  mcqSocketService: { getNextMcqQuestion: jest.fn(), getNextDailySeriesMcqQuestion: jest.fn() },
  firstReply: jest.fn(),
}));

/**
 * Some text in `questions` is enough to make the quiz a candidate for the device; its content is
 * not read here.
 */
const quiz = { _id: 'q', mcqType: 'general', questions: 'enciphered' } as LiveQuiz;
const fromService = { mode: 'api', reply: { code: 200, status: 'success', data: {} } };
const readable = { ...quiz, decryptedQuestions: [{ questionId: 'one' }] } as LiveQuiz;

beforeEach(() => {
  jest.mocked(mcqSocketService.getNextMcqQuestion).mockResolvedValue(fromService as never);
});

// The device row holds only while isSocketAllowedForAllMcqType reads false: otherwise the service
// is asked first and its reply wins.
test.each([
  ['asked where the operators have told the app nothing yet', '', quiz, 'api'],
  ['asked where their key does not fit', 'old key', { ...quiz, decryptedQuestions: [] }, 'api'],
  ['spared where the questions on the phone can be read', 'key', readable, 'device'],
])('the service is %s', async (_, key, read, mode) => {
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(key);
  // The card has no `questions`. If it replaced the loaded quiz, the device would be ruled out and
  // the last row would get 'api'.
  jest.mocked(readQuestions).mockResolvedValue(read);
  // Home was read late, and tells only what stands on a card.
  quizzesSlice.setHomePrized(normalizeArrayData([{ _id: quiz._id, title: 'Card' } as Mcq]));
  const source = createPlaySource({ quiz }, createLatestQuiz(quiz));
  expect(
    await source.ask(
      0,
      {},
      firstAnswer(() => true),
    ),
  ).toMatchObject({ mode });
});

// With 2 answers the source asks for 0, 1 and 2. With 3 it also stops at 2, because 2 + 1 is not
// below the count.
test.each([
  { answered: 0, index: 0 },
  { answered: 2, index: 2 },
  // Nothing is left but its end.
  { answered: 3, index: 2 },
])('a league play with $answered answers of 3 goes on at $index', async ({ answered, index }) => {
  jest
    .mocked(mcqSocketService.getNextDailySeriesMcqQuestion)
    .mockImplementation(async ({ questionIndex }) => {
      // The count comes with each reply; without it the source assumes 0 and stays at the first
      // index.
      const data = {
        ongoingQuestion: { ongoingQuestionIndex: questionIndex },
        hasUserAlreadyRespondedOnQuestion: questionIndex < answered,
        questionCount: 3,
      };
      return { mode: 'api', reply: { code: 200, status: 'success', data } } as never;
    });
  const league = { ...quiz, mcqType: 'daily_prized_quiz_series' } as LiveQuiz;
  const request = { quiz: league, dailySeriesMcqId: 'play' };
  const source = createPlaySource(request, createLatestQuiz(league));
  const first = firstAnswer(() => true);
  expect((await source.ask(0, {}, first as never)).reply?.data).toMatchObject({
    ongoingQuestion: { ongoingQuestionIndex: index },
  });
});
