/*
 * Drives the server clock through good, slow, lost and outdated answers, and through sleep, and
 * checks the time it then tells. Two fake clocks matter: advancing the timers moves both
 * `Date.now()` and `performance.now()`, while `jest.setSystemTime` moves only the first. A jump of
 * the first alone is how a test plays both a sleeping phone and a clock set by hand. Each test
 * builds its own clock, so no measurement leaks into the next. The queue from `inOrder` is tested
 * here too.
 */
import { inOrder } from './inOrder';
import { createServerClock } from './serverClock';

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));
afterEach(() => jest.useRealTimers());

const AHEAD = 5_000_000;

/** A service whose clock is `ahead` of the time since the start; a question takes its way there and back. */
const service = (ahead: number, trips: [there: number, back: number][]) => async () => {
  // Each question uses up one trip; when none is left, the service stays silent, which also ends a
  // measurement that has had an answer.
  const trip = trips.shift();
  if (!trip) return undefined;
  jest.advanceTimersByTime(trip[0]);
  // Read between the two ways, so the clock's guess is off by half their difference: 900 there and
  // 100 back gives 400 ms too much, 20 and 20 gives none.
  const time = performance.now() + ahead;
  jest.advanceTimersByTime(trip[1]);
  return time;
};

const trips = (...ways: [number, number][]) => ways;
/**
 * Stays constant while the clock runs evenly, so tests can compare it however much time has
 * passed.
 */
const getOffset = ({ now }: { now: () => number }) => now() - Math.round(performance.now());

test('the shortest of several round trips sets the clock', async () => {
  const clock = createServerClock();
  expect(clock.now()).toBe(Date.now());
  const ask = service(AHEAD, trips([900, 100], [20, 20], [300, 10], [10, 200]));
  expect(await clock.measure(ask)).toBe(true);
  expect(getOffset(clock)).toBe(AHEAD);
});

test('a worse measurement changes nothing, unless both cannot be true', async () => {
  const clock = createServerClock();
  await clock.measure(service(AHEAD, trips([20, 20])));
  // This sample is 350 ms off, within the 470 ms that trips of 900 and 40 ms allow together, so
  // the better one stays.
  await clock.measure(service(AHEAD, trips([800, 100])));
  expect(getOffset(clock)).toBe(AHEAD);
  // A gap of 60,000 ms is far beyond the 220 ms allowed here, so the longer trip wins.
  await clock.measure(service(AHEAD - 60_000, trips([200, 200])));
  expect(getOffset(clock)).toBe(AHEAD - 60_000);
});

test('a phone clock that is set while the time runs changes nothing', async () => {
  const clock = createServerClock();
  await clock.measure(service(AHEAD, trips([20, 20])));
  jest.setSystemTime(Date.now() + 120_000);
  expect(getOffset(clock)).toBe(AHEAD);
  jest.setSystemTime(Date.now() - 500_000);
  expect(getOffset(clock)).toBe(AHEAD);
});

test('after a sleep without a connection the phone clock says how long it was', async () => {
  const clock = createServerClock();
  await clock.measure(service(AHEAD, trips([20, 20])));
  jest.setSystemTime(Date.now() + 3_600_000);
  expect(await clock.measure(async () => undefined)).toBe(false);
  expect(getOffset(clock)).toBe(AHEAD + 3_600_000);
  // The first failure has already moved the reference for jumps, so a second one must not add the
  // hour again.
  await clock.measure(async () => undefined);
  expect(getOffset(clock)).toBe(AHEAD + 3_600_000);
  // Or somebody has set that clock: only the service knows.
  expect(clock.isMeasured()).toBe(false);
  // The longer trip does not replace the first sample, but any answer withdraws the guessed hour.
  await clock.measure(service(AHEAD, trips([40, 40])));
  expect([getOffset(clock), clock.isMeasured()]).toEqual([AHEAD, true]);
});

test('a phone that has slept does not know the time before the service has told it again', async () => {
  const clock = createServerClock();
  await clock.measure(service(AHEAD, trips([20, 20])));
  expect(clock.isMeasured()).toBe(true);
  const sleep = () => jest.setSystemTime(Date.now() + 3_600_000);
  sleep();
  expect(clock.isMeasured()).toBe(false);
  await clock.measure(service(AHEAD + 3_600_000, trips([20, 20])));
  expect(clock.isMeasured()).toBe(true);
  // The answer was on its way when the phone fell asleep.
  const early = service(AHEAD + 3_600_000, trips([20, 20]));
  await clock.measure(async () => {
    const time = await early();
    // The phone's clock jumps after the time was read but before the answer is taken, so the
    // sample is dropped.
    if (time) sleep();
    return time;
  });
  expect(clock.isMeasured()).toBe(false);
});

test('what takes time is counted evenly, whatever becomes known of the time of day', async () => {
  const clock = createServerClock();
  const start = clock.elapsed();
  const getSeconds = () => Math.round((clock.elapsed() - start) / 1000);
  jest.advanceTimersByTime(10_000);
  // The service's time comes, then the phone's clock is set back, then ahead without a line.
  await clock.measure(service(AHEAD, trips([20, 20])));
  jest.setSystemTime(Date.now() - 600_000);
  expect(getSeconds()).toBe(10);
  jest.setSystemTime(Date.now() + 900_000);
  // Silence shifts the time of day by the guessed sleep, but `elapsed` leaves guesses out.
  await clock.measure(async () => undefined);
  expect(getSeconds()).toBe(10);
  // The phone has slept, which the service can tell.
  await clock.measure(service(AHEAD + 60_000, trips([20, 20])));
  expect(getSeconds()).toBe(70);
});

