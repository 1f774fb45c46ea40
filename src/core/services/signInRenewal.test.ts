import type { Socket } from 'socket.io-client';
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
    return true;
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
  renew.mockImplementation(async () => {
    if (userInfo) appState.set({ userInfo });
    return false;
  });
  const reply = await doGet('a');
  expect([hasLapsed(reply), hasAnswered(reply)]).toEqual([true, false]);
  expect(service).toHaveBeenCalledTimes(1);
});

test.each([
  ['the token that it gave before', 'old'],
  ['a new one', 'newer'],
])('refused although the service has just given %s, it was for the matter', async (_, token) => {
  renew.mockImplementation(async () => {
    appState.set({ userInfo: { ...asha, token } });
    return true;
  });
  for (const url of ['a', 'b', 'c']) {
    const reply = await doGet(url);
    expect([hasLapsed(reply), hasAnswered(reply), reply.status]).toEqual([
      false,
      true,
      'unauthorized',
    ]);
  }
  // Nor is it flooded with passwords.
  expect(renew).toHaveBeenCalledTimes(1);
});

test('a connection that is refused again and again asks for one new sign-in', async () => {
  const socket = { on: jest.fn(), active: false };
  signInRenewal.watch(socket as unknown as Socket, asha);
  const tell = (event: string) => socket.on.mock.calls.find(([name]) => name === event)[1]();
  renew.mockImplementation(async () => true);
  for (let times = 0; times < 5; times += 1) {
    tell('connect_error');
    await jest.advanceTimersByTimeAsync(60_000);
  }
  expect(renew).toHaveBeenCalledTimes(1);
  tell('connect');
  tell('connect_error');
  expect(renew).toHaveBeenCalledTimes(2);
});

test('a visitor who is refused has an answer', async () => {
  appState.set({ userInfo: {} });
  expect(hasAnswered(await doGet('a'))).toBe(true);
  expect(renew).not.toHaveBeenCalled();
});
