/*
 * Publishes through the real service module with only `fetch` replaced, to show which answers to
 * the opening count as success.
 */
import { appState } from '@/core/services/appState';
import { publishQuiz } from './publishQuiz';
import { quizDesk } from './quizDesk';

/**
 * `reply` is a function because the body of a `Response` can be read only once.
 */
const answerOpening = (reply: () => Response) => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(async (url: string) =>
    url.endsWith('create') ? new Response('{"data":{"_id":"q"}}') : reply(),
  ) as never;
};

test.each([
  ['204', () => new Response(null, { status: 204 })],
  ['an empty record', () => new Response('{}')],
  ['a word of its own', () => new Response('{"status":"updated"}')],
])('a quiz is published when its opening is answered with %s', async (_, reply) => {
  answerOpening(reply);
  expect(await publishQuiz(quizDesk())).toEqual({ mcqId: 'q' });
});

test('a quiz that the service does not find is not published, and is made anew by the next try', async () => {
  // The refusal stands in the body alone; the HTTP status of this `Response` is 200.
  answerOpening(() => new Response('{"code":404,"status":"not_found"}'));
  expect(await publishQuiz(quizDesk())).toHaveProperty('failed');
  // With the `mcqId` gone, the next try has to create again.
  expect(quizDesk().get().publishing).toBeUndefined();
});
