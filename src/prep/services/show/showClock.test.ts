import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { createShowClock } from './showClock';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

let ahead = 5_000_000;
/** By then the phone has slept for so long. */
const tellServiceTime = (sleep: number) => {
  ahead += sleep;
  return serverClock.measure(async () => performance.now() + ahead);
};

test.each([
  ['back', -600_000],
  ['ahead', 600_000],
])('a phone whose clock is set %s counts on evenly, and a sleep counts', async (_, jump) => {
  const lifetime = createLifetime();
  const clock = createShowClock(lifetime, () => undefined);
  clock.go();
  jest.advanceTimersByTime(10_000);
  jest.setSystemTime(Date.now() + jump);
  jest.advanceTimersByTime(1_000);
  expect(clock.seconds.get()).toBe(11);
  await tellServiceTime(0);
  jest.advanceTimersByTime(1_000);
  expect(clock.seconds.get()).toBe(12);
  await tellServiceTime(30_000);
  jest.advanceTimersByTime(1_000);
  expect(clock.seconds.get()).toBe(43);
  lifetime.end();
});
