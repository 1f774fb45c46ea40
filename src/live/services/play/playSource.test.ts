import { firstAnswer } from '@/core/kit/firstAnswer';
import { remoteConfig } from '@/core/services/remoteConfig';
import type { LiveQuiz } from '../../rules/quizRecord';
import { createLatestQuiz } from '../latestQuiz';
import { readQuestions } from '../loadLiveQuiz';
import { mcqSocketService } from '../mcqSocketService';
import { createPlaySource } from './playSource';

jest.mock('../loadLiveQuiz', () => ({ readQuestions: jest.fn() }));
jest.mock('../mcqSocketService', () => ({ mcqSocketService: { getNextMcqQuestion: jest.fn() } }));

const quiz = { _id: 'q', mcqType: 'general', questions: 'enciphered' } as LiveQuiz;
const fromService = { mode: 'api', reply: { code: 200, status: 'success', data: {} } };
const readable = { ...quiz, decryptedQuestions: [{ questionId: 'one' }] } as LiveQuiz;

beforeEach(() => {
  jest.mocked(mcqSocketService.getNextMcqQuestion).mockResolvedValue(fromService as never);
});

test.each([
  ['asked where the operators have told the app nothing yet', '', quiz, 'api'],
  ['asked where their key does not fit', 'old key', { ...quiz, decryptedQuestions: [] }, 'api'],
  ['spared where the questions on the phone can be read', 'key', readable, 'device'],
])('the service is %s', async (_, key, read, mode) => {
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(key);
  jest.mocked(readQuestions).mockResolvedValue(read);
  const source = createPlaySource({ quiz }, createLatestQuiz(quiz));
  expect(
    await source.ask(
      0,
      {},
      firstAnswer(() => true),
    ),
  ).toMatchObject({ mode });
});
