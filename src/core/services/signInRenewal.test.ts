import { appState } from './appState';
import { doGet, doPost, getAuthHeader, hasAnswered, hasLapsed, type Headers } from './http';
import { signInRenewal } from './signInRenewal';

const asha = { userId: 'u1', token: 'old', name: 'Asha' };
const renew = jest.fn();
signInRenewal.use(renew);

/** Knows the new sign-in only, and keeps what it has carried out. */
const done: Headers[] = [];
const service = jest.fn(async (_url: string, { headers }: { headers: Headers }) => {
  const isKnown = headers['X-Access-Token'] === 'new';
  if (isKnown) done.push(headers);
  const reply = isKnown ? { code: 200, status: 'success' } : { code: 401, status: 'unauthorized' };
  return new Response(JSON.stringify(reply), { status: reply.code });
});

beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  // Long after the test before.
  jest.advanceTimersByTime(3_600_000);
  appState.set({ userInfo: asha });
  done.length = 0;
  renew.mockReset().mockImplementation(async () => {
    await jest.advanceTimersByTimeAsync(10);
    appState.set({ userInfo: { ...asha, token: 'new' } });
  });
  global.fetch = service.mockClear() as unknown as typeof fetch;
});
afterAll(() => jest.useRealTimers());

test('requests refused for an old sign-in are repeated as they were, after one new sign-in', async () => {
  const payment = { ...getAuthHeader().headers, 'Idempotency-Key': 'k1' };
  const replies = await Promise.all([doGet('a'), doGet('b'), doPost('c', {}, payment)]);
  expect(replies.map(({ status }) => status)).toEqual(['success', 'success', 'success']);
  expect(renew).toHaveBeenCalledTimes(1);
  expect(done.at(-1)).toMatchObject({ 'Idempotency-Key': 'k1', 'X-Caller-Id': 'u1' });
});

test.each([
  ['nobody knows yet whether it can be renewed', undefined],
  ['the player has been asked to log in', {}],
  // What one player has asked for is not asked for the next.
  ['somebody else is in by then', { userId: 'u2', token: 'new', name: 'Ravi' }],
])('nothing is repeated when %s', async (_, userInfo) => {
  renew.mockImplementation(async () => userInfo && appState.set({ userInfo }));
  const reply = await doGet('a');
  expect([hasLapsed(reply), hasAnswered(reply)]).toEqual([true, false]);
  expect(service).toHaveBeenCalledTimes(1);
});

test('a service that refuses the new sign-in too is not flooded with more', async () => {
  renew.mockImplementation(async () => {
    appState.set({ userInfo: { ...asha, token: `refused ${renew.mock.calls.length}` } });
  });
  for (const url of ['a', 'b', 'c']) expect(hasLapsed(await doGet(url))).toBe(true);
  expect(renew).toHaveBeenCalledTimes(1);
});

test('a visitor who is refused has an answer', async () => {
  appState.set({ userInfo: {} });
  expect(hasAnswered(await doGet('a'))).toBe(true);
  expect(renew).not.toHaveBeenCalled();
});
