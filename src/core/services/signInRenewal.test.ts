/*
 * Checks what follows when the service refuses a sign-in, for requests through doGet and doPost
 * and for sockets under signInRenewal.watch. The mock renew stands in for the real way to sign in,
 * and its result, its delay and the user it leaves in appState decide each case. Time matters
 * throughout, because a refusal is judged by whether it was sent before or after the last renewal
 * and by how long ago that was. Fake timers therefore drive the waits.
 */
import type { Socket } from 'socket.io-client';
import { appState } from './appState';
import { doGet, doPost, getAuthHeader, hasAnswered, hasLapsed, type Headers } from './http';
import { signInRenewal } from './signInRenewal';

const asha = { userId: 'u1', token: 'old', name: 'Asha' };
const renew = jest.fn();
// Registered once for the whole run; the tests change only what this mock does.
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
// The time of the last renewal lives in the signInRenewal module and outlasts a test. Unless the
// clock moves past YOUNG, 30_000 ms, the next refusal would be put down to something other than
// the sign-in.
beforeEach(() => {
  // Long after the test before.
  jest.advanceTimersByTime(3_600_000);
  appState.set({ userInfo: asha });
  done.length = 0;
  // The 10 ms keep the renewal open while other refusals arrive, so that they have to share it.
  renew.mockReset().mockImplementation(async () => {
    await jest.advanceTimersByTimeAsync(10);
    appState.set({ userInfo: { ...asha, token: 'new' } });
    return true;
  });
  global.fetch = service.mockClear() as unknown as typeof fetch;
});
afterAll(() => jest.useRealTimers());

test('requests refused for an old sign-in are repeated as they were, after one new sign-in', async () => {
  // Taken while the token is still 'old': the repeat must swap the token but keep the key, by
  // which a service can tell a repeated payment from a second one.
  const payment = { ...getAuthHeader().headers, 'Idempotency-Key': 'k1' };
  const replies = await Promise.all([doGet('a'), doGet('b'), doPost('c', {}, payment)]);
  expect(replies.map(({ status }) => status)).toEqual(['success', 'success', 'success']);
  expect(renew).toHaveBeenCalledTimes(1);
  const paid = { 'Idempotency-Key': 'k1', 'X-Caller-Id': 'u1' };
  expect(done).toContainEqual(expect.objectContaining(paid));
});

// In each row replace finds nothing to go on with: the token is unchanged and not renewed, or the
// userId is no longer u1. A new token alone is not enough, as the last row shows.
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

// The service accepts only 'new', so both tokens are refused even right after the renewal. The
// clock does not move between the three requests, so the later ones still fall under the same
// young sign-in.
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

test('a refusal that comes late, of what was sent before the new sign-in, says nothing about the matter', async () => {
  const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  let sessions = 0;
  renew.mockImplementation(async () => {
    await wait(10);
    sessions += 1;
    return true;
  });
  global.fetch = jest.fn(async (url: string) => {
    // Read before the wait: the answer depends on when the request was sent, not on when it
    // arrives. 'late' is sent at 0, the renewal ends at 10 ms and the refusal comes at 5,000 ms,
    // so it is repeated.
    const isKnown = sessions > 0;
    if (url === 'late') await wait(5_000);
    return new Response(isKnown ? '{"status":"success"}' : '{"code":401,"status":"unauthorized"}');
  }) as never;
  const asked = Promise.all([doGet('late'), doGet('a')]);
  // Both rounds of 'late' take 5,000 ms each, so 11,000 ms cover them.
  await jest.advanceTimersByTimeAsync(11_000);
  const replies = await asked;
  expect(replies.map(({ status }) => status)).toEqual(['success', 'success']);
  expect(sessions).toBe(1);
});

describe('a connection that is refused', () => {
  function open(isWanted: boolean) {
    // Not active means that the client has given up and will not reconnect by itself; otherwise
    // watch would leave the error alone.
    const socket = { on: jest.fn(), active: false, connect: jest.fn() };
    signInRenewal.watch(socket as unknown as Socket, asha, () => isWanted);
    const tell = (event: string) => socket.on.mock.calls.find(([name]) => name === event)[1]();
    return { socket, tell };
  }

  test('again and again asks for one new sign-in', async () => {
    renew.mockImplementation(async () => true);
    const { tell } = open(true);
    tell('connect_error');
    for (let times = 0; times < 5; times += 1) {
      // Each step is longer than YOUNG, so it is isAsked that holds the count at one, until a
      // successful connect clears it.
      await jest.advanceTimersByTimeAsync(60_000);
      tell('connect_error');
    }
    expect(renew).toHaveBeenCalledTimes(1);
    tell('connect');
    tell('connect_error');
    expect(renew).toHaveBeenCalledTimes(2);
  });

  test('by a service that does not say who can sign in has nobody sign in again and again', async () => {
    renew.mockImplementation(async () => false);
    const { tell } = open(true);
    tell('connect_error');
    const counts: number[] = [];
    // The counts are taken 9, 60 and 600 seconds after the refusal. The first falls before
    // FIRST_PAUSE, 10 seconds, is over.
    for (const seconds of [9, 51, 540]) {
      await jest.advanceTimersByTimeAsync(seconds * 1_000);
      counts.push(renew.mock.calls.length);
    }
    expect(counts).toEqual([1, 7, 29]);
    // A renewal that succeeds ends the loop in watch, which would otherwise go on into the next
    // tests.
    renew.mockImplementation(async () => true);
    await jest.advanceTimersByTimeAsync(60_000);
  });

  test.each([
    ['goes on when the service gives the same token again', 'old', true, 1],
    ['makes way for another with a new token', 'new', true, 0],
    ['stays closed when the player has left it', 'old', false, 0],
  ])('%s', async (_, token, isWanted, times) => {
    renew.mockImplementation(async () => {
      appState.set({ userInfo: { ...asha, token } });
      return true;
    });
    const { socket, tell } = open(isWanted);
    tell('connect_error');
    await jest.advanceTimersByTimeAsync(0);
    expect(socket.connect).toHaveBeenCalledTimes(times);
  });

  test('only after a request has led to a new sign-in goes on, and asks for no other', async () => {
    renew.mockImplementation(async () => {
      // The delay puts the renewal after the moment the socket was opened. Without it the refusal
      // would count as 'valid' and the connection would not go on.
      await jest.advanceTimersByTimeAsync(10);
      return true;
    });
    const { socket, tell } = open(true);
    await doGet('a');
    tell('connect_error');
    await jest.advanceTimersByTimeAsync(0);
    expect(socket.connect).toHaveBeenCalledTimes(1);
    expect(renew).toHaveBeenCalledTimes(1);
  });
});

test('a visitor who is refused has an answer', async () => {
  appState.set({ userInfo: {} });
  expect(hasAnswered(await doGet('a'))).toBe(true);
  expect(renew).not.toHaveBeenCalled();
});
