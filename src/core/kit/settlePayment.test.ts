/*
 * Runs purchases from order through checkout to verification, with the key-value store, the
 * checkout and fetch replaced by fakes. A test starts the app, queues replies of the service,
 * buys, and compares the settlement with the calls that were made and with what is left in the
 * store. Starting twice within one test plays a restart: the modules are loaded anew, while the
 * map behind the store and the mocks stay. The clock is faked, so pauses between tries pass when a
 * test moves the time.
 */
import type { ApiResponse } from '@/core/services/http';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables when their
 * names begin with "mock", so the prefix has to stay. The factories run at the first import inside
 * startApp, when both constants exist.
 */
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
/**
 * Having an apiKey or an orderId is what makes settlePayment take the data of a reply for an order
 * to be paid.
 */
const order = { apiKey: 'plain', orderId: 'order_1', transactionId: 't1', flowType: 'pass' };
const paid = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'order_1' };
/**
 * There is no data in it, so as a reply to the order it means success without anything to pay at a
 * checkout.
 */
const success = { code: 200, status: 'success' };

/** The app as it stands after a start. What it has stored outlives it. */
async function startApp() {
  // Empties the module registry, so the imports below give new instances: the map of running
  // purchases is empty again, as after a real start. It must come before them, and all of them
  // must come from the same registry to share one appState.
  jest.resetModules();
  const { appState } = await import('@/core/services/appState');
  const { snackbarMessage } = await import('@/core/services/snackbarRef');
  const { settlePayment } = await import('./settlePayment');
  const { answeredLater, resumePayments } = await import('./confirmPayment');
  // The user is part of the key of a running purchase and decides which open payments are found,
  // so it is set before anything is bought.
  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  const askForOrder = jest.fn(async (): Promise<ApiResponse> => ({ ...success, data: order }));
  // The change is spread last and replaces whole fields: a test that passes its own order no
  // longer counts calls in askForOrder.
  const buy = (change: Partial<Parameters<typeof settlePayment>[0]> = {}) =>
    settlePayment({
      id: 'pass-1',
      from: 'checkout',
      isKeyPlain: true,
      order: askForOrder,
      verification: {
        onSuccess: (result) => ({ url: 'https://quiz/paid', body: { ...result } }),
        onFailure: (failure) => ({ url: 'https://quiz/failed', body: { ...failure } }),
      },
      ...change,
    });
  return { appState, answeredLater, askForOrder, buy, resumePayments, snackbarMessage };
}

const service = jest.fn();
/**
 * Queues one reply for the next call that has none yet. Calls beyond the queue fall back to the
 * rejection set before each test, which plays a lost connection.
 */
const answer = (reply?: object, status = 200) =>
  service.mockImplementationOnce(async () => new Response(JSON.stringify(reply), { status }));
const calls = () => service.mock.calls.map(([url]) => url);

beforeEach(() => {
  jest.useFakeTimers();
  mockStored.clear();
  // The reset also drops replies that an earlier test queued and never used.
  mockOpenCheckout.mockReset().mockResolvedValue(paid);
  service.mockReset().mockRejectedValue(new Error('no connection'));
  global.fetch = service;
});
afterEach(() => jest.useRealTimers());

test('order, checkout, verification: paid, and nothing is left open', async () => {
  const { buy, askForOrder } = await startApp();
  answer({ code: 200, status: 'transaction_already_completed' });
  // Both calls are made before either can finish. The second finds the first under the same user
  // and id and gets its promise, hence one order for two presses.
  const [one, other] = [buy(), buy()];
  expect(await one).toEqual({ end: 'paid', by: 'checkout' });
  expect(await other).toEqual({ end: 'paid', by: 'checkout' });
  expect(askForOrder).toHaveBeenCalledTimes(1);
  // The first call to the service is already the verification, since the order comes from
  // askForOrder and not through fetch. Its body carries what the checkout resolved with.
  expect(JSON.parse(service.mock.calls[0][1].body)).toMatchObject(paid);
  expect(mockStored.get('openPayments')).toBe('[]');
});

