/*
 * Plays purchases through the settlement code, with the phone's storage, the checkout and the
 * network replaced by fakes. Each test starts the app, presses, moves the fake clock on and looks
 * at what came of it: openings of the checkout, messages, steps or what was told later. The
 * service is steered through `answers`, which a test may change between two steps. Purchases are
 * started without waiting, since time stands still until a test moves it.
 */
import { getPaymentInfo } from '../../rules/paymentInfo';
import type { Sale } from './sale';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with `mock`. The map lives outside the app's modules, so what is stored outlasts a
 * restart.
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
const order = { apiKey: 'plain', orderId: 'order_1', transactionId: 't1', flowType: 'pass' };
const success = { code: 200, status: 'success' };
const failure = { code: 500, status: 'failure' };
/**
 * The async variant lets promises run between the timers; without it, code that awaits a reply
 * before it sets its next timer would not get on.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

async function startApp() {
  // A fresh module registry empties the queues and maps that the modules keep, as a restart does.
  // The imports have to follow it, so that the test and the app share the same instances.
  jest.resetModules();
  const { appState } = await import('@/core/services/appState');
  const { snackbarMessage } = await import('@/core/services/snackbarRef');
  const { settlePayment } = await import('./settlePayment');
  const { answeredLater, resumePayments } = await import('./resumePayments');
  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  const messages: string[] = [];
  snackbarMessage.subscribe(() => messages.push(snackbarMessage.get()?.message ?? ''));
  // The price is 49: a `wallet` of 20 covers a part, 99 all of it, and 0 leaves the wallet out.
  // `screen` is read at every call, so a test can leave after the press by changing it.
  const buy = (sale: Partial<Sale>, wallet = 0, screen = { hasLeft: false }) =>
    settlePayment(
      {
        ...{ id: 'a', title: 'A', isKeyPlain: true },
        order: async () => ({ ...success, data: order }),
        ...sale,
      },
      async () => getPaymentInfo({ price: 49, wallet, usesWallet: wallet > 0 }),
      { onStep: () => undefined, hasLeft: () => screen.hasLeft },
    );
  const toldPaid = () => answeredLater.get().filter(({ isPaid }) => isPaid);
  return { appState, buy, messages, resumePayments, snackbarMessage, toldPaid };
}

/** What the service answers with, by a part of the address. */
let answers: Record<string, () => object>;
beforeEach(() => {
  jest.useFakeTimers();
  mockStored.clear();
  mockOpenCheckout.mockReset().mockResolvedValue({ razorpay_payment_id: 'p' });
  const currentDate = () => new Date().toISOString();
  // Built anew for each request from the faked Date, so the service's time moves along with
  // `pass`.
  answers = { currentdate: () => ({ ...success, data: { currentDate: currentDate() } }) };
  // The first part found in the address wins. An address without an entry gets a success with an
  // empty list: an answer without news, unlike `failure`, whose 500 stands in the body while the
  // HTTP status stays 200.
  global.fetch = jest.fn(async (url: string) => {
    const found = Object.keys(answers).find((part) => url.includes(part));
    return new Response(JSON.stringify(found ? answers[found]() : { ...success, data: [] }));
  }) as never;
});
afterEach(() => jest.useRealTimers());

const report = (url: string) => () => ({ url, body: {} });
const verification = { onSuccess: report('//paid'), onFailure: report('//failed') };
const till = { url: '//pass', field: 'till', rise: 100, isDate: true };
/**
 * Packs differ in id but watch the same count, so a higher count alone does not tell which of them
 * was bought.
 */
const pack = (rise: number): Partial<Sale> => ({
  ...{ id: `pack-${rise}`, title: `${rise} lifelines`, walletFlow: 'lifeline_pack_purchase' },
  owned: { url: '//stock', field: 'count', rise },
});
const zelks: Partial<Sale> = {
  ...{ id: 'zelks-49', title: '49 zelks', asksForTheRest: true, verification },
  boughtRow: { history: 'zelks', type: 'credit', flow: 'purchase', amount: 49 },
};

const plan = (days: number) => ({ id: `pass-${days}`, owned: till, verification });
/**
 * `times` counts the openings over both purchases: with an empty wallet each opens the checkout, 2
 * in all; with 99 the first is left to the wallet and only the second opens it, 1.
 */
