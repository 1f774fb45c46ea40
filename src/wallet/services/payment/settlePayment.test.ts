/*
 * Plays whole purchases through `settlePayment`, with the phone's store, the checkout and `fetch`
 * replaced. `startApp` loads the modules anew and stands for one run of the app, while
 * `mockStored` outlives it, so a second call within a test is a restart. Replies are queued with
 * `answer` or set for good on `service`; without either, a request fails as if the line were down.
 * Time is faked: a test presses "Pay", moves the clock, and awaits the end after that, because
 * awaiting a purchase that still needs a timer would hang.
 */
import type { ApiResponse } from '@/core/services/http';
import { getPaymentInfo } from '../../rules/paymentInfo';
import type { Sale } from './sale';

/**
 * Jest moves `jest.mock` above the imports and lets its factories refer to outer variables if
 * their names begin with `mock`, so these two names have to keep that prefix.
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

/**
 * The same in each start, so that a payment stored by one run belongs to the player who signs in
 * to the next.
 */
const userId = '0123456789abcdef01234567';
/**
 * The order has the same number whenever it is asked for. 'order_1' in a second checkout therefore
 * does not prove that an order was reused; the count of `askForOrder` calls does.
 */
const order = { apiKey: 'plain', orderId: 'order_1', transactionId: 't1', flowType: 'pass' };
const paid = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'order_1' };
const success = { code: 200, status: 'success' };

/** The app as it stands after a start. What it has stored outlives it. */
async function startApp() {
  // Modules keep state, such as `followed` and `answeredLater` in `resumePayments`, and the reset
  // drops it. The imports below have to be dynamic and come after it: a static import of
  // `appState` would be another instance than the one `settlePayment` reads.
  jest.resetModules();
  const { appState } = await import('@/core/services/appState');
  const { snackbarMessage } = await import('@/core/services/snackbarRef');
  const { settlePayment } = await import('./settlePayment');
  const { answeredLater, resumePayments } = await import('./resumePayments');
  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  // Made anew for each start, so its calls count for one run of the app. `mockOpenCheckout` and
  // `service` are shared and count across the starts of a test.
  const askForOrder = jest.fn(
    async (..._wanted: Parameters<Sale['order']>): Promise<ApiResponse> => ({
      ...success,
      data: order,
    }),
  );
  const steps: string[] = [];
  const player = { hasLeft: false };
  // The price is a promise so that a test can hold it back. The wallet holds 99 against a price of
  // 49 and could cover it all. `change` is spread last and replaces whole fields: `verification:
  // undefined` removes both reports.
  const sell = (price: Promise<void>, change: Partial<Sale>, usesWallet: boolean) =>
    settlePayment(
      {
        id: 'pass-1',
        title: 'Pro Pass',
        isKeyPlain: true,
        order: askForOrder,
        verification: {
          onSuccess: (result) => ({ url: 'https://quiz/paid', body: { ...result } }),
          onFailure: (failure) => ({ url: 'https://quiz/failed', body: { ...failure } }),
        },
        ...change,
      },
      () => price.then(() => getPaymentInfo({ price: 49, wallet: 99, usesWallet })),
      { onStep: (step) => void steps.push(step), hasLeft: () => player.hasLeft },
    );
  // The price is known at once, and unless `usesWallet` is set the gateway is to be paid.
  const buy = (change: Partial<Sale> = {}, usesWallet = false) =>
    sell(Promise.resolve(), change, usesWallet);
  /** From the wallet, once the price is known. */
  const settle = (readPrice: () => Promise<void>) => sell(readPrice(), {}, true);
  return {
    player,
    steps,
    appState,
    answeredLater,
    askForOrder,
    buy,
    settle,
    resumePayments,
    snackbarMessage,
  };
}

/** The phone is an hour late. */
let late = 3_600_000;
/**
 * At 12:00 on the phone the service has 13:00. Times that the service books have to come from
 * here, not from `Date.now()`.
 */
const serviceNow = () => Date.now() + late;
/** What the service knows does not change with it. */
function setPhoneForward(ms: number) {
  // Moves the phone's clock without running timers, and takes the same from `late`, so
  // `serviceNow` stays put. Forward by 80 minutes, `late` goes from 60 minutes to minus 20: the
  // phone is then fast.
  jest.setSystemTime(Date.now() + ms);
  late -= ms;
}
const service = jest.fn();
/**
 * Each queued reply serves one request, in order, and goes before a lasting `mockImplementation`.
 * The response is built inside the call, since a body can be read once.
 */
const answer = (reply?: object, status = 200) =>
  service.mockImplementationOnce(async () => new Response(JSON.stringify(reply), { status }));
const calls = () => service.mock.calls.map(([url]) => url);

/**
 * Goes through `doGet`, so the order gets what the app's own request layer makes of a broken line
 * instead of an invented reply. The request reaches `service` and would use up a queued answer;
 * tests queue theirs afterwards.
 */
const offline = async (): Promise<ApiResponse> => {
  const { doGet } = await import('@/core/services/http');
  return doGet('https://quiz/order');
};

beforeEach(() => {
  jest.useFakeTimers();
  late = 3_600_000;
  mockStored.clear();
  mockOpenCheckout.mockReset().mockResolvedValue(paid);
  service.mockReset().mockRejectedValue(new Error('no connection'));
  // The wallet's amount and the service's time are handled before `service`, so these requests
  // take no queued answer and do not show in `calls()`. The amount stays unreachable throughout.
  global.fetch = jest.fn(async (url, request) => {
    if (url.includes('wallet/transaction/amount')) throw new Error('no connection');
    if (url.includes('currentdate')) {
      const currentDate = new Date(serviceNow()).toISOString();
      return new Response(JSON.stringify({ ...success, data: { currentDate } }));
    }
    return service(url, request);
  }) as never;
});
afterEach(() => jest.useRealTimers());

test('order, checkout, verification: paid, and nothing is left open', async () => {
  const { buy, askForOrder } = await startApp();
  answer({ code: 200, status: 'transaction_already_completed' });
  // Two presses in the same moment: the second joins the first, so one order is asked for and both
  // hear the same end. The status says "already completed", which counts as paid.
  const [one, other] = [buy(), buy()];
  expect(await one).toEqual({ end: 'paid' });
  expect(await other).toEqual({ end: 'paid' });
  expect(askForOrder).toHaveBeenCalledTimes(1);
  const description = 'Payment of Pro Pass on Vornelle';
  expect(mockOpenCheckout).toHaveBeenCalledWith(expect.objectContaining({ description }));
  expect(JSON.parse(service.mock.calls[0][1].body)).toMatchObject(paid);
  // An empty list, not a missing key: the payment was written down while it was open and taken out
  // at its end.
  expect(mockStored.get('openPayments')).toBe('[]');
});