test('money that was taken is never called failed: the service is asked until it answers', async () => {
  const { buy, snackbarMessage } = await startApp();
  // A 503 is no verdict on the payment, although its status says failure. The tries after it find
  // no connection.
  answer({ code: 503, status: 'failure' }, 503);
  const handOver = jest.fn();
  const buying = buy({ handOver });
  // The async variant lets promises settle between the timers; without that the chain of try,
  // pause and next try would not move on.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await buying).toMatchObject({ end: 'confirming' });
  expect(service.mock.calls.length).toBeGreaterThan(3);
  // A second press goes on with the first payment.
  expect(await buy({ handOver })).toBe(await buying);
  expect(handOver).not.toHaveBeenCalled();
  // Now a single answer is queued, and a minute is enough for the next try to fetch it. Both
  // presses passed handOver, yet it runs once, and not before the service has confirmed.
  answer(success);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(mockStored.get('openPayments')).toBe('[]');
});

test('a refused verification is told with the reply', async () => {
  const { buy } = await startApp();
  // Unlike the 503 above, this is an answer of a working service, so it ends the purchase instead
  // of starting further tries.
  answer({ code: 200, status: 'unknown_order' });
  expect(await buy()).toMatchObject({ end: 'refused', at: 'verification' });
});

test.each([
  [{ error: { reason: 'payment_cancelled' } }, { end: 'cancelled' }],
  [{ error: { description: 'Payment failed' } }, { end: 'refused', at: 'checkout' }],
])('a checkout that ends with %j frees the order for the next try', async (failure, end) => {
  const { buy, askForOrder } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce(failure);
  // This reply is used up by the report of the failure to the service; the one queued further down
  // is for the verification of the second try.
  answer(success);
  expect(await buy()).toEqual(end);
  expect(calls()).toEqual(['https://quiz/failed']);
  answer(success);
  expect(await buy()).toMatchObject({ end: 'paid' });
  // The failed order was closed, so the second try had to ask for a new one.
  expect(askForOrder).toHaveBeenCalledTimes(2);
});

test.each([
  ['never came to the screen', 'unopened', { end: 'refused', at: 'checkout' }],
  ['went without a word', 'lost', { end: 'confirming' }],
])('a checkout that %s leaves the order for the next try', async (_, silence, end) => {
  const { buy, askForOrder } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce({ silence });
  expect(await buy()).toEqual(end);
  // Neither silence proves that the payment failed, so nothing is reported to the service and the
  // order stays open. The second try pays that same order, which is why askForOrder is called once
  // in all.
  expect(calls()).toEqual([]);
  answer(success);
  expect(await buy()).toMatchObject({ end: 'paid' });
  expect(askForOrder).toHaveBeenCalledTimes(1);
});