test('whoever draws by the clock hears that it was wrong, but not of small corrections', async () => {
  const clock = createServerClock();
  const draw = jest.fn();
  const stop = clock.subscribe(draw);
  await clock.measure(service(AHEAD, trips([20, 20])));
  expect(draw).toHaveBeenCalledTimes(1);
  // The shorter trip is adopted, yet a correction of 100 ms is under the 500 that listeners hear
  // of.
  await clock.measure(service(AHEAD + 100, trips([10, 10])));
  expect(draw).toHaveBeenCalledTimes(1);
  await clock.measure(service(AHEAD - 60_000, trips([10, 10])));
  expect(draw).toHaveBeenCalledTimes(2);
  stop();
});

test('two askers share one measurement', async () => {
  const clock = createServerClock();
  const ask = jest.fn(async () => undefined);
  expect(await Promise.all([clock.measure(ask), clock.measure(ask)])).toEqual([false, false]);
  // A question can get lost by itself: it is asked once more.
  expect(ask).toHaveBeenCalledTimes(2);
  expect(clock.now()).toBe(Date.now());
});

test('work in order never overlaps, and a failure does not stop the queue', async () => {
  const queue = inOrder();
  let stored = 0;
  const add = () =>
    queue(async () => {
      // The pause between reading and writing would lose an addition if two of these ran at once.
      const read = stored;
      await Promise.resolve();
      stored = read + 1;
    });
  const broken = queue(() => Promise.reject(new Error('broken')));
  await Promise.all([add(), expect(broken).rejects.toThrow('broken'), add(), add()]);
  expect(stored).toBe(3);
});

test('a clock that is set while it is being measured is measured once more', async () => {
  const clock = createServerClock();
  const late = service(AHEAD + 60_000, trips([20, 20]));
  const ways = trips([20, 20], [20, 20], [20, 20], [20, 20]);
  const early = service(AHEAD, ways);
  let again: Promise<boolean> | undefined;
  await clock.measure(async () => {
    // One trip is left at the fourth question, when three answers have come, so this call queues a
    // measurement of its own instead of joining.
    if (ways.length === 1) again = clock.measure(late);
    return early();
  });
  expect(getOffset(clock)).toBe(AHEAD);
  await again;
  expect(getOffset(clock)).toBe(AHEAD + 60_000);
});

test('a question that got lost while the phone slept keeps nobody from the time', async () => {
  const clock = createServerClock();
  await clock.measure(service(AHEAD, trips([20, 20])));
  const answer = service(AHEAD + 60_000, trips([20, 20], [20, 20]));
  // The first question never settles; the clock gives up on it after 2,500 ms and asks again, for
  // both callers.
  const ask = jest.fn(answer).mockReturnValueOnce(new Promise(() => {}));
  const measured = [clock.measure(ask), clock.measure(ask)];
  await jest.advanceTimersByTimeAsync(2_500);
  expect(await Promise.all(measured)).toEqual([true, true]);
  expect(getOffset(clock)).toBe(AHEAD + 60_000);
});

/** Answers after so many milliseconds, half of them there and half back. */
const slowly = (ahead: number, ms: number) => async () => {
  // These timers are fake too, so the test has to advance the time while the measurement is
  // pending.
  await new Promise((resolve) => setTimeout(resolve, ms / 2));
  const time = performance.now() + ahead;
  await new Promise((resolve) => setTimeout(resolve, ms / 2));
  return time;
};

test.each([3_000, 7_000])(
  'an answer that takes %s ms tells the time until there is a quicker one',
  async (ms) => {
    const clock = createServerClock();
    const measured = clock.measure(slowly(AHEAD, ms));
    await jest.advanceTimersByTimeAsync(ms);
    expect([getOffset(clock), clock.isMeasured()]).toEqual([AHEAD, true]);
    // Who waits for longer than that hears that the line is bad.
    expect(await measured).toBe(ms < 5_000);
    await clock.measure(service(AHEAD + 900, trips([20, 20])));
    expect(getOffset(clock)).toBe(AHEAD + 900);
  },
);

test('a slow answer corrects the phone clock only when that must be wrong', async () => {
  const own = Date.now() - performance.now();
  // Half of a 3,000 ms trip is 1,500: a difference of 1,400 leaves the phone's own clock in
  // charge, 1,600 overrules it.
  for (const [off, corrected] of [
    [1_400, 0],
    [1_600, 1_600],
  ]) {
    const clock = createServerClock();
    const measured = clock.measure(slowly(own + off, 3_000));
    await jest.advanceTimersByTimeAsync(3_000);
    expect(await measured).toBe(true);
    expect(getOffset(clock)).toBeCloseTo(own + corrected, 0);
  }
});

test('an exact clock outlasts a slow answer, also on a phone whose own clock is off', async () => {
  const own = Date.now() - performance.now();
  const clock = createServerClock();
  await clock.measure(service(own + 2_000, trips([20, 20])));
  // All of the trip is on the way back, so the sample is 1,500 ms too low, just within the 1,520
  // allowed.
  await clock.measure(service(own + 2_000, trips([0, 3_000])));
  expect(getOffset(clock)).toBeCloseTo(own + 2_000, 0);
});

test('an answer that was on its way while the phone slept is not the time', async () => {
  const clock = createServerClock();
  void clock.measure(slowly(AHEAD, 6_000));
  await jest.advanceTimersByTimeAsync(4_000);
  jest.setSystemTime(Date.now() + 3_600_000);
  // The questions sent at 0 and 2,500 ms are answered at 6,000 and 8,500, both across the jump, so
  // neither counts.
  await jest.advanceTimersByTimeAsync(5_000);
  expect(clock.isMeasured()).toBe(false);
});