test('money that was taken is never called failed: the service is asked until it answers', async () => {
  const { buy, askForOrder, snackbarMessage, steps } = await startApp();
  // One 503 is queued, and after it the default takes over, so the service is first broken and
  // then out of reach. Neither says anything about the money.
  answer({ code: 503, status: 'failure' }, 503);
  const handOver = jest.fn();
  const buying = buy({ handOver });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(steps).toEqual(['ordering', 'paying', 'confirming']);
  expect(service.mock.calls.length).toBeGreaterThan(3);
  // A second press goes on with the first payment.
  const again = buy({ handOver });
  expect(handOver).not.toHaveBeenCalled();
  // Picked up by whichever request comes next. Nothing is pushed to the app, so the clock has to
  // move on until it asks again.
  answer(success);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.all([buying, again])).toEqual([{ end: 'paid' }, { end: 'paid' }]);
  expect(askForOrder).toHaveBeenCalledTimes(1);
  expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  // Both presses passed `handOver`, but there was one payment, so it runs once.
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(mockStored.get('openPayments')).toBe('[]');
});

test.each([
  [200, 'payment_not_verified'],
  [404, 'not_found'],
  [400, 'invalid_request'],
])('money that the gateway has is not refused by %d %s, nor taken again', async (code, status) => {
  const { buy, askForOrder, snackbarMessage, steps } = await startApp();
  const handOver = jest.fn();
  // A lasting reply, so each repeated question gets the same refusal. The HTTP status stays 200;
  // the code under test stands in the body.
  service.mockImplementation(async () => new Response(JSON.stringify({ code, status })));
  const buying = buy({ handOver });
  await jest.advanceTimersByTimeAsync(50_000);
  expect(steps).toEqual(['ordering', 'paying', 'confirming']);
  // Nobody looks at a loader for longer than a minute.
  const again = buy({ handOver });
  // Seventy seconds after the first press and twenty after the second, both stop waiting together:
  // the second press joins the first one's wait and gets no minute of its own.
  await jest.advanceTimersByTimeAsync(20_000);
  const confirming = { end: 'confirming' };
  expect(await Promise.all([buying, again])).toEqual([confirming, confirming]);
  expect([handOver.mock.calls.length, askForOrder.mock.calls.length]).toEqual([0, 1]);
  // "Confirming" is no end yet, so there is neither a success nor a failure to tell.
  expect(snackbarMessage.get()).toBeNull();

  // Later than an order lives no money can come any more.
  await jest.advanceTimersByTimeAsync(16 * 60_000);
  // The message comes long after the screen stopped waiting, so it starts with the title of what
  // was bought.
  expect(snackbarMessage.get()?.message).toMatch(/^Pro Pass: .*We are looking into it/);
  expect(handOver).not.toHaveBeenCalled();
  // The queued success goes before the lasting refusal, so this press meets a service that
  // accepts.
  answer(success);
  expect(await buy()).toEqual({ end: 'paid' });
});

test('what could no longer be had is not called bought, and the player hears where the money is', async () => {
  const { buy, snackbarMessage } = await startApp();
  const message = 'Your money is in your wallet.';
  answer({ code: 200, status: 'payment_returned_to_wallet', message });
  expect(await buy()).toMatchObject({ end: 'returned' });
  // The service's own text is shown as it came, and as an error although the money is not lost:
  // the player did not get the thing.
  expect(snackbarMessage.get()).toMatchObject({ message, type: 'error' });
});

describe('a player who leaves while the order is on its way', () => {
  const leaveWhileOrdering = async (usesWallet: boolean) => {
    const app = await startApp();
    // The player leaves inside the call, after the order went out and before its answer is
    // handled.
    app.askForOrder.mockImplementationOnce(async () => {
      app.player.hasLeft = true;
      // Paid by the wallet, the answer needs no order. For the gateway it brings one, which could
      // be opened if the player were still there.
      return usesWallet ? success : { ...success, data: order };
    });
    const settlement = await app.buy({}, usesWallet);
    return { ...app, settlement };
  };

  test('finds no checkout, and the order is given up', async () => {
    answer(success);
    const { settlement, snackbarMessage } = await leaveWhileOrdering(false);
    // Moving the clock by nothing still lets waiting promises run. The service may be told after
    // the purchase has already settled.
    await jest.advanceTimersByTimeAsync(0);
    expect(settlement).toEqual({ end: 'left' });
    expect(mockOpenCheckout).not.toHaveBeenCalled();
    // The single request is the word of failure, which releases the order at the service.
    expect(calls()).toEqual(['https://quiz/failed']);
    expect(snackbarMessage.get()?.message).toBe('Pro Pass: Payment failed!');
  });

  test('hears what the wallet has paid', async () => {
    const { settlement, snackbarMessage } = await leaveWhileOrdering(true);
    expect(settlement).toEqual({ end: 'paid' });
    expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  });

  test('has pressed all the same: the wallet pays once, also when the order was not out yet', async () => {
    const { buy, player, askForOrder, snackbarMessage } = await startApp();
    // Already gone when the purchase begins. The press counts as their will, and the wallet needs
    // no screen to pay, unlike the checkout.
    player.hasLeft = true;
    askForOrder.mockResolvedValue(success);
    expect(await buy({}, true)).toEqual({ end: 'paid' });
    expect(askForOrder).toHaveBeenCalledTimes(1);
    expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  });

  test.each([
    ['a refusal that only the screen would tell', {}, 'Pro Pass: Something else is on then'],
    ['that they are in already', { status: 'user_already_registered' }, /: Registered Succ/],
  ])('hears of %s', async (_, reply, message) => {
    const { buy, player, askForOrder, snackbarMessage } = await startApp();
    // `reply` is spread last: the second case replaces the status and keeps the message, yet the
    // text shown must come from the status.
    askForOrder.mockImplementation(async () => {
      player.hasLeft = true;
      return { code: 200, status: 'overlap', message: 'Something else is on then', ...reply };
    });
    const tellRefusal = jest.fn();
    await buy({ tellRefusal });
    // The sale's own `tellRefusal` still runs, but with the screen gone it could go unseen, so a
    // short message says it as well.
    expect(tellRefusal).toHaveBeenCalled();
    expect(snackbarMessage.get()?.message).toMatch(message);
  });

  test('buys once, also when they press again while the price of the first press is being read', async () => {
    const { settle, player, askForOrder } = await startApp();
    askForOrder.mockResolvedValue(success);
    let tellPrice = () => {};
    // The promise's executor runs at once, so `tellPrice` is the real resolver by the time it is
    // called. Until then the first purchase has no price.
    const first = settle(() => new Promise<void>((resolve) => (tellPrice = resolve)));
    player.hasLeft = true;
    // The later press knows its price first and could overtake the earlier one. Without a shared
    // lock on the thing both would take 49 from the wallet.
    const second = settle(async () => undefined);
    tellPrice();
    expect(await Promise.all([first, second])).toEqual([{ end: 'paid' }, { end: 'paid' }]);
    // Who is back may not have read of it yet.
    player.hasLeft = false;
    // No time has passed on the fake clock, so this third press comes right upon the payment. It
    // is answered with that payment, and the count of orders stays at one.
    expect(await settle(async () => undefined)).toEqual({ end: 'paid' });
    expect(askForOrder).toHaveBeenCalledTimes(1);
  });

  test('pays as ever once they are back and press again', async () => {
    const { buy, player, askForOrder } = await startApp();
    let arrive = (_reply: ApiResponse) => undefined as void;
    // The order's answer is kept in hand, to arrive after the player has gone and come back.
    askForOrder.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
    const first = buy();
    await jest.advanceTimersByTimeAsync(100);
    player.hasLeft = true;
    await jest.advanceTimersByTimeAsync(100);
    // `hasLeft` is a question asked anew, not an event: when the answer arrives the player is
    // there, so the checkout may open.
    player.hasLeft = false;
    const second = buy();
    arrive({ ...success, data: order });
    answer(success);
    expect(await Promise.all([first, second])).toEqual([{ end: 'paid' }, { end: 'paid' }]);
    // The second press joined the waiting order. Two checkouts here would let the player pay
    // twice.
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
  });
});

