import { serverClock } from '@/core/kit/serverClock';
import { measureServerClock } from './measureServerClock';

const MINUTE = 60_000;

test('the time is asked for until the service has told it, and whoever draws by it hears', async () => {
  jest.useFakeTimers();
  const ask = jest.fn(async () => ({ status: 503, text: async () => '{"status":"failure"}' }));
  globalThis.fetch = ask as unknown as typeof fetch;
  const hear = jest.fn();
  serverClock.subscribe(hear);
  const measured = measureServerClock();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  expect(await measured).toBe(false);
  expect(ask.mock.calls.length).toBeLessThan(50);
  expect([serverClock.isMeasured(), hear.mock.calls.length]).toEqual([false, 0]);

  const currentDate = new Date(Date.now() - 5 * MINUTE).toISOString();
  const answer = JSON.stringify({ status: 'success', data: { currentDate } });
  ask.mockResolvedValue({ status: 200, text: async () => answer });
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect([serverClock.isMeasured(), hear.mock.calls.length]).toEqual([true, 1]);
  ask.mockClear();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  expect(ask).not.toHaveBeenCalled();
  jest.useRealTimers();
});
