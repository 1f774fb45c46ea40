/*
 * Tests the HTTP layer with a mocked fetch, from the reading of a single reply up to timing:
 * second tries, time-outs and what happens when the phone wakes. The mock stands in for the
 * service, and fake timers drive the waits. The tested module remembers between calls since when
 * the service has been down, and nothing here resets that between tests, so a test that depends on
 * it first brings about an answer.
 */
import { connection } from '@/platform/connection';
import { createReturns } from '@/platform/createReturns';
import { appState } from './appState';
import { statusString } from '@/core/config/statusString';
import {
  doGet,
  doGetOnce,
  doPost,
  doPut,
  getAuthHeader,
  hasAnswered,
  isNoAnswer,
  isUserLoggedIn,
  withQuery,
  yesUnless,
  yesWithData,
} from './http';

const service = jest.fn();
const user = { userId: 'u1', token: 't1', name: 'Asha' };

// The mock loses its replies before each test, so each test must set its own. The player starts as
// a visitor without token or name.
beforeEach(() => {
  service.mockReset();
  global.fetch = service;
  appState.set({ userInfo: {}, deviceId: 'd1', language: 'hi' });
});

// A body that can be read counts up to status 503; only statuses above that are thrown away
// unread. The 404 also shows that a real "not_found" differs from silence, though both carry the
// same status word.
test.each([
  [200, { code: 200, status: 'success', data: 0 }],
  [404, { code: 404, status: 'not_found' }],
  [503, { code: 503, status: 'failure' }],
])('a reply with status %s is an answer', async (status, body) => {
  service.mockResolvedValue(new Response(JSON.stringify(body), { status }));
  const reply = await doGet('https://quiz/a');
  expect(reply).toEqual(body);
  expect(isNoAnswer(reply)).toBe(false);
});

// Each row fails at another point: 504 is refused before its body is read, an empty body without a
// length of 0 counts as broken off, and a page is not JSON. Plain words pass only with a
// successful status, so those with 503 fail as well.
test.each([
  ['a gateway that gave up', () => new Response('{"status":"success"}', { status: 504 })],
  ['an empty body', () => new Response('')],
  [
    'a page instead of a record',
    () => new Response('<html>', { headers: { 'content-type': 'text/html' } }),
  ],
  ['a gateway that fails in plain words', () => new Response('no upstream', { status: 503 })],
  ['no connection', () => Promise.reject(new TypeError('Network request failed'))],
])('%s is no answer, and nothing rejects', async (_, reply) => {
  service.mockImplementation(async () => reply());
  const answer = await doPost('https://quiz/a', {});
  expect(answer).toEqual({ code: 200, status: 'not_found' });
  // Silence is known by the identity of one frozen object, not by its content, so a copy of it
  // would not pass here.
  expect(isNoAnswer(answer)).toBe(true);
});

const { insufficient_balance } = statusString;

// After the name and the reply, the columns hold the status that yesUnless gives, the one that
// yesWithData gives, and whether hasAnswered holds. For example, code 1001 lies outside 100 to
// 599, so the HTTP status 200 is taken instead, and "updated" becomes a yes only for yesUnless,
// since no data came.
test.each([
  ['204', () => new Response(null, { status: 204 }), 'success', '', true],
  [
    'a length of 0',
    () => new Response('', { headers: { 'content-length': '0' } }),
    'success',
    '',
    true,
  ],
  ['a word of its own', () => new Response('{"status":"updated"}'), 'success', 'updated', true],
  ['an empty record', () => new Response('{}'), 'success', '', true],
  ['a text', () => new Response('"OK"'), 'success', '', true],
  ['what its web server writes by itself', () => new Response('OK'), 'success', '', true],
  [
    'a number of its own',
    () => new Response('{"code":1001,"status":"updated"}'),
    'success',
    'updated',
    true,
  ],
  ['a reply that broke off', () => new Response(''), 'not_found', 'not_found', false],
  [
    'the refusal that the call names',
    () => new Response('{"status":"insufficient_balance"}'),
    'insufficient_balance',
    'insufficient_balance',
    true,
  ],
  [
    'a failure',
    () => new Response('{"status":"failure"}', { status: 500 }),
    'failure',
    'failure',
    false,
  ],
  ['a stumble', () => new Response('{"status":"failure"}'), 'failure', 'failure', false],
  [
    'a refusal that says what it is',
    () => new Response('{"status":"failure","message":"The test has closed"}'),
    'failure',
    'failure',
    true,
  ],
])(
  '%s means to a call of which little is promised',
  async (_, reply, anyAnswer, data, isAnswer) => {
    service.mockImplementation(async () => reply());
    // One request serves all three checks; the converters return copies and leave the reply itself
    // as it was.
    const asked = doPut('https://quiz/a', {});
    expect((await asked.then(yesUnless(insufficient_balance))).status).toBe(anyAnswer);
    expect((await asked.then(yesWithData)).status).toBe(data);
    expect(hasAnswered(await asked)).toBe(isAnswer);
  },
);

