/*
 * Runs the whole registration screen against a small service that stands behind `fetch`. Each test
 * sets up `service` first, then opens the screen, presses buttons by their test id and checks what
 * is on screen, in the stores and in the requests to register. Time is faked, so waits have to be
 * advanced by hand through `settle`, `press` or the timers themselves. The stores outlive a test,
 * which is why `beforeEach` empties them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { leavePlaces } from '@/core/services/ownPlaces';
import type { Mcq } from '@/core/services/records/mcq';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { saleIdOf } from '@/quiz/services/registeredQuiz';
import { openPayments } from '@/wallet/services/payment/openPayments';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { PrizedQuizRegistrationController } from './PrizedQuizRegistrationController';

const HOUR = 3_600_000;
/**
 * Hours from now as an ISO string; a negative number lies in the past.
 */
const at = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
/**
 * Starts in one hour and ends in two, so registration is open. The fee of 25 and the count of 7
 * are what the amounts and counts below are reckoned from.
 */
const quiz = {
  _id: 'q',
  title: 'Monsoon Trivia',
  mcqType: 'general',
  isPrized: true,
  participationFeeInInr: 25,
  registrationCount: 7,
  startDate: at(1),
  endDate: at(2),
};
/**
 * Takes 100% off the fee, but at most 10: of 25 there remain 15. The benefits are text that cannot
 * be parsed, which the screen has to bear.
 */
const plan = {
  _id: 'month',
  durationInDays: 30,
  displayPrice: 149,
  originalPrice: 249,
  benefits: 'not JSON',
  applicableFlowDiscountsMap: { prized_quiz_registration: 100 },
  applicableFlowFeeFreeUptoMap: { prized_quiz_registration: 10 },
  limitedBenefitsApplicableFlowMap: { prized_quiz_registration: false },
};
const pass = { _id: 'pass', plansInfo: { plan }, applicableFlows: ['prized_quiz_registration'] };

/**
 * Valid from an hour ago until nine hours from now, which covers the quiz from start to end.
 */
const membership = {
  passPlanId: 'month',
  passValidFrom: at(-1),
  passValidTill: at(9),
  passSnapshot: { plansInfo: { plan } },
};

/** A small quiz service: `refusals` are its answers to the next registrations. */
const service = {
  quiz: quiz as object,
  wallet: 0,
  refusals: [] as object[],
  offers: [] as object[],
  // Runs while a registration is being answered; a test puts in here what the purchase changes at
  // the service.
  bought: () => undefined as unknown,
  /** The player's passes, and what they have saved. */
  orders: [] as object[],
  savingsInfo: undefined as object | undefined,
  /** What is asked there is never answered. */
  silent: / /,
  /** And there after five seconds. */
  slow: / /,
};
/**
 * Gets the parsed body of each registration that the service has taken up, refused ones included.
 */
const registered = jest.fn();

// Picks the answer by a piece of the URL. An unknown URL fails like a lost connection, so a
// request that is not planned for shows itself as an error.
global.fetch = jest.fn(async (url: string, { body }: { body?: string } = {}) => {
  const answers: Record<string, () => object> = {
    // Asked for its data alone.
    'minimal/detail/get': () => ({ status: 'updated', data: service.quiz }),
    'amount/total': () => ({ data: { walletAmount: service.wallet } }),
    'discount/get': () => ({ data: { eligibleDiscounts: service.offers } }),
    'recommended/get': () => ({ data: { recommendedPassPlan: pass } }),
    'active/all/get': () => ({
      data: { passes: [{ ...pass, orders: service.orders, savingsInfo: service.savingsInfo }] },
    }),
    'mcq/register': () => {
      // Recorded only when the answer is made. With a slow URL that is five seconds after the
      // request, so until then the mock counts no call.
      registered(JSON.parse(body ?? ''));
      service.bought();
      // Each refusal is used once, in order. When none is left, the empty object leaves the status
      // at 'success'.
      return service.refusals.shift() ?? {};
    },
  };
  const name = Object.keys(answers).find((path) => url.includes(path));
  // Tested before the other cases, so a silent URL hangs even if it is slow too. The patterns `/
  // /` that are set by default look for a space, which matches none of the paths above.
  if (service.silent.test(url)) return new Promise(() => {});
  if (!name) throw new Error('no connection');
  if (service.slow.test(url)) await new Promise((resolve) => setTimeout(resolve, 5_000));
  // The answer is made after the wait, so it shows the service as it is by then. It is spread
  // last, so that a status of its own replaces 'success'.
  return new Response(JSON.stringify({ code: 200, status: 'success', ...answers[name]() }));
}) as never;

