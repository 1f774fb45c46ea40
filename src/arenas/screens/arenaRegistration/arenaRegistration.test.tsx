/*
 * Runs the arena registration screen against the real navigation and stores, with the network, the
 * animations and the clock replaced. The mocked `fetch` answers from the mutable `service` object,
 * which a test adjusts to choose balances, refusals or a silence. `open` builds the route stack
 * and renders, `press` and `pass` then move the fake clock on, and the checks read the screen, the
 * current route, the snackbar and the stores. `beforeEach` has to put all this shared state back,
 * because it outlives a single test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { answeredLater } from '@/wallet/services/payment/resumePayments';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { ArenaUserRegistrationController } from './ArenaUserRegistrationController';

jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));

/**
 * The fee of 30 is the border that the balance tests work around: 29 is too little and 30 is
 * enough.
 */
const zelkArena = {
  _id: 'a',
  title: 'Cricket night',
  mcqType: 'arena',
  participationFeeInInr: 30,
  allowedPaymentPlatforms: ['jx_zelk'],
  maxAllowedRegistrations: 25,
};
const cashArena = { ...zelkArena, allowedPaymentPlatforms: ['razorpay', 'jx_wallet'] };

/** `refusals` are its answers to the next registrations; all of them wait for the end of a silence. */
const service = {
  hasUserRegistered: false,
  zelks: 0,
  wallet: 0,
  refusals: [] as object[],
  silence: undefined as Promise<void> | undefined,
};
/**
 * Gets the parsed body of each registration request, so tests can count the requests and look into
 * them.
 */
const registered = jest.fn();

global.fetch = jest.fn(async (url: string, { body }: { body?: string } = {}) => {
  // With no silence set this waits for nothing. The answer is put together only afterwards, so it
  // shows `service` as it is when the silence ends.
  await service.silence;
  const answers: Record<string, () => object> = {
    'zelk/balance': () => ({ data: service.zelks, promotionalZelkBalance: 0 }),
    'amount/total': () => ({ data: { walletAmount: service.wallet } }),
    'search/all/get': () => ({ data: [] }),
    'minimal/detail': () => ({ data: { _id: 'a', hasUserRegistered: service.hasUserRegistered } }),
    'arena/quiz/register': () => {
      registered(JSON.parse(body ?? ''));
      // Refusals are used up from the front, one for each request. Once the list is empty the
      // registration succeeds.
      return service.refusals.shift() ?? {};
    },
  };
  // The first path contained anywhere in the address wins, so no path here may be part of an
  // address meant for another.
  const name = Object.keys(answers).find((path) => url.includes(path));
  // A request nobody has planned for rejects, as `fetch` does without a network.
  if (!name) throw new Error('no connection');
  // The answer is spread last, so the `status` of a refusal replaces 'success' while the code
  // stays 200.
  return new Response(JSON.stringify({ code: 200, status: 'success', ...answers[name]() }));
}) as never;

/**
 * The async form lets promises settle between timers, and `act` applies the state updates that
 * follow from them.
 */
const pass = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (id: string) => {
  fireEvent.press(screen.getByTestId(id));
  await pass();
};
const routeName = () => navigation.getCurrentRoute().name;

/**
 * The arena list lies below the registration, so that a pop has somewhere to land.
 */
async function open(quiz: object) {
  navigation.reset([
    { name: routes.arenaList },
    { name: routes.arenaRegistration, params: { data: { quiz } } },
  ]);
  // The route is handed over once, by hand. Later navigation changes the current route but leaves
  // this tree mounted, which is why tests that leave also call `unmount`.
  const screens = render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <ArenaUserRegistrationController />
      <BottomSheetHost />
    </RouteContext>,
  );
  await pass(200);
  return screens;
}

beforeEach(() => {
  // The fake clock must be in place before anything renders, or timers started by the screen would
  // run in real time.
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
  generalSlice.clearGeneralData();
  snackbarMessage.set(null);
  answeredLater.set([]);
  registered.mockClear();
  // A new `refusals` array is needed each time, since `shift` empties the old one in place.
  Object.assign(service, { zelks: 100, wallet: 100, refusals: [], silence: undefined });
  service.hasUserRegistered = false;
});
afterEach(() => jest.useRealTimers());

test('each balance is measured by itself, and again when it changes', async () => {
  Object.assign(service, { zelks: 29, wallet: 100 });
  const { unmount } = await open(zelkArena);
  expect(screen.getByTestId('arenaPayment.error')).toHaveTextContent(
    'Your zelk balance is too low',
  );
  expect(screen.getByTestId('payment.pay')).toBeDisabled();
  // Writing to the store is enough to lift the error: 30 zelks now cover the fee of 30, and
  // nothing is loaded in between.
  act(() => generalSlice.updateZelksAmount(30));
  expect(screen.queryByTestId('arenaPayment.error')).toBeNull();
  expect(screen.getByTestId('payment.pay')).toBeEnabled();
  unmount();

  Object.assign(service, { zelks: 100, wallet: 29 });
  await open(cashArena);
  expect(screen.queryByTestId('arenaPayment.error')).toBeNull();
  await press('arenaPayment.jx_wallet');
  expect(screen.getByTestId('arenaPayment.error')).toHaveTextContent(
    'Insufficient wallet balance!',
  );
  // The wallet still holds 29, but that does not count against a payment by another platform.
  await press('arenaPayment.razorpay');
  expect(screen.queryByTestId('arenaPayment.error')).toBeNull();
});