// Only an undefined `data` counts as absent, so an empty list is enough for a yes.
test('what was asked for is there, under whatever status', async () => {
  service.mockResolvedValue(new Response('{"status":"fetched","data":[]}'));
  expect(await doGet('https://quiz/a').then(yesWithData)).toMatchObject({
    status: 'success',
    data: [],
  });
});

// The empty record is dropped while the reply is read, so yesWithData finds no data and leaves the
// refusal as it is.
test('an empty record beside a refusal says no yes', async () => {
  service.mockResolvedValue(new Response('{"status":"invalid_request","data":{}}'));
  const reply = await doPut('https://quiz/a', {}).then(yesWithData);
  expect(reply).toEqual({ code: 200, status: 'invalid_request' });
});

// Code 5001 is outside the HTTP range, so 500 stands, and a bare "failure" settles nothing. The
// gateway rows have no status word, which with a code of 400 or more is no answer. "not_a_member"
// names a reason, and 403 is not among the codes that mean trouble.
test.each([
  [500, '{"code":5001,"status":"failure"}', false],
  [500, '{"message":"upstream"}', false],
  [408, '{"message":"Request Timeout"}', false],
  [404, '{"message":"no Route matched with those values"}', false],
  [403, '{"message":"Forbidden"}', false],
  [403, '{"status":"not_a_member"}', true],
])('a refusal says what it is, a gateway does not: %d %s', async (status, body, isAnswer) => {
  // A body can be read only once, so each call gets a new Response; a read may be sent twice.
  service.mockImplementation(async () => new Response(body, { status }));
  expect(hasAnswered(await doGet('https://quiz/a'))).toBe(isAnswer);
});

const failure = () => new Response('{"status":"failure"}', { status: 500 });
const noLine = () => Promise.reject(new TypeError('Network request failed'));

// The last two columns are the delay of each reply in milliseconds and the number of requests
// expected. The limit for a second try is 6,000 ms, but it applies only to silence: a failure that
// arrives after 7,000 ms is still followed by another request, a broken line is not.
test.each<[string, (url: string) => Promise<object>, () => unknown, number, number]>([
  ['a read that fails is sent once more', doGet, failure, 0, 2],
  ['also on a slow line', doGet, failure, 7_000, 2],
  ['and when the line broke', doGet, noLine, 0, 2],
  ['but not after a long silence', doGet, noLine, 7_000, 1],
  ['a write may have been done', (url) => doPost(url, {}), failure, 0, 1],
  ['who must see the failure at once does', (url) => doGetOnce(url, {}), failure, 0, 1],
])('%s', async (_, call, reply, ms, times) => {
  jest.useFakeTimers();
  const network = jest.spyOn(connection, 'isOffline').mockReturnValue(false);
  const answer = () => new Promise((resolve) => setTimeout(() => resolve(reply()), ms));
  service.mockImplementation(answer);
  const asked = call('https://quiz/a');
  // Room for two replies and the pause of 400 ms between them: with 7,000 ms, 14,400 of the 15,000
  // are used.
  await jest.advanceTimersByTimeAsync(2 * ms + 1_000);
  expect(hasAnswered((await asked) as never)).toBe(false);
  expect(service).toHaveBeenCalledTimes(times);
  // Without a network the second try is left out, so every row now comes to one request.
  network.mockReturnValue(true);
  service.mockClear();
  const askedWithoutNetwork = call('https://quiz/a');
  await jest.advanceTimersByTimeAsync(2 * ms + 1_000);
  await askedWithoutNetwork;
  expect(service).toHaveBeenCalledTimes(1);
  network.mockRestore();
  jest.useRealTimers();
});