// Both ends are certain: the gateway says that no money moved. That is what allows the order to be
// released; silence from the gateway would not.
test.each([
  [{ error: { reason: 'payment_cancelled' } }, { end: 'cancelled' }],
  [{ error: { description: 'Payment failed' } }, { end: 'refused', at: 'checkout' }],
])('a checkout that ends with %j frees the order for the next try', async (failure, end) => {
  const { buy, askForOrder } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce(failure);
  // Answers the report of the failed checkout. The success queued further down answers the report
  // of the paid one.
  answer(success);
  expect(await buy()).toEqual(end);
  expect(calls()).toEqual(['https://quiz/failed']);
  answer(success);
  expect(await buy()).toMatchObject({ end: 'paid' });
  // The released order is not opened again, so the second press asks for a new one.
  expect(askForOrder).toHaveBeenCalledTimes(2);
});

test.each([
  ['“updated”', { code: 200, status: 'updated' }, 200],
  ['an empty record', {}, 200],
  ['nothing', undefined, 204],
  ['errors, for ever', { code: 500, status: 'failure' }, 500],
])(
  'a service that answers the word of a failed checkout with %s sells the thing again',
  async (_, reply, status) => {
    const { buy, askForOrder } = await startApp();
    mockOpenCheckout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
    // Odd replies go to the report of failure alone, and the other requests succeed. `reply &&`
    // leaves the body out for the 204, because a `Response` with that status may not be built with
    // one.
    service.mockImplementation(async (url: string) =>
      url === 'https://quiz/failed'
        ? new Response(reply && JSON.stringify(reply), { status })
        : new Response(JSON.stringify(success)),
    );
    const cancelled = buy();
    // Leaves time for repeated reports where the service keeps answering with errors.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await cancelled).toEqual({ end: 'cancelled' });
    const buying = buy();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await buying).toEqual({ end: 'paid' });
    // However the report was answered, the thing must not stay locked: the next press gets an
    // order of its own.
    expect(askForOrder).toHaveBeenCalledTimes(2);
  },
);

test.each([
  ['not_found', [], { end: 'paid' }],
  ['updated', 'every answer', { end: 'paid' }],
  ['zelk_transaction_success_debit_failed', 'every answer', { end: 'returned' }],
] as const)(
  'what "%s" means after the checkout is for the sale to say',
  async (status, also, end) => {
    // A sale can name the further statuses that mean bought, or accept every answer. An empty list
    // in the table stands for the status under test, so 'not_found' is named by the sale itself.
    const isAlsoBoughtBy = also === 'every answer' ? also : [status];
    const { buy } = await startApp();
    answer({ code: 200, status });
    const report = { url: 'https://quiz/paid', body: {}, isAlsoBoughtBy };
    const verification = { onSuccess: () => report, onFailure: () => report };
    // Even "every answer" does not cover the status of a debit that failed: that one still ends as
    // returned.
    expect(await buy({ verification })).toMatchObject(end);
  },
);

test('who presses again after silence means the same order, until it is answered', async () => {
  const { buy, askForOrder } = await startApp();
  // Counts different keys, not calls. The key is the second argument of `order`, and by it the
  // service can recognise a repeated request.
  const keys = () => new Set(askForOrder.mock.calls.map(([, key]) => key)).size;
  // Three broken tries are what one press makes before it gives up. A fourth would get the default
  // order, and the purchase would not end as refused.
  for (let times = 0; times < 3; times += 1) askForOrder.mockImplementationOnce(offline);
  const silent = buy();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await silent).toMatchObject({ end: 'refused', at: 'order' });
  expect(askForOrder).toHaveBeenCalledTimes(3);
  answer(success);
  // Four requests so far, three silent and one answered, and all carry one key. If the service did
  // book a silent one, it can recognise the repeat.
  expect(await buy()).toEqual({ end: 'paid' });
  expect(keys()).toBe(1);
  answer(success);
  await buy();
  // The answer closed the first wish, so the same press now means a second purchase and gets a
  // second key.
  expect(keys()).toBe(2);
});

test('an order whose answer the app has not lived to hear comes again by its key, while it can be paid', async () => {
  const orderAgain = async () => {
    const { buy, askForOrder } = await startApp();
    // The promise never settles, as if the app were closed before the answer came. The purchase is
    // not awaited for that reason.
    askForOrder.mockReturnValue(new Promise(() => undefined));
    void buy();
    await jest.advanceTimersByTimeAsync(1_000);
    return askForOrder.mock.calls[0][1];
  };
  const key = await orderAgain();
  // The modules were loaded anew in between, so the key can only have come from the store.
  expect(await orderAgain()).toBe(key);
  // After sixteen minutes an order under the old key could no longer be paid, so the key is
  // dropped.
  await jest.advanceTimersByTimeAsync(16 * 60_000);
  expect(await orderAgain()).not.toBe(key);
});

