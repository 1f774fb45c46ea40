/*
 * Checks that the service's paths follow the login state, by reading the url of the last stubbed
 * fetch.
 */
import { appState } from '@/core/services/appState';
import { quizathonService } from './quizathonService';

const service = jest.fn(async (_url: string) => new Response('{"code":200,"status":"success"}'));
/**
 * Cuts a url down to version and path: everything up to and including `/v1/api/` becomes `v1 `.
 */
const asked = () =>
  decodeURI(service.mock.lastCall?.[0] ?? '').replace(/^.*?\/(v\d)\/api\//, '$1 ');

beforeEach(() => {
  global.fetch = service as unknown as typeof fetch;
});

test('visitors ask in another place than players', async () => {
  // Empty user info makes a visitor, for whom both beginnings, `pl` and `home/mcq`, are tried.
  appState.set({ userInfo: {} });
  await quizathonService.getQuizathons();
  expect(asked()).toMatch(/^v1 pl\/quizathon\/all\/get/);
  await quizathonService.getQuizathonDetail('e');
  expect(asked()).toMatch(/^v1 home\/mcq\/quizathon\/detail\/get/);
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  await quizathonService.getQuizathonQuizzes('e');
  expect(asked()).toBe('v1 user/mcq/prized/all/get?qtid=e&page=1&limit=100');
});