test('a service that has been away for a while is asked once each time, until it answers', async () => {
  jest.useFakeTimers();
  const network = jest.spyOn(connection, 'isOffline').mockReturnValue(false);
  // Makes one read and tells how many requests it took; 1,000 ms cover the pause before a second
  // try.
  const count = async () => {
    service.mockClear();
    const asked = doGet('https://quiz/a');
    await jest.advanceTimersByTimeAsync(1_000);
    await asked;
    return service.mock.calls.length;
  };
  // An answer first clears the down time that failures in earlier tests may have left behind.
  service.mockImplementation(async () => new Response('{"status":"success"}'));
  await count();
  service.mockImplementation(async () => failure());
  expect([await count(), await count()]).toEqual([2, 2]);
  // The first failure is now more than 30,000 ms old, so the service counts as down and the second
  // try is dropped.
  await jest.advanceTimersByTimeAsync(40_000);
  expect(await count()).toBe(1);
  // A single answer ends the down time, and the next failure is tried twice again.
  service.mockImplementation(async () => new Response('{"status":"success"}'));
  await count();
  service.mockImplementation(async () => failure());
  expect(await count()).toBe(2);
  network.mockRestore();
  jest.useRealTimers();
});

test('a silent service is given up after a while, an upload later', async () => {
  jest.useFakeTimers();
  // Never answers, and rejects only on abort, as fetch does, so the time-outs alone decide when
  // the calls end.
  service.mockImplementation(
    (_, { signal }) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(signal))),
  );
  const settled: string[] = [];
  void doGet('https://quiz/a').then(() => settled.push('call'));
  void doPost('https://quiz/b', new FormData()).then(() => settled.push('upload'));
  await jest.advanceTimersByTimeAsync(20_000);
  // The read ends at 20,000 ms without a second try, because its silence lasted longer than 6,000
  // ms. The form has 120,000 ms, which the next step completes.
  expect(settled).toEqual(['call']);
  await jest.advanceTimersByTimeAsync(100_000);
  expect(settled).toEqual(['call', 'upload']);
  jest.useRealTimers();
});

test('on waking, a read that was under way is sent again at once, and a write soon has an answer or none', async () => {
  jest.useFakeTimers();
  const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
  jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  const asked: string[] = [];
  // Resolvers in the order of the requests: 0 is the read, 1 to 3 are the writes, and 4 is the
  // read sent again. Changing the order of the calls below changes these numbers.
  const answers: ((reply: Response) => void)[] = [];
  const answer = (at: number) => answers[at](new Response('{"status":"success"}'));
  service.mockImplementation((url: string, { signal }: RequestInit) => {
    asked.push(url);
    return new Promise((resolve, reject) => {
      answers.push(resolve);
      signal?.addEventListener('abort', reject);
    });
  });
  const read = doGet('read');
  const write = doPost('write', {});
  const heard = doPost('heard', {});
  const payment = doPost('payment', {}, { 'Idempotency-Key': 'k' });
  const ended = jest.fn();
  void write.then(() => ended('write'));
  void payment.then(() => ended('payment'));
  // The phone's clock goes on, its timers stand.
  const sleep = async (ms: number, absence: 'short' | 'long') => {
    jest.setSystemTime(Date.now() + ms);
    [...listeners].forEach((listener) => listener(absence));
    // Advancing by nothing lets pending promises run, so that a request sent again on waking is
    // already recorded.
    await jest.advanceTimersByTimeAsync(0);
  };
  await sleep(4_000, 'short');
  // At an age of 4,000 ms the read is past the 2,000 allowed on return, so it is aborted and sent
  // anew. The writes are within their 20,000 ms and the absence was short, so they go on waiting.
  expect(asked).toEqual(['read', 'write', 'heard', 'payment', 'read']);
  answer(4);
  expect((await read).status).toBe('success');
  await jest.advanceTimersByTimeAsync(2_000);
  expect(ended).not.toHaveBeenCalled();

  // It can be repeated: whoever pays does not wait for a dead line.
  await sleep(6_000, 'long');
  // At 12,000 ms the payment is still within its patience, but a long absence together with its
  // key cuts the wait to 2,000 ms. The writes without a key keep their time.
  await jest.advanceTimersByTimeAsync(2_000);
  expect(ended.mock.calls).toEqual([['payment']]);
  expect(isNoAnswer(await payment)).toBe(true);

  // This answer came while the phone slept.
  await sleep(3_600_000, 'long');
  // After an hour the writes are overdue, yet they are not aborted at once: each has 2,000 ms
  // more, in which this answer is heard. The other write gets none and ends as silence.
  answer(2);
  expect((await heard).status).toBe('success');
  await jest.advanceTimersByTimeAsync(2_000);
  expect(isNoAnswer(await write)).toBe(true);
  // Still the four calls and the one repeated read: no write was ever sent twice.
  expect(asked).toHaveLength(5);
  jest.useRealTimers();
});