test('who changes a code after silence means another order', async () => {
  const { buy, askForOrder } = await startApp();
  askForOrder.mockImplementation(offline);
  const silent = buy({ terms: { voucherCode: 'MANGO' } });
  await jest.advanceTimersByTimeAsync(5_000);
  await silent;
  // Same `id`, other `terms`. Under the old key the service might answer with the order made for
  // the first code, at that code's price.
  void buy({ terms: { voucherCode: 'GUAVA' } });
  await jest.advanceTimersByTimeAsync(0);
  const keys = askForOrder.mock.calls.map(([, key]) => key);
  expect(keys.at(-1)).not.toBe(keys[0]);
});

describe('a gateway that says nothing', () => {
  // The path enters the list at place 0, so `readOwnedNumber` reads that row alone instead of
  // joining all rows. The date is turned into milliseconds and compared as a number.
  const sale = { owned: { url: 'https://quiz/stock', field: 'passes.0.till' } };
  let till: string | undefined;
  // Runs after the outer `beforeEach` and replaces its broken line: here the service answers
  // throughout, and it is the gateway that is silent.
  beforeEach(() => {
    till = '2026-01-31T10:00:00.000Z';
    service.mockImplementation(async (url: string) => {
      // The history stays empty, so no refund can be found and the pass alone has to tell.
      const data = url.includes('history') ? [] : { passes: [{ till }] };
      return new Response(JSON.stringify({ ...success, data }));
    });
  });
  // What the service does once the gateway's money arrives: the pass runs 30 days longer.
  const buyPass = () => (till = '2026-03-02T10:00:00.000Z');
  // Leaves an order stored and its checkout open without an end. The next `startApp` then meets it
  // as an app does that was closed there.
  const closeAtCheckout = async () => {
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy(sale);
    await jest.advanceTimersByTimeAsync(100);
    // Makes sure that the checkout had opened. Closed any earlier, the test would be about an
    // order without a checkout.
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
  };
  // Of an order that was paid the service must not hear that it has failed.
  afterEach(() => expect(calls()).not.toContain('https://quiz/failed'));

  test.each([new TypeError('Failed to fetch'), { silence: 'lost' }])(
    'its checkout ends with %p: what the player owns tells',
    async (silence) => {
      const { buy, steps, snackbarMessage } = await startApp();
      mockOpenCheckout.mockRejectedValueOnce(silence);
      const buying = buy(sale);
      // A whole minute without a sign, and the player is still not told that it failed: a lost
      // answer may hide a payment.
      await jest.advanceTimersByTimeAsync(60_000);
      expect(steps.at(-1)).toBe('confirming');
      expect(snackbarMessage.get()).toBeNull();
      buyPass();
      await jest.advanceTimersByTimeAsync(60_000);
      expect(await buying).toEqual({ end: 'paid' });
    },
  );

  test.each([
    ['the app runs on', false],
    ['the app is started anew, on a phone whose clock was set forward', true],
  ])('a minute after a checkout is lost its order can be paid: %s', async (_, isRestarted) => {
    const first = await startApp();
    mockOpenCheckout.mockRejectedValueOnce({ silence: 'lost' });
    // Not awaited: this purchase is overtaken by a restart in one of the cases.
    void first.buy(sale);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(first.steps.at(-1)).toBe('confirming');
    let app = first;
    if (isRestarted) {
      // The first run's timers still live in this process. Its player is signed out so that the
      // run counts as closed.
      first.appState.set({ userInfo: null });
      // By the phone's clock the order would now be more than 80 minutes old and long lapsed. Its
      // age has to be taken from the service's time, which has not moved.
      setPhoneForward(80 * 60_000);
      app = await startApp();
      await app.resumePayments();
    }
    // Fifty seconds after the press it is too early for a word; twenty later the minute is over.
    // The restart does not begin it anew.
    await jest.advanceTimersByTimeAsync(20_000);
    expect(app.snackbarMessage.get()).toBeNull();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(app.snackbarMessage.get()?.message).toMatch(/If you have not paid yet/);

    // The checkout answers with its default, a payment, so this press pays the order that was lost
    // before.
    const buying = app.buy(sale);
    await jest.advanceTimersByTimeAsync(1_000);
    expect(await buying).toEqual({ end: 'paid' });
    const orders = mockOpenCheckout.mock.calls.map(([{ order_id }]) => order_id);
    expect(orders).toEqual(['order_1', 'order_1']);
    // With one order asked for and two checkouts, the second must have opened the first one's
    // order. After a restart it came from the store.
    expect(first.askForOrder).toHaveBeenCalledTimes(1);
    if (isRestarted) expect(app.askForOrder).not.toHaveBeenCalled();
  });

  test('an order that was paid before it was opened again is being confirmed, not failed', async () => {
    await closeAtCheckout();
    const { buy, steps, snackbarMessage } = await startApp();
    // The gateway reports an error, but one that says the money is there. Taken as a refusal, it
    // would release a paid order and invite a second payment.
    const description = 'Payment failed because the order is already paid';
    mockOpenCheckout.mockRejectedValueOnce({ error: { description } });
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(steps.at(-1)).toBe('confirming');
    expect(snackbarMessage.get()).toBeNull();
    // The pass arrives while the press still waits, so the end comes back through `buy` and not as
    // a later message.
    buyPass();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await buying).toEqual({ end: 'paid' });
  });

  test('a checkout that has not come to the screen may still come: its order stays', async () => {
    const { buy, askForOrder } = await startApp();
    // 'unopened' differs from 'lost': the player is told at once that it failed and may press
    // again, but the order is not released, as its checkout could still appear.
    mockOpenCheckout.mockRejectedValueOnce({ silence: 'unopened' });
    expect(await buy(sale)).toEqual({ end: 'refused', at: 'checkout' });
    expect(await buy(sale)).toEqual({ end: 'paid' });
    expect(askForOrder).toHaveBeenCalledTimes(1);
  });

  test('who pays in a checkout that came late hears that it was paid', async () => {
    const { buy, answeredLater, snackbarMessage } = await startApp();
    mockOpenCheckout.mockRejectedValueOnce({ silence: 'unopened' });
    await buy(sale);
    // The failure has been told already, and the payment is followed in the background all the
    // same.
    expect(snackbarMessage.get()?.type).toBe('error');
    buyPass();
    await jest.advanceTimersByTimeAsync(60_000);
    // `buy` returned long ago, so the end is told by a message with the title and noted in
    // `answeredLater`.
    expect(snackbarMessage.get()?.message).toBe('Pro Pass: Payment Success');
    expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: true }]);
  });

  test('the app was closed on an unpaid checkout: the same order is opened again, as often as it takes', async () => {
    await closeAtCheckout();
    const { buy, askForOrder } = await startApp();
    // Cancelling a fresh order releases it. This one may have been paid in its earlier checkout,
    // so it is kept and opened once more.
    mockOpenCheckout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
    expect(await buy(sale)).toEqual({ end: 'cancelled' });
    expect(await buy(sale)).toEqual({ end: 'paid' });
    expect(askForOrder).not.toHaveBeenCalled();
    const orders = mockOpenCheckout.mock.calls.map(([{ order_id }]) => order_id);
    // One checkout before the restart and two after it, with no order asked for since. The gateway
    // takes the money for one order once.
    expect(orders).toEqual(['order_1', 'order_1', 'order_1']);
    expect(mockStored.get('openPayments')).toBe('[]');
  });

  test.each([
    ['another code', { terms: { voucherCode: 'MANGO' } }, false],
    ['the wallet in place of the gateway', {}, true],
  ])(
    '%s wants another order, once nobody can have paid the first',
    async (_, change, usesWallet) => {
      await closeAtCheckout();
      const { buy, askForOrder } = await startApp();
      // The stored order cannot serve this press, since the terms or the payer differ. Nor may
      // another be made yet: if the first was paid, the player would pay twice.
      const early = buy({ ...sale, ...change }, usesWallet);
      await jest.advanceTimersByTimeAsync(90_000);
      // Ninety seconds bring no sign of money, so the wait ends without an order. The next press
      // is then free to make one.
      expect(await early).toEqual({ end: 'silent' });
      expect(askForOrder).not.toHaveBeenCalled();
      expect(await buy({ ...sale, ...change }, usesWallet)).toEqual({ end: 'paid' });
      expect(askForOrder).toHaveBeenCalledTimes(1);
    },
  );

  test('an order that has lapsed wants another one', async () => {
    await closeAtCheckout();
    const { buy, askForOrder } = await startApp();
    // Longer than an order can be paid. Opening it again would lead nowhere, so a new one is asked
    // for.
    await jest.advanceTimersByTimeAsync(16 * 60_000);
    expect(await buy(sale)).toEqual({ end: 'paid' });
    expect(askForOrder).toHaveBeenCalledTimes(1);
  });

  test('the app was closed on a checkout that was paid after all: nothing is ordered or paid again', async () => {
    await closeAtCheckout();
    // The money arrives while the app is closed. Before opening the old order again the app reads
    // what the player owns, finds the later date and ends there.
    buyPass();
    const { buy, askForOrder } = await startApp();
    expect(await buy(sale)).toEqual({ end: 'paid' });
    expect(askForOrder).not.toHaveBeenCalled();
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
  });

  test('the next start finds out what was paid, and names it', async () => {
    await closeAtCheckout();
    const { answeredLater, resumePayments, snackbarMessage } = await startApp();
    await resumePayments();
    await jest.advanceTimersByTimeAsync(60_000);
    // The player did not press anything in this run, so nothing is said until there is an end to
    // tell.
    expect(snackbarMessage.get()).toBeNull();
    buyPass();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(snackbarMessage.get()?.message).toBe('Pro Pass: Payment Success');
    expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: true }]);
  });

  // Anywhere between the start and the moment at which the player has read the word.
  test.each([0, 50, 150, 250, 350, 1_000, 3_000])(
    'who presses "Pay" %d ms after that start does not buy a second one',
    async (pressedAfter) => {
      await closeAtCheckout();
      buyPass();
      const { askForOrder, buy, resumePayments } = await startApp();
      const { keyValueStore } = await import('@/platform/keyValueStore');
      // The plain function is taken before the spy replaces it; calling `setItem` inside the
      // replacement would go round in circles.
      const keep = keyValueStore.setItem;
      // Each write takes 100 ms, so the delays in the table fall before, between and after the
      // writes that close the payment. With an instant store those gaps could not be hit.
      jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, value) => {
        await new Promise((resolve) => setTimeout(resolve, 100));
        await keep(key, value);
      });
      void resumePayments();
      // The payment is followed in the background meanwhile. A press may come before its end is
      // known, while it is being stored, or after the player was told.
      await jest.advanceTimersByTimeAsync(pressedAfter);
      const buying = buy(sale);
      await jest.advanceTimersByTimeAsync(1_000);
      expect(await buying).toEqual({ end: 'paid' });
      expect(askForOrder).not.toHaveBeenCalled();
      expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
      // By now they know, and want another one.
      await jest.advanceTimersByTimeAsync(3_000);
      void buy(sale);
      await jest.advanceTimersByTimeAsync(1_000);
      // Well past the three seconds that a message stands, the same press counts as a new wish and
      // brings the first order of this run.
      expect(askForOrder).toHaveBeenCalledTimes(1);
    },
  );

  test('what was never paid is forgotten without a word', async () => {
    await closeAtCheckout();
    const { resumePayments, snackbarMessage } = await startApp();
    await resumePayments();
    // Past the order's life. As no screen had asked the player to wait, its end is kept quiet, but
    // its record goes.
    await jest.advanceTimersByTimeAsync(17 * 60_000);
    expect(snackbarMessage.get()).toBeNull();
    expect(mockStored.get('openPayments')).toBe('[]');
  });
});