const dead: [name: string, part: string, sales: Partial<Sale>[], wallet: number, times: number][] =
  [
    ['history of the wallet, after a checkout', 'history', [pack(10), pack(50)], 0, 2],
    ['history of the wallet, which was to pay', 'history', [pack(10), pack(50)], 99, 1],
    ['verification', '//paid', [plan(30), plan(90)], 0, 2],
  ];
test.each(dead)(
  'the %s fails for good: another one can be bought after a minute',
  async (_, part, [one, other], wallet, times) => {
    let count = 10;
    answers['//stock'] = () => ({ ...success, data: { count } });
    answers[part] = () => failure;
    mockOpenCheckout.mockImplementation(async () => {
      count += 10;
      return { razorpay_payment_id: 'p' };
    });
    const { buy } = await startApp();
    void buy({ ...one, ...(wallet && { order: async () => failure }) }, wallet);
    // Past the minute of waiting, yet within the 15 minutes an order lives, so the first payment
    // has not simply lapsed when the other is pressed.
    await pass(5 * 60_000);
    void buy(other);
    await pass(5 * 60_000);
    expect(mockOpenCheckout).toHaveBeenCalledTimes(times);
  },
);

test('orders with the wallet fail for good: it can be bought without the wallet', async () => {
  const { buy } = await startApp();
  const askFor: Sale['order'] = async (platform) =>
    platform === 'razorpay' ? { ...success, data: order } : failure;
  void buy({ ...zelks, order: askFor }, 20);
  await pass(10_000);
  void buy({ ...zelks, order: askFor });
  await pass(60_000);
  expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
});

test.each([
  ['was paid', success, 'A: Payment Success'],
  ['came too late', { code: 200, status: 'payment_returned_to_wallet' }, 'in your wallet'],
])('who has pressed for another plan can read that the first %s', async (_, end, word) => {
  const { buy, snackbarMessage } = await startApp();
  answers['//paid'] = () => failure;
  const screen = { hasLeft: false };
  void buy({ id: 'pass-30', owned: till, verification }, 0, screen);
  await pass(5_000);
  screen.hasLeft = true;
  // The second checkout stays open, so no end of B can put a message over that of A.
  mockOpenCheckout.mockReturnValue(new Promise(() => undefined));
  void buy({ id: 'pass-90', title: 'B', owned: till, verification });
  await pass(1_000);
  answers['//paid'] = () => end;
  // Adds up how long the message stands, in steps of 100 ms: more than 1,000 takes at least 11 of
  // the 300 steps, so one that is replaced at once does not pass.
  let readFor = 0;
  for (let ms = 0; ms < 30_000; ms += 100) {
    await pass(100);
    if (snackbarMessage.get()?.message.includes(word)) readFor += 100;
  }
  expect(readFor).toBeGreaterThan(1_000);
});

test('a lost checkout is not called failed as its player has pressed again, and left', async () => {
  const { buy, messages } = await startApp();
  mockOpenCheckout.mockRejectedValueOnce({ silence: 'lost' });
  const screen = { hasLeft: false };
  void buy(zelks, 0, screen);
  await pass(30_000);
  void buy(zelks, 0, screen);
  await pass(10_000);
  screen.hasLeft = true;
  await pass(60_000);
  const row = { transactionFlow: 'purchase', zelkCount: 49, createdAt: new Date().toISOString() };
  answers['zelk/transactions'] = () => ({ ...success, data: [row] });
  await pass(60_000);
  expect(messages).toContain('49 zelks: Payment Success');
  expect(messages).not.toContain('49 zelks: Payment failed!');
});

test('what the gateway tells of after more than a minute is handed over once it is paid', async () => {
  let endSet = 10;
  answers['//sets'] = () => ({ ...success, data: { endSet } });
  const { buy, messages } = await startApp();
  const handOver = jest.fn();
  void buy({
    title: 'Sets 11 to 20',
    owned: { url: '//sets', field: 'endSet', rise: 10 },
    handOver,
  });
  await pass(100_000);
  expect(handOver).not.toHaveBeenCalled();
  endSet = 20;
  await pass(100_000);
  expect(messages).toContain('Sets 11 to 20: Payment Success');
  expect(handOver).toHaveBeenCalledTimes(1);
});