test('a read that goes out on waking, over a connection that has died, is soon sent once more', async () => {
  jest.useFakeTimers();
  let wake = () => {};
  // Uses the real bookkeeping of returns and keeps its networkIsBack callback, so that the test
  // decides when the network comes back.
  const returns = createReturns(({ networkIsBack }) => void (wake = networkIsBack));
  jest.spyOn(connection, 'onReturn').mockImplementation(returns.onReturn);
  jest.spyOn(connection, 'isJustBack').mockImplementation(returns.isJustBack);
  service.mockImplementation(
    (_url: string, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => signal?.addEventListener('abort', reject)),
  );
  const asked = () => service.mock.calls.map(([url]) => url);
  const reads: Promise<unknown>[] = [];
  // Sent from within the listener, both requests start at the very moment of return, which makes
  // the read doubtful from its start. The write is not, since it may have been carried out.
  returns.onReturn(() => reads.push(doGet('read'), doPost('write', {})));
  wake();
  await jest.advanceTimersByTimeAsync(1_900);
  expect(asked()).toEqual(['read', 'write']);
  await jest.advanceTimersByTimeAsync(200);
  expect(asked()).toEqual(['read', 'write', 'read']);
  // A line that is slow has all the time that it needs.
  await jest.advanceTimersByTimeAsync(19_000);
  // The second read left at 2,000 ms with the full 20,000, so at 21,100 it is still under way. It
  // ends at 22,000, and after so long a silence nothing more is sent.
  expect(asked()).toHaveLength(3);
  await jest.advanceTimersByTimeAsync(1_000);
  await Promise.all(reads);
  jest.useRealTimers();
});

test('headers name the device always, and the player only when the record is whole', async () => {
  service.mockImplementation(async () => new Response('{}'));
  await doGet('https://quiz/a');
  const visitor = service.mock.lastCall[1].headers;
  expect(visitor).toMatchObject({ 'X-Device-Id': 'd1', language: 'hi' });
  expect(visitor.source).toMatch(/^vornelle_(android|ios)$/);
  expect(visitor).not.toHaveProperty('X-Access-Token');

  appState.set({ userInfo: user });
  expect(getAuthHeader()).toMatchObject({
    headers: { 'X-Access-Token': 't1', 'X-Caller-Id': 'u1' },
    userId: 'u1',
    name: 'Asha',
  });
  // Being logged in takes only a token, but the credentials go out only when there is a name, too.
  appState.set({ userInfo: { ...user, name: '' } });
  expect(isUserLoggedIn()).toBe(true);
  expect(getAuthHeader().headers).not.toHaveProperty('X-Access-Token');
});

test('a form brings its own content type', async () => {
  service.mockImplementation(async () => new Response('{}'));
  await doPost('https://quiz/a', new FormData(), getAuthHeader({ isFormData: true }).headers);
  // The form option sets an empty content type, and empty headers are removed before sending. That
  // leaves fetch to write the type with the boundary of the form.
  expect(service.mock.lastCall[1].headers).not.toHaveProperty('Content-Type');
  expect(service.mock.lastCall[1].body).toBeInstanceOf(FormData);
});

test('a query keeps its members apart, whatever they hold', () => {
  // Only null and undefined are left out, so page 0 stays. An address that already has a query is
  // continued with "&".
  const query = { page: 0, text: 'a&b=c d', absent: undefined, none: null };
  expect(withQuery('https://quiz/a', query)).toBe('https://quiz/a?page=0&text=a%26b%3Dc%20d');
  expect(withQuery('https://quiz/a?f=1', { f: true })).toBe('https://quiz/a?f=1&f=true');
  expect(withQuery('https://quiz/a', {})).toBe('https://quiz/a');
});