/**
 * Fifty milliseconds of faked time, in steps that let promises settle in between. Far less than
 * the five seconds of a slow answer, so these stay pending.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
/**
 * Waits after the press, so what follows can be checked at once, except for slow or silent
 * answers.
 */
const press = async (id: string) => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const storedQuiz = () => quizOf('q')(quizzesSlice.get());

/**
 * Opens the screen above home, with `data` added to what the route carries. The wallet in the
 * store starts at the amount the service has, so a test has to set `service.wallet` before it
 * calls this.
 */
async function open(data: object = {}) {
  leavePlaces();
  navigation.reset([
    { name: routes.home },
    { name: routes.prizedQuizRegistration, params: { data: { mcqId: 'q', ...data } } },
  ]);
  generalSlice.updateWalletAmount(service.wallet);
  const screens = render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PrizedQuizRegistrationController />
      <BottomSheetHost />
    </RouteContext>,
  );
  // By now the answers that are neither slow nor silent have come in, and a registration that
  // needs no press has run.
  await settle();
  return screens;
}

// Fake timers come first, so that everything after them runs on faked time. The stores are emptied
// and the service goes back to a fee of 25, no offers, no passes and an empty wallet.
beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
  passSlice.clearPassData();
  quizzesSlice.clearAllQuizzesData();
  snackbarMessage.set(null);
  registered.mockClear();
  Object.assign(service, {
    quiz,
    wallet: 0,
    refusals: [],
    offers: [],
    orders: [],
    savingsInfo: undefined,
    bought: () => undefined,
    silent: / /,
    slow: / /,
  });
  // Forgets the calls but keeps the service behind it.
  jest.mocked(global.fetch).mockClear();
});
// Gives the real clock back, as the next `beforeEach` fakes it anew.
afterEach(() => jest.useRealTimers());

// With a fee of 0 there is nothing to choose, so opening the screen is enough. The quiz with its
// prizes is put into the store beforehand, to see that the registration adds to it and does not
// replace it.
test('a free quiz registers by itself, and is there when the next screen draws', async () => {
  service.quiz = { ...quiz, participationFeeInInr: 0 };
  const prizes = { prizePoolDistributionInfo: { '1': 100 } };
  quizzesSlice.setPrizedQuizDetail(normalizeArrayData([{ ...(service.quiz as Mcq), ...prizes }]));
  const { unmount } = await open();
  expect(registered).toHaveBeenCalledTimes(1);
  expect(registered.mock.calls[0][0]).toMatchObject({ mcqId: 'q', paymentPlatform: 'jx_zelk' });
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizRegistrationSuccess);
  // The store is read after the screen has gone, as the next screen would find it. The count has
  // gone from 7 to 8.
  unmount();
  expect(storedQuiz()).toMatchObject({
    hasUserRegistered: true,
    registrationCount: 8,
    // Of which the answer said nothing: the screen below shows them.
    ...prizes,
  });
  // Nothing is to be paid, so the wallet is not even asked for.
  const urls = jest.mocked(global.fetch).mock.calls.map(([url]) => url);
  expect(urls).not.toContainEqual(expect.stringContaining('amount/total'));
});

// Opened twice with the same offer, first without a pass and then with one. Half of 25 is 12.5,
// which is what the first opening shows as saved.
test('whoever turns out to be a member gets the discount, and no offer of a pass', async () => {
  const offer = { discountPercent: 50, discountToken: 't' };
  service.offers = [{ ...offer, discountType: 'prized_mcq_early_bird_registration' }];
  await open();
  expect(screen.getByTestId('passOffer.button')).toBeVisible();
  expect(screen.getByTestId('registration.offer')).toHaveTextContent(/Saved ₹12.5/);
  screen.unmount();

  // Now the pass counts: 25 less 10 is 15, although the offer would save more. The offer is still
  // shown, but as a percentage, and the `$` makes sure that no 'applied' follows the code.
  service.orders = [membership];
  await open();
  expect(screen.queryByTestId('passOffer.button')).toBeNull();
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹15');
  expect(screen.getByTestId('registration.offer')).toHaveTextContent(/50% Off EARLYBIRD$/);
});

