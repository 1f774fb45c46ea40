import { inOrder } from './inOrder';
import { createServerClock } from './serverClock';

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));
afterEach(() => jest.useRealTimers());

/** A service whose clock is `ahead`; each question takes its way there and back. */
const service = (ahead: number, trips: [there: number, back: number][]) => async () => {
  const trip = trips.shift();
  if (!trip) return undefined;
  jest.setSystemTime(Date.now() + trip[0]);
  const time = Date.now() + ahead;
  jest.setSystemTime(Date.now() + trip[1]);
  return time;
};

const trips = (...ways: [number, number][]) => ways;

test('the shortest of several round trips sets the clock', async () => {
  const clock = createServerClock();
  const ask = service(5_000, trips([900, 100], [20, 20], [300, 10], [10, 200]));
  expect(await clock.measure(ask)).toBe(true);
  expect(clock.now() - Date.now()).toBe(5_000);
});

test('a worse measurement changes nothing, unless a clock was set in the meantime', async () => {
  const clock = createServerClock();
  await clock.measure(service(5_000, trips([20, 20])));
  await clock.measure(service(5_000, trips([800, 100])));
  expect(clock.now() - Date.now()).toBe(5_000);
  await clock.measure(service(-60_000, trips([200, 200])));
  expect(clock.now() - Date.now()).toBe(-60_000);
});

test('without an answer the earlier time stays, and two askers share one measurement', async () => {
  const clock = createServerClock();
  const ask = jest.fn(async () => undefined);
  expect(await Promise.all([clock.measure(ask), clock.measure(ask)])).toEqual([false, false]);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(clock.now()).toBe(Date.now());
});

test('work in order never overlaps, and a failure does not stop the queue', async () => {
  const queue = inOrder();
  let stored = 0;
  const add = () =>
    queue(async () => {
      const read = stored;
      await Promise.resolve();
      stored = read + 1;
    });
  const broken = queue(() => Promise.reject(new Error('broken')));
  await Promise.all([add(), expect(broken).rejects.toThrow('broken'), add(), add()]);
  expect(stored).toBe(3);
});
