import type { ApiResponse } from '@/core/services/http';
import { getPaymentInfo } from '../../rules/paymentInfo';
import type { Sale } from './sale';

const mockStored = new Map<string, string>();
const mockOpenCheckout = jest.fn();

jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));
jest.mock('@/platform/paymentCheckout', () => ({ paymentCheckout: { open: mockOpenCheckout } }));

const userId = '0123456789abcdef01234567';
const order = { apiKey: 'plain', orderId: 'order_1', transactionId: 't1', flowType: 'pass' };
const paid = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'order_1' };
const success = { code: 200, status: 'success' };

/** The app as it stands after a start. What it has stored outlives it. */
async function startApp() {
  jest.resetModules();
  const { appState } = await import('@/core/services/appState');
  const { snackbarMessage } = await import('@/core/services/snackbarRef');
  const { settlePayment } = await import('./settlePayment');
  const { answeredLater, resumePayments } = await import('./resumePayments');
  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  const askForOrder = jest.fn(
    async (..._wanted: Parameters<Sale['order']>): Promise<ApiResponse> => ({
      ...success,
      data: order,
    }),
  );
  const steps: string[] = [];
  const buy = (change: Partial<Sale> = {}, usesWallet = false) =>
    settlePayment(
      {
        id: 'pass-1',
        isKeyPlain: true,
        order: askForOrder,
        verification: {
          onSuccess: (result) => ({ url: 'https://quiz/paid', body: { ...result } }),
          onFailure: (failure) => ({ url: 'https://quiz/failed', body: { ...failure } }),
        },
        ...change,
      },
      getPaymentInfo({ price: 49, wallet: 99, usesWallet }),
      (step) => void steps.push(step),
    );
  return { steps, appState, answeredLater, askForOrder, buy, resumePayments, snackbarMessage };
}

const service = jest.fn();
const answer = (reply?: object, status = 200) =>
  service.mockImplementationOnce(async () => new Response(JSON.stringify(reply), { status }));
const calls = () => service.mock.calls.map(([url]) => url);

const offline = async (): Promise<ApiResponse> => {
  const { doGet } = await import('@/core/services/http');
  return doGet('https://quiz/order');
};

beforeEach(() => {
  jest.useFakeTimers();
  mockStored.clear();
  mockOpenCheckout.mockReset().mockResolvedValue(paid);
  service.mockReset().mockRejectedValue(new Error('no connection'));
  global.fetch = jest.fn(async (url, request) => {
    if (url.includes('wallet/transaction/amount')) throw new Error('no connection');
    return service(url, request);
  }) as never;
});
afterEach(() => jest.useRealTimers());

test('order, checkout, verification: paid, and nothing is left open', async () => {
  const { buy, askForOrder } = await startApp();
  answer({ code: 200, status: 'transaction_already_completed' });
  const [one, other] = [buy(), buy()];
  expect(await one).toEqual({ end: 'paid' });
  expect(await other).toEqual({ end: 'paid' });
  expect(askForOrder).toHaveBeenCalledTimes(1);
  expect(JSON.parse(service.mock.calls[0][1].body)).toMatchObject(paid);
  expect(mockStored.get('openPayments')).toBe('[]');
});

test('money that was taken is never called failed: the service is asked until it answers', async () => {
  const { buy, askForOrder, snackbarMessage, steps } = await startApp();
  answer({ code: 503, status: 'failure' }, 503);
  const handOver = jest.fn();
  const buying = buy({ handOver });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(steps).toEqual(['ordering', 'paying', 'confirming']);
  expect(service.mock.calls.length).toBeGreaterThan(3);
  // A second press goes on with the first payment.
  const again = buy({ handOver });
  expect(handOver).not.toHaveBeenCalled();
  answer(success);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.all([buying, again])).toEqual([{ end: 'paid' }, { end: 'paid' }]);
  expect(askForOrder).toHaveBeenCalledTimes(1);
  expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(mockStored.get('openPayments')).toBe('[]');
});

test('a refused verification is told with the reply', async () => {
  const { buy } = await startApp();
  answer({ code: 200, status: 'unknown_order' });
  expect(await buy()).toMatchObject({ end: 'refused', at: 'verification' });
});

test.each([
  ['not_found', 'paid'],
  ['debit_failed', 'refused'],
])('where only one answer means that nothing was bought, %s ends as %s', async (status, end) => {
  const { buy } = await startApp();
  answer({ code: 200, status });
  const verification = {
    onSuccess: () => ({ url: 'https://quiz/paid', body: {} }),
    onFailure: () => ({ url: 'https://quiz/failed', body: {} }),
    unpaidStatuses: ['debit_failed'],
  };
  expect(await buy({ verification })).toMatchObject({ end });
});

