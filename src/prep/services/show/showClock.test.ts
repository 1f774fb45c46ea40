/*
 * Runs the question clock on fake timers and compares its seconds with the time that should have
 * counted. A changed phone clock must not matter, a sleep must count, and time under another
 * screen must not.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { createShowClock } from './showClock';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

let ahead = 5_000_000;
/** By then the phone has slept for so long. */
const tellServiceTime = (sleep: number) => {
  // Service time moves on by the sleep while performance.now() does not, as if the timers had
  // stood still.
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
  // Only the wall clock jumps, by ten minutes either way; the count stays at 10 + 1 = 11.
  jest.setSystemTime(Date.now() + jump);
  jest.advanceTimersByTime(1_000);
  expect(clock.seconds.get()).toBe(11);
  await tellServiceTime(0);
  jest.advanceTimersByTime(1_000);
  expect(clock.seconds.get()).toBe(12);
  await tellServiceTime(30_000);
  jest.advanceTimersByTime(1_000);
  // 12 before the sleep, 30 asleep and 1 after it make 43.
  expect(clock.seconds.get()).toBe(43);
  lifetime.end();
});

test('it stands while another screen lies over the question, also when it is started there', () => {
  const lifetime = createLifetime();
  const clock = createShowClock(lifetime, () => undefined);
  const pass = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1_000);
    return clock.seconds.get();
  };
  clock.go();
  expect(pass(10)).toBe(10);
  clock.follow(false);
  expect(pass(600)).toBe(10);
  // A lifeline has been paid meanwhile.
  clock.halt();
  // Under another screen go() only notes that the clock is wanted; follow(true) then starts it,
  // and 10 + 5 gives 15.
  clock.go();
  expect(pass(600)).toBe(10);
  clock.follow(true);
  expect(pass(5)).toBe(15);
  clock.halt();
  // A clock that was halted before it was covered is not held, so coming back does not start it.
  clock.follow(false);
  clock.follow(true);
  expect(pass(5)).toBe(15);
  lifetime.end();
});
