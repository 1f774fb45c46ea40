import { appState } from '@/core/services/appState';
import { blankDraft } from '../rules/quizDraft';
import { publishQuiz } from './publishQuiz';

test.each([
  ['204', () => new Response(null, { status: 204 })],
  ['an empty record', () => new Response('{}')],
  ['a word of its own', () => new Response('{"status":"updated"}')],
])('a quiz is published when its opening is answered with %s', async (_, reply) => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(async (url: string) =>
    url.endsWith('create') ? new Response('{"data":{"_id":"q"}}') : reply(),
  ) as never;
  expect(await publishQuiz(blankDraft, undefined, () => {})).toEqual({ mcqId: 'q' });
});