test.each([
  [{ error: { reason: 'payment_cancelled' } }, { end: 'cancelled' }],
  [{ error: { description: 'Payment failed' } }, { end: 'refused', at: 'checkout' }],
])('a checkout that ends with %j frees the order for the next try', async (failure, end) => {
  const { buy, askForOrder } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce(failure);
  answer(success);
  expect(await buy()).toEqual(end);
  expect(calls()).toEqual(['https://quiz/failed']);
  answer(success);
  expect(await buy()).toMatchObject({ end: 'paid' });
  expect(askForOrder).toHaveBeenCalledTimes(2);
});

test.each([
  [new TypeError('Failed to fetch'), { status: 'transaction_already_completed' }, { end: 'paid' }],
  [new TypeError('Failed to fetch'), success, { end: 'cancelled' }],
  [{ silence: 'lost' }, success, { end: 'cancelled' }],
])('the gateway’s answer got lost (%p): %j says how it ended', async (silence, reply, end) => {
  const { buy, steps } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce(silence);
  const buying = buy();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(steps).toContain('confirming');
  answer({ code: 200, ...reply });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buying).toEqual(end);
});

test('who presses again after silence means the same order, until it is answered', async () => {
  const { buy, askForOrder } = await startApp();
  const keys = () => new Set(askForOrder.mock.calls.map(([, key]) => key)).size;
  for (let times = 0; times < 4; times += 1) askForOrder.mockImplementationOnce(offline);
  const silent = buy();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await silent).toMatchObject({ end: 'refused', at: 'order' });
  expect(askForOrder).toHaveBeenCalledTimes(4);
  answer(success);
  expect(await buy()).toEqual({ end: 'paid' });
  expect(keys()).toBe(1);
  answer(success);
  await buy();
  expect(keys()).toBe(2);
});

test('who changes a code after silence means another order', async () => {
  const { buy, askForOrder } = await startApp();
  askForOrder.mockImplementation(offline);
  const silent = buy({ terms: { voucherCode: 'MANGO' } });
  await jest.advanceTimersByTimeAsync(5_000);
  await silent;
  void buy({ terms: { voucherCode: 'GUAVA' } });
  await jest.advanceTimersByTimeAsync(0);
  const keys = askForOrder.mock.calls.map(([, key]) => key);
  expect(keys.at(-1)).not.toBe(keys[0]);
});

describe('when the app was closed', () => {
  const closeAtCheckout = async () => {
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy();
    await jest.advanceTimersByTimeAsync(100);
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
  };

  test('on an unpaid checkout, its order is given up and what is chosen now is ordered', async () => {
    await closeAtCheckout();
    const { buy, askForOrder } = await startApp();
    answer(success);
    answer(success);
    expect(await buy()).toEqual({ end: 'paid' });
    expect(calls()).toEqual(['https://quiz/failed', 'https://quiz/paid']);
    expect(JSON.parse(service.mock.calls[0][1].body)).toMatchObject({
      errorInfo: { metaData: { order_id: 'order_1' } },
    });
    expect(askForOrder).toHaveBeenCalledTimes(1);
    expect(mockStored.get('openPayments')).toBe('[]');
  });

  test('on a checkout that was paid after all, nothing is ordered again', async () => {
    await closeAtCheckout();
    const { buy, askForOrder } = await startApp();
    answer({ code: 200, status: 'transaction_already_completed' });
    expect(await buy()).toEqual({ end: 'paid' });
    expect(askForOrder).not.toHaveBeenCalled();
  });

  test('its share of the wallet is free after the next start, without a word', async () => {
    await closeAtCheckout();
    const { answeredLater, resumePayments, snackbarMessage } = await startApp();
    answer(success);
    await resumePayments();
    await jest.advanceTimersByTimeAsync(0);
    expect(calls()).toEqual(['https://quiz/failed']);
    expect(answeredLater.get()).toEqual([{ id: 'pass-1', isPaid: false }]);
    expect(snackbarMessage.get()).toBeNull();
  });

  test('after paying, the same player is told once the service has answered', async () => {
    void (await startApp()).buy();
    await jest.advanceTimersByTimeAsync(100);
    const { appState, answeredLater, resumePayments, snackbarMessage } = await startApp();
    appState.set({ userInfo: { userId: 'another', token: 't', name: 'Ravi' } });
    service.mockClear();
    await resumePayments();
    expect(service).not.toHaveBeenCalled();

    appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
    answer(success);
    await resumePayments();
    await jest.advanceTimersByTimeAsync(0);
    expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
    expect(answeredLater.get()).toEqual([{ id: 'pass-1', isPaid: true }]);
  });
});