// The route brings a pending discount, which is tried without a press. The one refusal must not
// start a second try: the call count stays at 1, and the player sees the full 25.
test('after a refused discount nothing registers by itself, and the full price is due', async () => {
  service.refusals = [{ status: 'invalid_prized_mcq_discount' }];
  const quizathonDiscountInfo = { status: 'pending', discountToken: 'sponsor' };
  const registerOtherInfo = { isQuizathonSponsorVideoSeen: true, quizathonDiscountInfo };
  const { unmount } = await open({ registerOtherInfo });
  expect(registered).toHaveBeenCalledTimes(1);
  expect(registered.mock.calls[0][0]).toMatchObject({ discountToken: 'sponsor' });
  expect(snackbarMessage.get()?.message).toBe('Offer expired or not applicable');
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹25');
  // The object came in with the route, and the screen must leave it as it was.
  expect(quizathonDiscountInfo.status).toBe('pending');
  // A refused registration leaves no trace of the quiz in the store either.
  unmount();
  expect(storedQuiz()).toBeUndefined();
});

// The pass is added before paying, so 25 less 10 plus 149 makes 164, and the wallet of 200 would
// cover it. The refusal counts as being registered, but not as a purchase: the success screen
// comes, while the count stays at 7, the wallet at 200 and no pass is stored.
test('whoever is registered already pays nothing and gets no pass', async () => {
  service.wallet = 200;
  service.refusals = [{ status: 'user_already_registered' }];
  await open();
  await press('passOffer.button');
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹164');
  await press('payment.pay');
  expect(registered.mock.calls[0][0]).toMatchObject({ passId: 'pass', passPlanId: 'month' });
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizRegistrationSuccess);
  expect(storedQuiz()).toMatchObject({ hasUserRegistered: true, registrationCount: 7 });
  expect(passSlice.get().passInfo.passPurchasedInfo).toBeUndefined();
  expect(generalSlice.get().walletAmount).toBe(200);
});

// The request for the wallet hangs while the screen opens, and the stored amount is cleared too,
// so the amount is unknown at the press. The service answers again by then, and its 200 cover the
// fee of 25, so the payment has to go through the wallet.
test('whoever pays before the wallet is known pays from it all the same', async () => {
  service.wallet = 200;
  service.silent = /amount\/total/;
  await open();
  act(() => generalSlice.clearGeneralData());
  service.silent = / /;
  await press('payment.pay');
  expect(registered.mock.calls[0][0]).toMatchObject({ paymentPlatform: 'jx_wallet' });
});

// The wallet holds just the 164 that quiz and pass cost together.
test('a pass that is bought along counts at once, as the service has it', async () => {
  service.wallet = 164;
  await open();
  await press('passOffer.button');
  // Changes the service before it answers, so whatever is asked after the registration finds the
  // wallet empty and the pass there. The savings of 10 are known to the service alone, so finding
  // them in the store shows that the pass was asked for anew.
  service.bought = () =>
    Object.assign(service, { wallet: 0, orders: [membership], savingsInfo: { totalSavings: 10 } });
  await press('payment.pay');
  expect(registered.mock.calls[0][0]).toMatchObject({ paymentPlatform: 'jx_wallet' });
  expect(passSlice.get().passInfo.passPurchasedInfo).toMatchObject({
    planId: 'month',
    totalSavings: 10,
  });
  expect(generalSlice.get().walletAmount).toBe(0);
});

// The same purchase, but `bought` does nothing here, so the list goes on without an order. The
// plan still has to be in the store after paying, though the service does not name it.
test('a pass that is bought along counts at once, though the list of passes lags', async () => {
  service.wallet = 164;
  await open();
  await press('passOffer.button');
  await press('payment.pay');
  expect(passSlice.get().passInfo.passPurchasedInfo).toMatchObject({ planId: 'month' });
});

// At first the pass lowers 25 to 15. It is then paused behind the screen's back, from half an hour
// ago until eight hours from now, which spans the quiz and takes the discount away.
test('another price than the one on the screen is shown, and nothing is taken', async () => {
  service.wallet = 100;
  service.orders = [membership];
  await open();
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹15');
  // On another phone.
  const pause = { isPaused: true, pausedFrom: at(-0.5), pausedTill: at(8) };
  service.orders = [{ ...membership, ...pause }];
  // The first press only brings the new price and a message. The second press agrees to the 25 on
  // the screen, so that one registers.
  await press('payment.pay');
  expect(registered).not.toHaveBeenCalled();
  expect(snackbarMessage.get()?.message).toMatch(/amount to pay has changed/);
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹25');
  await press('payment.pay');
  expect(registered).toHaveBeenCalledTimes(1);
});

