/*
 * Runs the purchase hook against a faked service whose first two replies about the passes on sale
 * are failures. One press on buying must still lead to exactly one order and no message to the
 * player. Fake timers carry the hook through its waits.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import type { OfferedPlan } from '../../rules/purchasedPlan';
import { usePassPurchase } from './usePassPurchase';

const plan = { _id: 'month', durationInDays: 30, displayPrice: 149, originalPrice: 249 };
const pass = { _id: 'pass', plansInfo: { month: plan }, applicableFlows: [] };

test('a service that stumbles when the price is read keeps nobody from buying a pass', async () => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
  // A balance of 500 covers the plan's price of 149.
  generalSlice.updateWalletAmount(500);
  const stumbles = [{ status: 'failure' }, { status: 'failure' }];
  const ordered = jest.fn();
  global.fetch = jest.fn(async (url: string) => {
    const answer = () => {
      // Each request for the passes takes one failure off the list; once it is empty, shift gives
      // undefined and the real pass is served.
      if (url.includes('pass/active/all/get'))
        return stumbles.shift() ?? { data: { passes: [pass] } };
      if (url.includes('amount/total')) return { status: 'success', data: { walletAmount: 500 } };
      // Requests that the test does not care about get an empty object, so ordered counts the buy
      // calls alone.
      if (!url.includes('buy')) return {};
      ordered();
      return { status: 'success' };
    };
    return new Response(JSON.stringify(answer()));
  }) as never;
  const offered = { ...plan, passId: 'pass', applicableFlows: [] } as unknown as OfferedPlan;
  const { result } = renderHook(() => usePassPurchase(offered));
  await act(() => jest.advanceTimersByTimeAsync(50));
  act(() => result.current.createPassOrder());
  // Leaves time for the price to be read again after the failures.
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(snackbarMessage.get()).toBeNull();
  expect(ordered).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