describe('when the app was closed', () => {
  test('during the checkout, the next try goes on with the same order', async () => {
    // A promise that never settles stands for a checkout that is still on the screen when the app
    // goes away.
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy();
    await jest.advanceTimersByTimeAsync(0);
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);

    const { buy, askForOrder } = await startApp();
    // For a fresh order a description like this means a refusal. Here the order was taken up again
    // after a restart and may have been paid before, so the end is confirming and the order is
    // kept.
    mockOpenCheckout.mockRejectedValueOnce({ error: { description: 'Already paid' } });
    expect(await buy()).toEqual({ end: 'confirming' });
    answer(success);
    expect(await buy()).toEqual({ end: 'paid', by: 'checkout' });
    // This counts the second start alone, as each start makes its own askForOrder.
    expect(askForOrder).not.toHaveBeenCalled();
    expect(mockOpenCheckout.mock.lastCall[0]).toMatchObject({ order_id: 'order_1' });
  });

  test('an order that nobody has paid is given up in time', async () => {
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy();
    // The faked clock also moves Date.now, by which the age of an open payment is measured. After
    // a quarter of an hour the stored order is no longer taken up.
    await jest.advanceTimersByTimeAsync(15 * 60_000);
    const { buy, askForOrder } = await startApp();
    answer(success);
    expect(await buy()).toMatchObject({ end: 'paid' });
    expect(askForOrder).toHaveBeenCalledTimes(1);
  });

  test('after paying, the same player is told once the service has answered', async () => {
    void (await startApp()).buy();
    // Long enough for the checkout to resolve, while the service stays silent, so the payment is
    // left in the store unconfirmed.
    await jest.advanceTimersByTimeAsync(100);
    const { appState, answeredLater, resumePayments, snackbarMessage } = await startApp();
    appState.set({ userInfo: { userId: 'another', token: 't', name: 'Ravi' } });
    // Forgets the calls of the first start but keeps the rejecting behaviour, so the next check
    // sees just what resumePayments does for another player.
    service.mockClear();
    await resumePayments();
    expect(service).not.toHaveBeenCalled();

    appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
    answer(success);
    await resumePayments();
    await jest.advanceTimersByTimeAsync(0);
    expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
    // What was bought is named by its id, so that a screen opened after the restart can tell which
    // purchase was answered.
    expect(answeredLater.get()).toEqual([{ id: 'pass-1', isPaid: true }]);
  });
});

describe('without a checkout', () => {
  // Goes through the real doGet, so the reply is exactly what the http module makes of a lost
  // connection. The import is made at the call, after startApp has reset the modules.
  const offline = async (): Promise<ApiResponse> => {
    const { doGet } = await import('@/core/services/http');
    return doGet('https://quiz/order');
  };
  const free = async () => success;
  const refusal = { code: 200, status: 'wallet_insufficient_balance' };
  // With 'checkout' a bare success is a refusal, because that kind has to bring an order. Without
  // any answer 'checkout' and 'either' end as refused at the order, since no checkout was opened.
  test.each([
    ['wallet', free, { end: 'paid', by: 'wallet' }],
    ['either', free, { end: 'paid', by: 'wallet' }],
    ['checkout', free, { end: 'refused', at: 'order', reply: success }],
    ['wallet', async () => refusal, { end: 'refused', at: 'order', reply: refusal }],
    ['either', offline, { end: 'refused', at: 'order' }],
    ['checkout', offline, { end: 'refused', at: 'order' }],
  ] as const)('from %s, %p ends as %j', async (from, askForOrder, end) => {
    expect(await (await startApp()).buy({ from, order: askForOrder })).toMatchObject(end);
    expect(mockOpenCheckout).not.toHaveBeenCalled();
  });

  test.each([
    ['has paid since', 0, { end: 'paid', by: 'wallet' }],
    ['has not paid since', -60_000, { end: 'refused', at: 'verification' }],
  ])('a silent service: the wallet %s', async (_, bookedAfter, end) => {
    const { buy } = await startApp();
    // The phone is an hour late.
    const serviceNow = () => Date.now() + 3_600_000;
    // The record is dated by the clock of the service: 0 puts it at the moment of the press,
    // -60,000 a minute before it.
    const createdAt = new Date(serviceNow() + bookedAfter).toISOString();
    const buying = buy({ from: 'wallet', order: offline });
    // Replaces the default for the whole test: the order stays without an answer, the history
    // holds one record, and other addresses give the time of the service.
    service.mockImplementation(async (url: string) => {
      if (url === 'https://quiz/order') throw new Error('no connection');
      const data = url.includes('history')
        ? [{ createdAt, transactionAmount: 49 }]
        : { currentDate: new Date(serviceNow()).toISOString() };
      return new Response(JSON.stringify({ ...success, data }));
    });
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toEqual(end);
    expect(mockStored.get('openPayments')).toBe('[]');
  });
});

// Nobody is left to ask here, so the result of the checkout is final at once.
test('without a verification the gateway alone settles it', async () => {
  expect(await (await startApp()).buy({ verification: undefined })).toEqual({
    end: 'paid',
    by: 'checkout',
  });
  expect(service).not.toHaveBeenCalled();
});
