import { act, renderHook, waitFor } from '@testing-library/react-native';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { generalSlice } from '@/core/store/general';
import { answeredLater } from '../services/payment/resumePayments';
import { usePayment } from './usePayment';

jest.mock('../services/refreshWalletAmount', () => ({ refreshWalletAmount: async () => {} }));

const hear = (id: string, isPaid: boolean) =>
  act(async () =>
    answeredLater.set([...answeredLater.get(), { id, isPaid, at: serverClock.elapsed() }]),
  );

test('a payment that is heard of late is not asked for once more', async () => {
  const onPaid = jest.fn();
  const { result } = renderHook(() => usePayment({ price: 100, saleId: 'pass-1', onPaid }));
  await hear('pass-2', true);
  await hear('pass-1', false);
  expect(result.current.phase).toBe('choosing');
  await hear('pass-1', true);
  await hear('pass-1', true);
  expect(result.current.phase).toBe('paid');
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test('what turns out to be paid just after a press is not ordered again', async () => {
  let tellPrice = (_price: number) => {};
  const readPrice = () => new Promise<number>((resolve) => (tellPrice = resolve));
  const { result } = renderHook(() => usePayment({ price: 100, saleId: 'pass-1', readPrice }));
  const order = jest.fn(async () => ({ code: 200, status: 'success' }));
  await act(async () => void result.current.pay({ id: 'pass-1', title: 'Pro Pass', order }));
  await hear('pass-1', true);
  expect(result.current.phase).toBe('ordering');
  await act(async () => tellPrice(100));
  await waitFor(() => expect(result.current.phase).toBe('paid'));
  expect(order).not.toHaveBeenCalled();
});

test('an order that nobody has answered is asked for again as it was, whatever the wallet has set aside for it', async () => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'p', token: 't', name: 'Asha' } });
  generalSlice.updateWalletAmount(20);
  const { result } = renderHook(() => usePayment({ price: 25, saleId: 'quiz-1' }));
  const order = jest.fn(async (_platform: string, _key: string) => ({
    code: 500,
    status: 'failure',
  }));
  const press = () =>
    act(async () => {
      void result.current.pay({ id: 'quiz-1', title: 'Quiz', order });
      await jest.advanceTimersByTimeAsync(5_000);
    });
  await press();
  act(() => generalSlice.updateWalletAmount(0));
  expect(result.current.info).toMatchObject({ walletAmount: 20, totalPayableAmount: 5 });
  await press();
  expect(new Set(order.mock.calls.map((call) => call.join()))).toHaveProperty('size', 1);
  jest.useRealTimers();
});
