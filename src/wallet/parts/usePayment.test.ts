/*
 * Checks that usePayment neither charges twice nor charges more than the player has read. The
 * first two tests report late answers through noteAnsweredLater; the others run pay as far as a
 * mocked checkout, with a fake fetch as the service and fake timers for the waits. The stores and
 * global.fetch are shared between tests, so the later tests set them before rendering the hook.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { generalSlice } from '@/core/store/general';
import { noteAnsweredLater } from '../services/payment/resumePayments';
import { refreshWalletAmount } from '../services/refreshWalletAmount';
import { usePayment } from './usePayment';

const mockOpenCheckout = jest.fn();
// Jest lifts this call above the imports. The arrow inside open reads mockOpenCheckout only when
// checkout is opened, by which time it has been assigned.
jest.mock('@/platform/paymentCheckout', () => ({
  paymentCheckout: { open: () => mockOpenCheckout() },
}));

/**
 * The async act lets the state changes that follow the news settle before the next expectation.
 */
const hear = (id: string, isPaid: boolean) => act(async () => noteAnsweredLater(id, isPaid));

test('a payment that is heard of late is not asked for once more', async () => {
  const onPaid = jest.fn();
  const { result } = renderHook(() => usePayment({ price: 100, saleId: 'pass-1', onPaid }));
  // Neither a payment for another sale nor an unpaid answer for this one may end the choosing.
  await hear('pass-2', true);
  await hear('pass-1', false);
  expect(result.current.phase).toBe('choosing');
  await hear('pass-1', true);
  // The second report finds the phase at paid, no longer choosing, so onPaid is not called again.
  await hear('pass-1', true);
  expect(result.current.phase).toBe('paid');
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test('what turns out to be paid just after a press is not ordered again', async () => {
  let tellPrice = (_price: number) => {};
  // The price stays unanswered until tellPrice is called, which holds the payment between the
  // press and the order.
  const readPrice = () => new Promise<number>((resolve) => (tellPrice = resolve));
  const { result } = renderHook(() => usePayment({ price: 100, saleId: 'pass-1', readPrice }));
  const order = jest.fn(async () => ({ code: 200, status: 'success' }));
  await act(async () => void result.current.pay({ id: 'pass-1', title: 'Pro Pass', order }));
  // The hook acts on late news only while choosing, so the phase stays at ordering here. The
  // payment under way has to notice it before it orders.
  await hear('pass-1', true);
  expect(result.current.phase).toBe('ordering');
  await act(async () => tellPrice(100));
  await waitFor(() => expect(result.current.phase).toBe('paid'));
  expect(order).not.toHaveBeenCalled();
});

test.each([
  ['and has reached the service', 20, 1],
  ['and has not, while the wallet was spent elsewhere', 0, 0],
])(
  'an order gets lost %s: the gateway takes what the player has read',
  async (_, given, checkouts) => {
    jest.useFakeTimers();
    // Opening checkout ends as a cancellation, so no gateway is needed; the tests count or check
    // the calls.
    mockOpenCheckout.mockReset().mockRejectedValue({ error: { reason: 'cancelled' } });
    appState.set({ userInfo: { userId: 'p', token: 't', name: 'Asha' } });
    generalSlice.updateWalletAmount(20);
    const currentDate = new Date().toISOString();
    let walletAmount = 20;
    global.fetch = jest.fn(async (url) => {
      // Whoever gives up an order has back what was set aside for it.
      if (url === 'https://quiz/failed') walletAmount = given;
      const data = { currentDate, walletAmount };
      return new Response(JSON.stringify({ status: 'success', data }));
    }) as never;
    const order = jest.fn(async (_platform: string, _key: string): Promise<ApiResponse> => ({
      code: 500,
      status: 'failure',
    }));
    const report = { url: 'https://quiz/failed', body: {} };
    const verification = { onSuccess: () => report, onFailure: () => report };
    const sale = { id: 'quiz-1', title: 'Quiz', isKeyPlain: true, order, verification };
    const { result, unmount } = renderHook(() => usePayment({ price: 25, saleId: sale.id }));
    // pay is not awaited, because its waits end only when the fake clock moves on.
    const press = () =>
      act(async () => {
        void result.current.pay(sale);
        await jest.advanceTimersByTimeAsync(5_000);
      });
    await press();
    walletAmount = 0;
    await act(async () => void (await refreshWalletAmount()));
    // Nothing is free now, but 20 is set aside for the open order: max(0, 20) leaves 25 - 20 = 5
    // for the gateway.
    const asRead = { walletAmount: 20, totalPayableAmount: 5 };
    expect(result.current.info).toMatchObject(asRead);
    const data = { apiKey: 'k', orderId: 'o', transactionId: 't', flowType: 'mcq' };
    order.mockResolvedValue({ code: 200, status: 'success', data });
    await press();
    // If 20 comes back, the 5 still holds and checkout opens once. If 0 comes back, the gateway
    // would have to take 25, so it stays shut and the new total is shown.
    expect(mockOpenCheckout).toHaveBeenCalledTimes(checkouts);
    if (!checkouts) expect(result.current.info.totalPayableAmount).toBe(25);
    unmount();
    jest.useRealTimers();
  },
);

test.each([
  ['cannot be read now', true, 0],
  ['somebody else reads too, on a slow line', false, 3_500],
])('a wallet that %s holds nobody up', async (_, isBroken, takes) => {
  jest.useFakeTimers();
  mockOpenCheckout.mockReset().mockRejectedValue({ error: { reason: 'cancelled' } });
  appState.set({ userInfo: { userId: 'p', token: 't', name: 'Asha' } });
  const currentDate = new Date().toISOString();
  const success = { code: 200, status: 'success', data: { currentDate, walletAmount: 20 } };
  let wallet: object = success;
  global.fetch = jest.fn(async (url: string) => {
    const isWallet = url.includes('wallet/transaction/amount');
    if (isWallet && takes) await new Promise((resolve) => setTimeout(resolve, takes));
    return new Response(JSON.stringify(isWallet ? wallet : success));
  }) as never;
  generalSlice.updateWalletAmount(20);
  const data = { apiKey: 'k', orderId: 'o', transactionId: 't', flowType: 'mcq' };
  const order = async () => ({ ...success, data });
  const report = () => ({ url: 'https://quiz/failed', body: {} });
  const verification = { onSuccess: report, onFailure: report };
  const sale = { id: 'quiz-1', title: 'Quiz', isKeyPlain: true, order, verification };
  const { result, unmount } = renderHook(() => usePayment({ price: 50, saleId: sale.id }));
  const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  // Lets the read that starts on mount finish, even at 3,500 ms, before the wallet is made to
  // fail.
  await pass(10_000);
  if (isBroken) wallet = { code: 500, status: 'failure' };
  act(() => void result.current.pay(sale));
  await pass(1_000);
  // One second after the press a read of 3,500 ms is still under way, so this one overlaps it.
  if (!isBroken) void refreshWalletAmount();
  await pass(20_000);
  expect(mockOpenCheckout).toHaveBeenCalled();
  unmount();
  jest.useRealTimers();
});
