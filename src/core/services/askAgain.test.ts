/*
 * Drives askAgain and forAWhile on fake timers, with a mocked request whose calls are counted. The
 * async form of advancing matters, since each try passes through promises between its timers.
 */
import { connection } from '@/platform/connection';
import { appState } from './appState';
import { askAgain, forAWhile } from './askAgain';

/**
 * A 500 counts as silence and keeps the asking going, while the 200 below counts as an answer and
 * ends it.
 */
const silence = { code: 500, status: 'failure' };
const yes = { code: 200, status: 'success' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a service that stays away is asked more and more rarely', async () => {
  const ask = jest.fn(async () => silence);
  const asking = askAgain(ask, { isWanted: () => true });
  const counts: number[] = [];
  // The first try goes out at once, inside askAgain, and the first mockClear wipes it. The counts
  // are thus for the stretches ending at 3, 60, 300 and 600 seconds: about one try a second at
  // first, one in some 43 seconds at the end.
  for (const seconds of [3, 57, 240, 300]) {
    ask.mockClear();
    await jest.advanceTimersByTimeAsync(seconds * 1_000);
    counts.push(ask.mock.calls.length);
  }
  expect(counts).toEqual([3, 13, 17, 7]);
  ask.mockResolvedValue(yes);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await asking).toBe(yes);
});

test('a phone that wakes up is connected a moment later, and is not made to wait for long', async () => {
  let comeBack = () => {};
  jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
    comeBack = () => listener('long');
    return () => undefined;
  });
  const ask = jest.fn(async () => silence);
  void askAgain(ask, { isWanted: () => true });
  // After 150 seconds the pauses have grown long, so three tries within 2.5 seconds of the return
  // show that they start short again.
  await jest.advanceTimersByTimeAsync(150_000);
  ask.mockClear();
  comeBack();
  await jest.advanceTimersByTimeAsync(2_500);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a pause ends as soon as the player asks for it', async () => {
  const ask = jest.fn(async () => silence);
  let askNow = () => {};
  void askAgain(ask, { isWanted: () => true, onPause: (end) => (askNow = end) });
  await jest.advanceTimersByTimeAsync(100);
  // By now the first try has failed and its pause has handed over askNow. Ending the pause needs
  // no time to pass, only the promises to run, hence the advance by 0.
  askNow();
  await jest.advanceTimersByTimeAsync(0);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('nothing is asked for somebody who has left, not even during the pause', async () => {
  let isHere = true;
  const ask = jest.fn(async () => silence);
  const asking = askAgain(ask, { isWanted: () => isHere });
  await jest.advanceTimersByTimeAsync(500);
  isHere = false;
  await jest.advanceTimersByTimeAsync(60_000);
  // The pause runs out, the loop finds nobody there, and the last reply is returned. Below, nobody
  // is there from the start, so nothing is sent and the result is undefined.
  expect(await asking).toBe(silence);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(await askAgain(ask, { isWanted: () => isHere })).toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('on a slow line the first answer counts, however late, also during a pause', async () => {
  const answerAfter = (ms: number, reply: typeof yes) =>
    new Promise<typeof yes>((resolve) => setTimeout(resolve, ms, reply));
  // The second request leaves after 2,000 ms of silence and could not answer before 6,500, so the
  // reply at 4,500 is the first one's.
  const ask = jest.fn(() => answerAfter(4_500, yes));
  const asking = askAgain(ask, { isWanted: () => true, patience: 2_000 });
  await jest.advanceTimersByTimeAsync(4_500);
  expect(await asking).toBe(yes);
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockClear().mockImplementationOnce(() => answerAfter(3_500, yes));
  // Later tries fail at once, so the first request's answer at 3,500 ms arrives while askAgain is
  // in a pause.
  ask.mockImplementation(() => answerAfter(0, silence));
  const failing = askAgain(ask, { isWanted: () => true, patience: 1_000 });
  await jest.advanceTimersByTimeAsync(3_500);
  expect(await failing).toBe(yes);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a while ends by itself, and with the player', async () => {
  const isWanted = forAWhile();
  jest.advanceTimersByTime(2_999);
  expect(isWanted()).toBe(true);
  appState.set({ userInfo: { userId: 'u2', token: 't', name: 'Ravi' } });
  expect(isWanted()).toBe(false);
  const isStillWanted = forAWhile();
  // The limit itself is outside: 2,999 ms still counts, 3,000 no longer does.
  jest.advanceTimersByTime(3_000);
  expect(isStillWanted()).toBe(false);
});