test('another player of the phone does not wait for what the first has paid', async () => {
  const { buy, appState } = await startApp();
  answers.history = () => failure;
  void buy({ ...pack(10), order: async () => failure }, 99);
  await pass(160_000);
  // Only the first character of the id differs, and the app is not restarted, so what it holds in
  // memory for the first player is still there.
  appState.set({ userInfo: { userId: `1${userId.slice(1)}`, token: 't2', name: 'Ravi' } });
  void buy(pack(50));
  await pass(10_000);
  expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
});

test('who has taken the wallet out does not pay from it, though an order with it got lost', async () => {
  const { buy } = await startApp();
  void buy({ ...zelks, order: async () => failure }, 20);
  await pass(10_000);
  // Somebody has won a prize: the wallet could pay all of it by now.
  void buy({
    ...zelks,
    order: async (platform) => (platform === 'razorpay' ? { ...success, data: order } : success),
  });
  await pass(10_000);
  expect(mockOpenCheckout).toHaveBeenCalledTimes(1);
});

test.each(['open', 'lost'])(
  'a checkout of the earlier version, %s and unpaid, is not paid by another pack',
  async (state) => {
    let count = 10;
    answers['//stock'] = () => ({ ...success, data: { count } });
    const { id, title, owned } = pack(10);
    // Its proof is a rise from 10 to 20. The pack of 50 lifts the count to 60, which passes 20 as
    // well, and must not be taken for this one.
    const old = {
      ...{ key: 'k', id, title, owned, userId, state, order, run: 'old', reserved: 0 },
      ...{ since: Date.now() - 60_000, terms: '[null,"extPay",0,49]' },
      proof: { by: 'ownedNumber', before: 10 },
    };
    mockStored.set('openPayments', JSON.stringify([old]));
    const { buy, resumePayments, toldPaid } = await startApp();
    await resumePayments();
    await pass(90_000);
    mockOpenCheckout.mockImplementation(async () => {
      count += 50;
      return { razorpay_payment_id: 'p' };
    });
    void buy(pack(50));
    await pass(200_000);
    expect(toldPaid()).toEqual([]);
  },
);

test('who looks away after the press does not read for good that a paid thing is being confirmed', async () => {
  const { buy } = await startApp();
  const { connection } = await import('@/platform/connection');
  const returns = new Set<(absence: 'long') => void>();
  jest.spyOn(connection, 'onReturn').mockImplementation((hear) => {
    returns.add(hear as never);
    return () => void returns.delete(hear as never);
  });
  // Added to every reading of the faked stopwatch, also of one started before the sleep, so time
  // can pass while no timer fires.
  let slept = 0;
  jest.spyOn(await import('@/platform/stopwatch'), 'startStopwatch').mockImplementation(() => {
    const start = performance.now();
    return () => performance.now() - start + slept;
  });
  answers['//failed'] = () => failure;
  mockOpenCheckout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
  void buy(plan(30));
  await pass(10_000);
  const steps: string[] = [];
  const { settlePayment } = await import('./settlePayment');
  // Called directly, since `buy` throws its steps away.
  const end = settlePayment(
    {
      ...{ ...plan(30), title: 'A', isKeyPlain: true },
      order: async () => ({ ...success, data: order }),
    },
    async () => getPaymentInfo({ price: 49, wallet: 0, usesWallet: false }),
    { onStep: (step) => void steps.push(step), hasLeft: () => false },
  );
  await pass(1_000);
  // The phone is put away for ten seconds, in which its timers stand.
  slept = 10_000;
  // The ten seconds slept are more than the 6 of PATIENCE. Going over a copy keeps the round
  // steady if a listener signs off or on meanwhile.
  [...returns].forEach((hear) => hear('long'));
  await pass(1_000);
  expect(await end).toMatchObject({ end: 'paid' });
  // From here only steps reported after the end count: a late 'confirming' would stay on the
  // screen.
  steps.length = 0;
  await pass(60_000);
  expect(steps).toEqual([]);
});