// The first opening makes the membership known and is closed again. On the second, whatever has
// 'discount' or 'pass' in its URL never answers, so the 15 can only come from what was known
// before.
test('with a pass and offers that nobody can read, what was last known is due and can be paid', async () => {
  service.wallet = 100;
  service.orders = [membership];
  (await open()).unmount();
  service.silent = /discount|pass/;
  await open();
  // The screen does not wait for ever: after five seconds the price is there. The press gets the
  // same time below, as it may meet the same silence.
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹15');
  await press('payment.pay');
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(registered).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizRegistrationSuccess);
});

// Offers take five seconds, and so does registering. The press falls before the offer arrives, and
// the registration is still on its way when it does.
test('a discount that comes late lowers the price while the player is choosing, not what they have pressed', async () => {
  const offer = { discountPercent: 50, discountToken: 'half' };
  const shows = (price: string) =>
    expect(screen.getByTestId('payment.due')).toHaveTextContent(price);
  service.wallet = 100;
  service.offers = [{ ...offer, discountType: 'prized_mcq_early_bird_registration' }];
  service.slow = /discount|mcq\/register/;
  service.refusals = [{ status: 'payment_required' }];
  await open();
  // With the 50 milliseconds of `open` this is just short of the five seconds, so the full price
  // still stands.
  await act(() => jest.advanceTimersByTimeAsync(4_500));
  shows('₹25');
  await press('payment.pay');
  // The offer has come in by now, about 5.6 seconds after opening, but the price stays at the 25
  // that was pressed. The slow registration has not been recorded yet.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  shows('₹25');
  expect(registered).not.toHaveBeenCalled();
  // The service has refused, so the player chooses anew.
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  shows('₹12.5');
  await press('payment.pay');
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  // The first try went out without a discount, the second with the one that was on the screen by
  // then.
  const tokens = registered.mock.calls.map(([{ discountToken }]) => discountToken);
  expect(tokens).toEqual([undefined, 'half']);
  screen.unmount();

  // The same wait without a press: as soon as the offer is there, half of 25 is due.
  service.slow = /discount/;
  await open();
  await act(() => jest.advanceTimersByTimeAsync(4_500));
  shows('₹25');
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  shows('₹12.5');
});

// A payment with an open order is stored before the screen opens, under the sale id of this quiz
// and for the user set above. Its price is bound to the order, so the offer that comes after five
// seconds must not change the 25.
test('an order that can still be paid keeps its price when a discount comes late', async () => {
  const userId = appState.getUser()?.userId ?? '';
  const named = { key: 'k', id: saleIdOf('q'), title: quiz.title };
  const order = { apiKey: 'k', orderId: 'o', transactionId: 't', flowType: 'mcq' };
  await openPayments.begin({ ...named, userId, since: Date.now(), state: 'open', order });
  service.offers = [{ discountPercent: 50, discountToken: 'half' }];
  service.slow = /discount/;
  await open();
  await act(() => jest.advanceTimersByTimeAsync(6_000));
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹25');
  // Nothing in `beforeEach` clears open payments, so the test takes its own away, or the next one
  // would find it.
  await openPayments.drop(named);
});

// The service refuses twice for the overlap and hands out a token each time. Cancelling must throw
// the token away, so the second press asks again without it; only the yes in the dialog sends it,
// and the third try goes through.
test('only a yes to overlapping quizzes counts for the next try', async () => {
  const status = 'user_already_registered_for_overlapping_quizzes';
  const data = { token: 'yes', overlappingMcqs: [{ ...quiz, _id: 'other', title: 'Same hour' }] };
  service.wallet = 25;
  service.refusals = [
    { status, data },
    { status, data },
  ];
  await open();
  await press('payment.pay');
  expect(screen.getByText('Same hour')).toBeOnTheScreen();
  await press('overlap.cancel');
  await press('payment.pay');
  expect(screen.getByText('Same hour')).toBeOnTheScreen();
  await press('overlap.register');
  expect(registered.mock.calls.map(([{ registrationToken }]) => registrationToken)).toEqual([
    undefined,
    undefined,
    'yes',
  ]);
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizRegistrationSuccess);
});