test('a wallet that holds less than the app believes leaves the rest to the gateway', async () => {
  const { buy } = await startApp();
  answer(success);
  expect(await buy({ asksForTheRest: true }, true)).toEqual({ end: 'paid' });
  expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
});

describe('without a checkout', () => {
  const free = async () => success;
  const withRecord = async () => ({ ...success, data: order });
  const refusal = { code: 200, status: 'wallet_insufficient_balance' };
  test.each([
    ['the wallet', true, {}, free, { end: 'paid' }],
    ['the wallet, which the answer shows', true, {}, withRecord, { end: 'paid' }],
    ['nobody, where nothing is due', false, { canBeFree: true }, free, { end: 'paid' }],
    ['the gateway', false, {}, free, { end: 'refused', at: 'order', reply: success }],
    ['the wallet', true, {}, async () => refusal, { end: 'refused', at: 'order', reply: refusal }],
    ['nobody', false, { canBeFree: true }, offline, { end: 'refused', at: 'order' }],
    ['the gateway', false, {}, offline, { end: 'refused', at: 'order' }],
  ])('paid by %s, %p, %j, %p ends as %j', async (_, usesWallet, sale, order, end) => {
    const buying = (await startApp()).buy({ ...sale, order }, usesWallet);
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toMatchObject(end);
    expect(mockOpenCheckout).not.toHaveBeenCalled();
  });

  test.each([
    ['has paid since', 0, { end: 'paid' }],
    ['has not paid since', -60_000, { end: 'refused', at: 'order' }],
  ])('a silent service: the wallet %s', async (_, bookedAfter, end) => {
    const { buy } = await startApp();
    // The phone is an hour late.
    const serviceNow = () => Date.now() + 3_600_000;
    const createdAt = new Date(serviceNow() + bookedAfter).toISOString();
    const buying = buy({ order: offline }, true);
    service.mockImplementation(async (url: string) => {
      if (url === 'https://quiz/order') throw new Error('no connection');
      const data = url.includes('history')
        ? [{ createdAt, transactionAmount: 49 }]
        : { currentDate: new Date(serviceNow()).toISOString() };
      return new Response(JSON.stringify({ ...success, data }));
    });
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toMatchObject(end);
    expect(mockStored.get('openPayments')).toBe('[]');
  });
});

describe('where only the gateway tells the service', () => {
  const trace = { url: 'https://quiz/stock', field: 'count.total' };
  const sale = { verification: undefined, trace };
  const stock = (total: number) =>
    service.mockImplementation(
      async () => new Response(JSON.stringify({ ...success, data: { count: { total } } })),
    );
  const lose = () => mockOpenCheckout.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  beforeEach(() => stock(10));

  test('its word to the app is enough, and nothing stays open', async () => {
    expect(await (await startApp()).buy(sale)).toEqual({ end: 'paid' });
    mockOpenCheckout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
    expect(await (await startApp()).buy(sale)).toEqual({ end: 'cancelled' });
    expect(mockStored.get('openPayments')).toBe('[]');
  });

  test('and that word got lost, the purchase shows in the stock', async () => {
    const { buy, steps } = await startApp();
    lose();
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(steps.at(-1)).toBe('confirming');
    stock(30);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await buying).toEqual({ end: 'paid' });
  });

  test('a stock that stays as it was ends the wait with the order’s own end', async () => {
    const { buy } = await startApp();
    lose();
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(17 * 60_000);
    expect(await buying).toEqual({ end: 'refused', at: 'verification' });
  });

  test.each([
    [10, 2, 'an unpaid checkout that the app was closed on makes room for a new order'],
    [30, 1, 'one that was paid is not paid again'],
  ])('with a stock of %d after 10 there are %d checkouts: %s', async (total, checkouts) => {
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy(sale);
    await jest.advanceTimersByTimeAsync(100);
    stock(total);
    expect(await (await startApp()).buy(sale)).toEqual({ end: 'paid' });
    expect(mockOpenCheckout).toHaveBeenCalledTimes(checkouts);
  });
});
