/*
 * Drives followBalances with fake timers through the listener it hands to onReturn, and counts the
 * requests sent in each stretch of time.
 */
import { appState } from '@/core/services/appState';
import { mainSocketService } from '@/core/services/mainSocket';
import { answerCalls } from '@/identity/testing/answerCalls';
import { followBalances } from './followBalances';

const SECOND = 1_000;

test('players whom the service has cut off do not all ask in the same second, and who is back asks at once', async () => {
  jest.useFakeTimers();
  const onReturn = jest.spyOn(mainSocketService, 'onReturn');
  const yes = { status: 'success' };
  const calls = answerCalls({ get: yes, count: yes, total: yes });
  const countIn = async (seconds: number) => {
    calls.length = 0;
    await jest.advanceTimersByTimeAsync(seconds * SECOND);
    return calls.length;
  };
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  followBalances();
  const [[tell]] = onReturn.mock.calls;
  expect(await countIn(10)).toBeGreaterThan(0);

  const seconds = new Set<number>();
  for (let player = 0; player < 50; player += 1) {
    tell('line');
    // The wait is below 10 s and the refresh comes 100 ms after it, so 11 seconds hold the whole
    // answer to one return.
    for (let second = 0; second < 11; second += 1) if (await countIn(1)) seconds.add(second);
  }
  expect(seconds.size).toBeGreaterThan(6);

  tell('line');
  // This clears the wait begun by the line before, hence the silent 20 seconds.
  tell('player');
  expect(await countIn(1)).toBeGreaterThan(0);
  expect(await countIn(20)).toBe(0);
  jest.useRealTimers();
});