test('who pays and closes the app is told at the next start; nobody else is', async () => {
  void (await startApp()).buy();
  // Enough for the checkout to take the money and for the report to fail on the broken line. The
  // payment stays stored as open.
  await jest.advanceTimersByTimeAsync(100);
  const { appState, answeredLater, resumePayments, snackbarMessage } = await startApp();
  appState.set({ userInfo: { userId: 'another', token: 't', name: 'Ravi' } });
  // Forgets the first run's requests but keeps the broken line, so the count below begins with
  // this run.
  service.mockClear();
  await resumePayments();
  // The stored payment belongs to someone else, and the service is not even asked about it:
  // neither its end nor its title may reach this player.
  expect(service).not.toHaveBeenCalled();

  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  answer(success);
  await resumePayments();
  // The payment is followed without being awaited, so the waiting promises need this turn before
  // the message can be read.
  await jest.advanceTimersByTimeAsync(0);
  expect(snackbarMessage.get()).toMatchObject({ type: 'success' });
  expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: true }]);
});

describe('a full phone', () => {
  const fill = async () => {
    // Imported when called, so it has to run after `startApp`: the store is a module too, and the
    // spy must sit on the one that this run uses.
    const { keyValueStore } = await import('@/platform/keyValueStore');
    jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('no space'));
  };

  test('still knows what it has settled, and sells the same thing again', async () => {
    // An old record that can no longer be changed.
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy();
    await jest.advanceTimersByTimeAsync(100);
    const { buy, askForOrder } = await startApp();
    // From here on nothing can be rewritten, and the record of the hanging checkout stays in the
    // store as open. What has become of it is known in memory alone.
    await fill();
    service.mockImplementation(async () => new Response(JSON.stringify(success)));
    expect(await buy()).toEqual({ end: 'paid' });
    expect(await buy()).toEqual({ end: 'paid' });
    // Three checkouts: the hanging one, the same order opened again by the first press, and a new
    // order for the second. If the stored record were believed, the second press would return to
    // the old order and there would be none to ask for.
    expect([askForOrder.mock.calls.length, mockOpenCheckout.mock.calls.length]).toEqual([1, 3]);
  });
});