test('a paid place leads to the lobby after a moment, but nobody who has left', async () => {
  const { unmount } = await open(zelkArena);
  // What the service reports from here on: 100 less the fee of 30.
  service.zelks = 70;
  await press('payment.pay');
  expect(registered.mock.calls).toMatchObject([[{ mcqId: 'a', paymentPlatform: 'jx_zelk' }]]);
  expect(generalSlice.get().zelkAmount).toBe(70);
  // `press` has already taken 50 ms, so this ends at 2,950 ms and the next step at 3,150 ms. The
  // lobby has to open between the two.
  await pass(2_900);
  expect(routeName()).toBe(routes.arenaRegistration);
  await pass(200);
  expect(routeName()).toBe(routes.prizedQuizLobby);
  unmount();

  const second = await open(zelkArena);
  await press('payment.pay');
  // Leaves within the waiting time. The 4,000 ms below outlast it, so a timer still running would
  // show up as a wrong route.
  act(() => navigation.pop());
  second.unmount();
  await pass(4_000);
  expect(routeName()).toBe(routes.arenaList);
});

test('whoever waits too long for the service leaves, and hears that they are in', async () => {
  const { unmount } = await open(zelkArena);
  let answer = () => {};
  // Set after `open`, so the loading of the screen is answered and the requests from the payment
  // on are held back.
  service.silence = new Promise((resolve) => (answer = resolve));
  await press('payment.pay');
  await pass(3_000);
  await press('wayOut');
  expect(routeName()).toBe(routes.arenaList);
  unmount();
  // The answer comes when the screen is already unmounted, so the message cannot depend on the
  // screen still being there.
  answer();
  await pass();
  expect(registered).toHaveBeenCalledTimes(1);
  expect(snackbarMessage.get()?.message).toBe('Cricket night: Payment Success');
});

// The last row stands for a status without a text of its own: the player then reads the message
// the service sent.
test.each([
  ['insufficient_balance', zelkArena, 'Your zelk balance is too low'],
  ['wallet_insufficient_balance', cashArena, 'Insufficient wallet balance!'],
  ['mcq_registration_not_allowed', zelkArena, /^Oops! Registration in this quiz is not allowed/],
  ['something_else', zelkArena, 'Not today'],
])('%s is told for what it is', async (status, arena, text) => {
  service.refusals = [{ status, message: 'Not today' }];
  await open(arena);
  // The wallet has to be picked first, whereas the zelk arena has a single platform and needs no
  // choice.
  if (arena === cashArena) await press('arenaPayment.jx_wallet');
  await press('payment.pay');
  expect(snackbarMessage.get()?.message).toMatch(text);
  expect(screen.getByTestId('payment.pay')).toBeEnabled();
});

test('whoever was in before they signed in here is not asked for the fee', async () => {
  service.hasUserRegistered = true;
  await open(zelkArena);
  expect(screen.getByTestId('arena.settingUp')).toBeOnTheScreen();
  expect(registered).not.toHaveBeenCalled();
});

test('whoever is in already pays nothing more; overlapping quizzes want the player’s word', async () => {
  const startDate = new Date().toISOString();
  const data = { token: 'yes', overlappingMcqs: [{ ...zelkArena, _id: 'b', startDate }] };
  const overlap = { status: 'user_already_registered_for_overlapping_quizzes', data };
  // One answer for each request: the first overlap is cancelled, the second is confirmed, and the
  // third answers the request that carries the token.
  service.refusals = [overlap, overlap, { status: 'user_already_registered' }];
  await open(zelkArena);
  await press('payment.pay');
  await press('overlap.cancel');
  await press('payment.pay');
  await press('overlap.register');
  expect(registered.mock.calls.map(([{ registrationToken }]) => registrationToken)).toEqual([
    undefined,
    undefined,
    'yes',
  ]);
  expect(screen.getByTestId('arena.settingUp')).toBeOnTheScreen();
  expect(generalSlice.get().zelkAmount).toBe(100);
});

test('an arena that is gone is not tried for ever: the player hears it, and is led back', async () => {
  service.refusals = [{ status: 'not_found' }];
  await open(zelkArena);
  await press('payment.pay');
  expect(snackbarMessage.get()?.message).toBe('This arena is no longer there.');
  expect(routeName()).toBe(routes.arenaList);
});

test('who was invited into a private arena by a link is let in by its code', async () => {
  await open({ ...zelkArena, inviteType: 'private', lobbyJoiningCode: 'ABC234' });
  await press('payment.pay');
  // `beforeEach` does not clear `fetch`, so calls of earlier tests may be in this list. The code
  // ABC234 is used here alone, and the last registration is the one just made, so the comparison
  // still holds.
  const addresses = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  const search = addresses.findIndex((address) => address.endsWith('&ljc=ABC234'));
  expect(search).toBeGreaterThan(-1);
  expect(addresses.findLastIndex((one) => one.includes('quiz/register'))).toBeGreaterThan(search);
});
