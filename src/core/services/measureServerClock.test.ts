/*
 * Measures the service's clock against a fake `fetch` that fails until `answer` is called. Fake
 * timers let minutes of retries pass at once, and the number of calls shows how densely the
 * service is asked. The clock and the lasting question are module state, so the second test starts
 * from what the first has left.
 */
import { serverClock } from '@/core/kit/serverClock';
import { createTimeQuestion, measureServerClock } from './measureServerClock';

const MINUTE = 60_000;

const down = { status: 503, text: async () => '{"status":"failure"}' };
const ask = jest.fn(async () => down);

/** The service is back. Its clock is five minutes behind the phone's. */
function answer() {
  const currentDate = new Date(Date.now() - 5 * MINUTE).toISOString();
  const text = JSON.stringify({ status: 'success', data: { currentDate } });
  ask.mockResolvedValue({ status: 200, text: async () => text });
}

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = ask.mockReset().mockResolvedValue(down) as never;
});
afterEach(() => jest.useRealTimers());

test('the time is asked for until the service has told it, and whoever draws by it hears', async () => {
  const hear = jest.fn();
  serverClock.subscribe(hear);
  const measured = measureServerClock();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  // Tells of the first measurement only; the lasting question goes on behind it.
  expect(await measured).toBe(false);
  // Fewer than 50 calls in 600 seconds means pauses of 12 seconds or more on average.
  expect(ask.mock.calls.length).toBeLessThan(50);
  expect([serverClock.isMeasured(), hear.mock.calls.length]).toEqual([false, 0]);

  answer();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect([serverClock.isMeasured(), hear.mock.calls.length]).toEqual([true, 1]);
  ask.mockClear();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  expect(ask).not.toHaveBeenCalled();
});

test('whoever newly waits for the time asks at once, and soon again, until they have left', async () => {
  // The phone has slept, and the service is down.
  jest.setSystemTime(Date.now() + 60 * MINUTE);
  void measureServerClock();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  let isHere = true;
  const askForTime = createTimeQuestion(() => isHere);
  void askForTime();
  // Gets the promise of the question already running and starts no second series.
  void askForTime();
  ask.mockClear();
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  // More than 30 calls in 300 seconds, so less than 10 seconds apart; the lasting question alone
  // stays below 8, as seen after leaving.
  expect(ask.mock.calls.length).toBeGreaterThan(30);
  isHere = false;
  ask.mockClear();
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  expect(ask.mock.calls.length).toBeLessThan(8);
  answer();
  const known = jest.fn();
  void createTimeQuestion(() => true)().then(known);
  // So short a time is enough because a new question asks at once instead of sitting out a pause.
  await jest.advanceTimersByTimeAsync(100);
  expect(known).toHaveBeenCalled();
});