test('nothing is taken from a wallet whose player has left while the line was down', async () => {
  const { buy, player, askForOrder, snackbarMessage } = await startApp();
  askForOrder.mockImplementation(offline);
  // The order's address stays dead while the history answers with an empty list, so the app can
  // learn that the wallet was not charged.
  service.mockImplementation(async (url: string) => {
    if (url === 'https://quiz/order') throw new Error('no connection');
    return new Response(JSON.stringify({ ...success, data: [] }));
  });
  const buying = buy({ walletFlow: 'pass_purchase' }, true);
  await jest.advanceTimersByTimeAsync(100);
  expect(askForOrder).toHaveBeenCalledTimes(1);
  // In the pause before the next try.
  player.hasLeft = true;
  // A further try would now succeed and take the money. That the count of orders stays at one
  // shows that `hasLeft` is asked again before a repeat.
  askForOrder.mockResolvedValue(success);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buying).toEqual({ end: 'cancelled' });
  expect(askForOrder).toHaveBeenCalledTimes(1);
  // With no request that could have charged the wallet, the purchase is known to have failed, and
  // the player is told so although they are gone.
  expect(snackbarMessage.get()?.type).toBe('error');
});

test('a wallet that holds less than the app believes leaves the rest to the gateway', async () => {
  const { buy } = await startApp();
  // Answers the report after the checkout. The order itself comes from `askForOrder`, which brings
  // one although the wallet was to pay.
  answer(success);
  expect(await buy({ asksForTheRest: true }, true)).toEqual({ end: 'paid' });
  // With `asksForTheRest` such an order is a demand for what is missing. Without it, the same
  // answer counts as paid by the wallet, as the table further down shows.
  expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
});

describe('without a checkout', () => {
  // A success without an order. Its meaning depends on who was to pay: paid for the wallet or a
  // sale that can be free, refused where the gateway was to have an order to open.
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
    // `sale` and `order` come from the table here and hide the outer `order`, which is the record
    // with the gateway's key.
    const buying = (await startApp()).buy({ ...sale, order }, usesWallet);
    // Long enough for the repeated tries of the offline cases to run out.
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toMatchObject(end);
    expect(mockOpenCheckout).not.toHaveBeenCalled();
  });

  const row = { transactionFlow: 'pass_purchase', transactionAmount: 49 };
  test.each([
    ['the payment itself', 0, row, { end: 'paid' }],
    ['an earlier one', -60_000, row, { end: 'refused', at: 'order' }],
    [
      'one for another thing',
      0,
      { ...row, transactionFlow: 'lifeline_pack_purchase' },
      { end: 'refused', at: 'order' },
    ],
  ])('a silent service, and the history shows %s', async (_, bookedAfter, shown, end) => {
    const { buy } = await startApp();
    // Booked by the service's clock. The row from a minute before the press reads as 59 minutes
    // after it on this phone, which is an hour late, so comparing with `Date.now()` would take it
    // for this purchase.
    const createdAt = new Date(serviceNow() + bookedAfter).toISOString();
    const buying = buy({ order: offline, walletFlow: 'pass_purchase' }, true);
    service.mockImplementation(async (url: string) => {
      if (url === 'https://quiz/order') throw new Error('no connection');
      return new Response(JSON.stringify({ ...success, data: [{ createdAt, ...shown }] }));
    });
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toMatchObject(end);
    // A clear answer from the history closes the payment either way, so the next press starts
    // afresh.
    expect(mockStored.get('openPayments')).toBe('[]');
  });
});

describe.each([1_000, 3_000, 4_500, 8_000])('right after a start, with answers of %d ms', (ms) => {
  test.each(['request', 'answer'])('a purchase whose %s gets lost is made once', async (lost) => {
    // Builds the row that the history shows for this purchase. Flow and amount are the same for
    // the old and the new one, so time is all that tells them apart.
    const bookedAt = (createdAt: number) => ({
      transactionFlow: 'pass_purchase',
      transactionAmount: 49,
      createdAt: new Date(createdAt).toISOString(),
    });
    // The same was bought half an hour ago, and the phone is an hour late.
    const rows = [bookedAt(serviceNow() - 1_800_000)];
    service.mockImplementation(async (url: string) => {
      if (url.includes('history')) return new Response(JSON.stringify({ ...success, data: rows }));
      // Jest records a call before it runs the implementation, so the current request is already
      // counted and the first one finds a length of 1. The first order fails in both cases; with a
      // lost answer it has been booked nevertheless.
      const isFirst = calls().filter((called) => called === url).length === 1;
      // A real service may know nothing of the keys of requests.
      if (!isFirst || lost === 'answer') rows.unshift(bookedAt(serviceNow()));
      if (isFirst) throw new Error('no connection');
      return new Response(JSON.stringify(success));
    });
    const answerAtOnce = global.fetch;
    // Half of the delay passes before the service acts and half after. With 8000 ms a purchase is
    // booked 4 seconds after it was sent and heard of 4 seconds later, so sending and booking
    // times differ widely.
    global.fetch = async (...request) => {
      await new Promise((resolve) => setTimeout(resolve, ms / 2));
      const answer = await answerAtOnce(...request);
      await new Promise((resolve) => setTimeout(resolve, ms / 2));
      return answer;
    };
    const { buy } = await startApp();
    const { doPost } = await import('@/core/services/http');
    // The order goes through `doPost` and so through the slowed `fetch`, unlike the mocked order
    // used elsewhere.
    const buying = buy(
      { walletFlow: 'pass_purchase', order: () => doPost('https://quiz/order', {}) },
      true,
    );
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await buying).toEqual({ end: 'paid' });
    // The old row and one new. A lost request has to be sent again to get there; after a lost
    // answer a repeat would add a third, so the history must be read correctly first.
    expect(rows).toHaveLength(2);
  });
});

