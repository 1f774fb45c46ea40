/*
 * Plays through a gift that an earlier run of the app left open while the service is down. The
 * open payment is stored by hand, resumePayments takes it up, and the player then tries to give
 * the same again. As long as the service fails, no message may appear and the new attempt must end
 * as 'confirming'; only an answer may settle it.
 */
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { openPayments } from './payment/openPayments';
import { resumePayments } from './payment/resumePayments';
import { transferZelks } from './transferZelks';

test('a gift on which the app was closed is not called failed while nobody knows', async () => {
  let isUp = false;
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  const messages: string[] = [];
  // An empty string is recorded when the signal holds no message, which is why the checks below
  // filter with Boolean.
  snackbarMessage.subscribe(() => messages.push(snackbarMessage.get()?.message ?? ''));
  global.fetch = jest.fn(async (url: string) => {
    // What reply holds overrides the defaults, so { code: 500, status: 'failure' } turns the
    // answer into a failure.
    const answer = (reply: object) =>
      new Response(JSON.stringify({ code: 200, status: 'success', ...reply }));
    // The time is told even while the rest is down, so the failures concern the payment and not
    // the clock.
    if (url.includes('currentdate')) return answer({ data: { currentDate: new Date() } });
    return answer(isUp ? { data: [] } : { code: 500, status: 'failure' });
  }) as never;
  // Used for both the bought row and the proof, so that the two describe the same debit of 10.
  const row = { history: 'zelks', type: 'debit', flow: 'user_zelk_transfer', amount: 10 } as const;
  const earlier = {
    key: 'k',
    id: 'transfer-10-diya',
    title: '10 zelks',
    userId: 'u1',
    since: serverClock.now(),
  };
  // The run 'old' marks the payment as left by an earlier start of the app.
  await openPayments.begin({
    ...earlier,
    run: 'old',
    boughtRow: { ...row, receiver: { userId: 'diya', userName: 'Diya' } },
    state: 'paying',
    proof: { by: 'history', ...row, after: serverClock.now() },
  });
  void resumePayments();
  await jest.advanceTimersByTimeAsync(5_000);
  const steps: string[] = [];
  // Not awaited yet: it waits on timers that move only when the test advances them, so awaiting it
  // here would hang.
  const giving = transferZelks(
    10,
    { userId: 'diya', userName: 'Diya' },
    { onStep: (s) => void steps.push(s), hasLeft: () => false },
  );
  await jest.advanceTimersByTimeAsync(100_000);
  expect(await giving).toBe('confirming');
  expect(messages.filter(Boolean)).toEqual([]);
  // From now on the history answers, but with an empty list. The gift is not in it, so it can be
  // called failed, and the player must hear that exactly once although two attempts were waiting.
  isUp = true;
  await jest.advanceTimersByTimeAsync(100_000);
  expect(messages.filter(Boolean)).toEqual(['10 zelks: Payment failed!']);
});
