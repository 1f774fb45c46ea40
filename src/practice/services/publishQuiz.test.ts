/*
 * Checks that repeated publishing makes one quiz only, with the service mocked and a real desk in
 * between. The desk carries the key and the `mcqId` from one try to the next, so it is emptied
 * before each test.
 */
import { practiseQuizService } from './practiseQuizService';
import { publishQuiz } from './publishQuiz';
import { quizDesk } from './quizDesk';

jest.mock('./practiseQuizService', () => ({
  practiseQuizService: { createPractiseQuiz: jest.fn(), makeQuizActive: jest.fn() },
}));
const create = jest.mocked(practiseQuizService.createPractiseQuiz);
const activate = jest.mocked(practiseQuizService.makeQuizActive);

const silence = { code: 200, status: 'not_found' };
const broken = { code: 500, status: 'failure' };
const made = { code: 200, status: 'success', data: { _id: 'q' } };

const desk = quizDesk();
/**
 * The same title gives the same content, so the desk keeps its key between calls. The change
 * reaches the desk at once, which is why its storing need not be awaited.
 */
const publish = async (title = 'Fruit') => {
  void desk.changeQuiz({ title });
  return publishQuiz(desk);
};

beforeEach(async () => {
  await desk.clear();
  // Also drops one-time replies that an earlier test has left in the queue.
  create.mockReset();
  activate.mockReset();
});

test('a second try makes no second quiz, whatever got lost', async () => {
  create.mockResolvedValueOnce(broken).mockResolvedValueOnce(made);
  activate.mockResolvedValueOnce(broken).mockResolvedValueOnce(made);
  expect(await publish()).toEqual({ failed: broken });
  // Creating succeeds now and the opening fails, so the third try finds the `mcqId` and only
  // opens.
  expect(await publish()).toEqual({ failed: broken });
  expect(await publish()).toEqual({ mcqId: 'q' });
  expect(create).toHaveBeenCalledTimes(2);
  expect(create.mock.calls[1][1]).toBe(create.mock.calls[0][1]);
});

test('after a refusal or a change it is another quiz, under a key of its own', async () => {
  create.mockResolvedValueOnce(silence).mockResolvedValue(made);
  activate.mockResolvedValue(broken);
  await publish();
  await publish();
  await publish('More fruit');
  // The refusal drops the first key, and the new title makes the second one useless: three calls,
  // three keys.
  expect(new Set(create.mock.calls.map(([, key]) => key)).size).toBe(3);
});