describe('an order that nobody has paid', () => {
  const DAY = 24 * 3_600_000;
  // What the service holds for the player. `till` is missing until a pass is brought, so the first
  // number read is 0.
  let held: { till?: string; rows: object[] };
  beforeEach(() => {
    held = { rows: [] };
    service.mockImplementation(async (url: string) => {
      // The pass address answers with the whole record, and other requests get the rows as the
      // history.
      const data = url === 'https://quiz/pass' ? held : held.rows;
      return new Response(JSON.stringify({ ...success, data }));
    });
  });
  // `rise` says how far this purchase moves the date, in milliseconds. By it a 30-day pass can be
  // told from one of 90 days.
  const pass = (days: number) => ({
    id: `pass-${days}`,
    owned: { url: 'https://quiz/pass', field: 'till', rise: days * DAY, isDate: true },
  });
  const bringPass = (days: number) => {
    // Days are added to the end of a running pass, or to now if there is none; `|| 0` catches the
    // NaN of a missing date. From nothing, 90 days and then 30 end 120 days from now.
    const start = Math.max(serviceNow(), Date.parse(held.till ?? '') || 0);
    held.till = new Date(start + days * DAY).toISOString();
  };
  const row = { history: 'zelks', type: 'credit', flow: 'purchase', amount: 100 } as const;
  const zelks = { id: 'zelks-100', boughtRow: row };
  // The row says nothing about who paid, so it looks the same whether the Zelks came from the
  // gateway or the wallet.
  const bringZelks = () => {
    const createdAt = new Date(serviceNow()).toISOString();
    held.rows.unshift({ transactionFlow: 'purchase', zelkCount: 100, createdAt });
  };

  test.each([
    ['another pass', pass(30), pass(90), () => bringPass(90), () => bringPass(30)],
    [
      'a week that comes with something else',
      pass(30),
      {},
      () => bringPass(7),
      () => bringPass(30),
    ],
    ['the same Zelks from the wallet', zelks, zelks, bringZelks, bringZelks],
  ])('is not proved by %s', async (_, sale, other, bringOther, bringIt) => {
    const { buy, answeredLater } = await startApp();
    mockOpenCheckout.mockRejectedValueOnce({ silence: 'lost' });
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(90_000);
    expect(await buying).toEqual({ end: 'silent' });
    // The other purchase takes effect inside its own order, while the first payment is still open
    // in the background.
    const order = async () => {
      bringOther();
      return success;
    };
    // `other` can bring its own `id`; the second case has none and keeps 'other'. The third has
    // the same `id` as the lost sale.
    expect(await buy({ id: 'other', ...other, order }, true)).toEqual({ end: 'paid' });
    await jest.advanceTimersByTimeAsync(120_000);
    // Two minutes are enough to look again, and the first payment must still not count as paid: a
    // rise or row that belongs to another purchase proves nothing about it.
    expect(answeredLater.get()).toEqual([]);
    // Its own money may still have come: the gateway takes none again.
    bringIt();
    // The gateway refuses to take the money twice, and by now the right change has come as well,
    // so the press ends as paid.
    const description = 'The payment for this order has already been done';
    mockOpenCheckout.mockRejectedValueOnce({ error: { description } });
    expect(await buy(sale)).toEqual({ end: 'paid' });
  });
});

test('of two phones that pay for one place, the second hears that its money lies in the wallet', async () => {
  const owned = { url: 'https://quiz/place', field: 'hasUserRegistered' };
  // Stands for the registration as the service counts it: 0 without a place, 1 with one.
  let place = 0;
  let isBroken = true;
  service.mockImplementation(async (url: string) => {
    if (url === owned.url) {
      return new Response(JSON.stringify({ ...success, data: { hasUserRegistered: place } }));
    }
    if (url !== 'https://quiz/paid') return new Response(JSON.stringify({ ...success, data: [] }));
    // The first report fails, which leaves the app unsure while the place is already taken. The
    // next one tells where the money went.
    const reply = isBroken ? { status: 'failure' } : { status: 'payment_returned_to_wallet' };
    isBroken = false;
    return new Response(JSON.stringify({ code: 200, ...reply }));
  });
  mockOpenCheckout.mockImplementation(async () => {
    // The other phone gets the place while this one pays, so the number rises without this payment
    // having bought anything.
    place = 1;
    return paid;
  });
  const buying = (await startApp()).buy({ owned });
  await jest.advanceTimersByTimeAsync(5_000);
  // The risen number would speak for paid, but the service's answer about this very payment
  // outweighs it.
  expect(await buying).toMatchObject({ end: 'returned' });
});

test('a phone whose clock is fast calls no payment off that may still be heard of', async () => {
  const owned = { url: 'https://quiz/stock', field: 'count' };
  let count = 1;
  // While this is false the service's time cannot be had. Any answer from `service` turns it on
  // again, so the time comes back a moment after the first contact.
  let tellsTime = true;
  service.mockImplementation(async (url: string) => {
    tellsTime = true;
    const data = url === owned.url ? { count } : [];
    return new Response(JSON.stringify({ ...success, data }));
  });
  const { fetch } = global;
  // Wraps the `fetch` of the outer `beforeEach` and blocks the time alone; the rest passes
  // through.
  global.fetch = jest.fn(async (url, request) => {
    if (url.includes('currentdate') && !tellsTime) throw new Error('no connection');
    return fetch(url, request);
  }) as never;
  mockOpenCheckout.mockReturnValue(new Promise(() => undefined));
  // Without `verification` no report can tell the end, so it hangs on the number that the player
  // owns.
  void (await startApp()).buy({ owned, verification: undefined });
  await jest.advanceTimersByTimeAsync(1_000);

  // The app was closed on the checkout. At the next start the service is heard only a moment later.
  setPhoneForward(80 * 60_000);
  const { resumePayments, answeredLater } = await startApp();
  // Set after the start and before the resume, so the run has to begin without the service's time
  // and has the phone's fast clock alone at hand.
  tellsTime = false;
  void resumePayments();
  await jest.advanceTimersByTimeAsync(10_000);
  // The money shows ten seconds into the run. Had the order been judged by the phone, more than 80
  // minutes old, it would have been given up by now.
  count = 2;
  await jest.advanceTimersByTimeAsync(120_000);
  expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: true }]);
});

describe('where only the gateway tells the service', () => {
  // The path goes through records, not lists, and this purchase raises the number by 20: 10 has to
  // become 30.
  const owned = { url: 'https://quiz/stock', field: 'count.total', rise: 20 };
  const sale = { verification: undefined, owned };
  // Called without a number, `total` drops out of the JSON and is read as 0, as for a player who
  // has never had any.
  const stock = (total?: number) =>
    service.mockImplementation(async (url: string) => {
      const data = url.includes('history') ? [] : { count: { total } };
      return new Response(JSON.stringify({ ...success, data }));
    });
  // An error of the connection, not of the gateway: it leaves open whether money was taken.
  const lose = () => mockOpenCheckout.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  beforeEach(() => void stock(10));

  test('a checkout that was left unpaid leaves nothing open', async () => {
    mockOpenCheckout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
    expect(await (await startApp()).buy(sale)).toEqual({ end: 'cancelled' });
    // The gateway said that it was cancelled, and there is no report to send, so the record can go
    // at once.
    expect(mockStored.get('openPayments')).toBe('[]');
  });

  test.each([
    ['the gateway has the money', () => undefined],
    ['its answer got lost', lose],
    [
      'its answer got lost, and the player has never had any',
      () => {
        stock();
        lose();
      },
    ],
  ])('%s: the thing is bought once the player has it', async (_, end) => {
    const { buy, steps } = await startApp();
    // Prepares the checkout and the stock before the press, since the number is read before any
    // money is taken.
    end();
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(steps.at(-1)).toBe('confirming');
    // From 10 this is the exact rise of 20, and from nothing it is 30. Both are enough for this
    // purchase.
    stock(30);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await buying).toEqual({ end: 'paid' });
  });

  test.each([
    ['the history tells at once', 0],
    ['the history fails at first', 3_000],
  ])('what was gone by then comes back as money: %s', async (_, downFor) => {
    const { buy, snackbarMessage } = await startApp();
    const since = Date.now();
    // One second after the press by the service's clock, so the refund counts as later than the
    // start of this payment and not as one for an earlier purchase.
    const createdAt = new Date(serviceNow() + 1_000).toISOString();
    service.mockImplementation(async (url: string) => {
      // While the history is down, a refund can be neither seen nor ruled out. The risen stock
      // must not be taken for proof in the meantime.
      if (url.includes('history') && Date.now() - since < downFor) throw new Error('no connection');
      // Another phone has paid for the very thing, so it is there.
      const count = { total: mockOpenCheckout.mock.calls.length ? 30 : 10 };
      const refund = { transactionFlow: 'refund', transactionAmount: 49, createdAt };
      const data = url.includes('history') ? [refund] : { count };
      return new Response(JSON.stringify({ ...success, data }));
    });
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(20_000);
    // Both signs are there, and the refund of 49 decides: the money came back, so the rise was not
    // bought with it.
    expect(await buying).toEqual({ end: 'returned' });
    expect(snackbarMessage.get()?.message).toMatch(/money is in your wallet/);
  });

  test('another purchase that raises the same number waits for the end of the first, a minute at most', async () => {
    const { buy, answeredLater } = await startApp();
    lose();
    const first = buy(sale);
    await jest.advanceTimersByTimeAsync(10_000);
    // Raises the same number by 50. If both were open at once, a rise could not be credited to one
    // of them with certainty.
    const second = buy({ ...sale, id: 'other', owned: { ...owned, rise: 50 } });
    await jest.advanceTimersByTimeAsync(40_000);
    // After 50 seconds the single checkout is the first one's; the second press is held back.
    expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await first).toEqual({ end: 'silent' });
    expect(mockOpenCheckout).toHaveBeenCalledTimes(2);
    // From 10 to 60 is the 50 of the second purchase. It would cover the 20 of the first as well,
    // so it has to be credited to one alone.
    stock(60);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await second).toEqual({ end: 'paid' });
    await jest.advanceTimersByTimeAsync(17 * 60_000);
    // The first stays open until its order has lapsed and then ends as unpaid. Had the rise been
    // used twice, it would say paid.
    expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: false }]);
  });

  // Each of the two is looked up in its own rhythm: now and then the lost one comes first.
  test.each([5, 15, 25, 35])('nor does one that comes %d s after its money', async (seconds) => {
    const { buy, answeredLater } = await startApp();
    lose();
    const first = buy(sale);
    await jest.advanceTimersByTimeAsync(100_000);
    // The first has stopped waiting on the screen but is still being looked up in the background,
    // beside the second from here on.
    expect(await first).toEqual({ end: 'silent' });
    const buying = buy({ ...sale, id: 'other', owned: { ...owned, rise: 50 } });
    await jest.advanceTimersByTimeAsync(seconds * 1_000);
    // The rise comes at different points of the two rhythms. Whichever looks first, 50 more must
    // not be taken for the 20 of the lost one.
    stock(60);
    await jest.advanceTimersByTimeAsync(17 * 60_000);
    expect(await buying).toEqual({ end: 'paid' });
    expect(answeredLater.get()).toMatchObject([{ id: 'pass-1', isPaid: false }]);
  });

  test('a stock that stays as it was ends the wait, and the order with its own time', async () => {
    const { buy } = await startApp();
    lose();
    const buying = buy(sale);
    await jest.advanceTimersByTimeAsync(17 * 60_000);
    expect(await buying).toEqual({ end: 'silent' });
    // The wait of the press ended much earlier; the record is kept until the order can no longer
    // be paid, and then goes.
    expect(mockStored.get('openPayments')).toBe('[]');
  });

  test.each([
    [10, 2, 'an unpaid checkout that the app was closed on makes room for a new order'],
    [30, 1, 'one that was paid is not paid again'],
  ])('with a stock of %d after 10 there are %d checkouts: %s', async (total, checkouts) => {
    mockOpenCheckout.mockReturnValueOnce(new Promise(() => undefined));
    void (await startApp()).buy(sale);
    await jest.advanceTimersByTimeAsync(100);
    // Set between closing and the next start: the stock either stayed at 10, so nothing was paid,
    // or rose by the 20 that the first order was for.
    stock(total);
    const buying = (await startApp()).buy(sale);
    await jest.advanceTimersByTimeAsync(100);
    // Counted over both runs. An unchanged stock leads to a second checkout, and a risen one ends
    // the purchase with the first.
    expect(mockOpenCheckout).toHaveBeenCalledTimes(checkouts);
    // Another 20 for the case that pays anew, so that its own purchase can be seen. The other case
    // has its proof already and is not disturbed by more.
    stock(total + 20);
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await buying).toEqual({ end: 'paid' });
  });
});
