/*
 * Runs the whole registration, from controller to stores and navigation, against a small fake
 * service behind `fetch`. Each test sets the answers of that service, opens the screen with one or
 * two quizzes, moves the fake clock and then looks at the screen, the stored quizzes and the calls
 * to register. The service is one shared object, so its answers are put back before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { leavePlaces } from '@/core/services/ownPlaces';
import type { Mcq } from '@/core/services/records/mcq';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { passSlice } from '@/core/store/pass';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { textKeys } from '@/texts/textKeys';
import { QuizathonRegistrationController } from './QuizathonRegistrationController';

const HOUR = 3_600_000;
/**
 * Relative to the real clock when the file loads, and to the fake one inside a test.
 */
const at = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
const quizathon = { _id: 'event', title: 'Bright Sparks', startDate: at(-1), endDate: at(9) };
/**
 * By default a quiz begins in an hour, costs 25 and has 7 registrations; `change` comes last and
 * so overrides any of these.
 */
const quizNamed = (_id: string, change: object = {}) => ({
  _id,
  status: 'active',
  registrationCount: 7,
  participationFeeInInr: 25,
  startDate: at(1),
  endDate: at(2),
  ...change,
});
const free = { participationFeeInInr: 0 };
const isIn = { hasUserRegistered: true };
const hasBegun = { startDate: at(-1) };

/** A small quiz service; `refusal` is its answer to the registration. */
const service = {
  quizzes: [] as unknown,
  refusal: {},
  /** What is asked there is never answered. */
  silent: / /,
  passes: [] as object[],
};
const registered = jest.fn();

// Stands in for the network in all tests. A request is matched by a part of its address, and the
// first matching entry answers.
global.fetch = jest.fn(async (url: string, { body }: { body?: string } = {}) => {
  const answers: Record<string, () => object> = {
    // Asked for its data alone.
    'prized/all/get': () => ({ status: 'updated', data: service.quizzes }),
    'pass/active/all/get': () => ({ data: { passes: service.passes } }),
    'recommended/get': () => ({ data: { recommendedPassPlan: service.passes[0] } }),
    'amount/total': () => ({ data: { walletAmount: 100 } }),
    'prized/register': () => {
      registered(JSON.parse(body ?? ''));
      return service.refusal;
    },
  };
  const name = Object.keys(answers).find((path) => url.includes(path));
  // Comes before the check for unknown addresses, so a silenced request hangs instead of failing.
  // The default pattern matches only an address with a space in it.
  if (service.silent.test(url)) return new Promise(() => {});
  if (!name) throw new Error('no connection');
  // With a pass on sale, the recommendation takes 5 seconds, which lets a test look at the screen
  // before and after it arrives.
  if (service.passes.length && name === 'recommended/get')
    await new Promise((resolve) => setTimeout(resolve, 5_000));
  // The answer is spread last, so a `status` of its own replaces `success`; that is how a refusal
  // gets through. It is also worked out only now, after any wait.
  return new Response(JSON.stringify({ code: 200, status: 'success', ...answers[name]() }));
}) as never;

/**
 * Moves the fake clock by 50 ms and lets pending promises run, enough for answers that come at
 * once but not for the slow recommendation.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
const stored = (id: string) => quizOf<Mcq>(id)(quizzesSlice.get());
const screenName = () => navigation.getCurrentRoute().name;

/**
 * Puts the same quizzes into the service and the store, then draws the controller for the current
 * route. Ids are given by position, so at most two quizzes fit, named `a` and `b` in that order.
 */
async function open(...quizzes: object[]) {
  service.quizzes = quizzes;
  // The page of the event has them too.
  const ids = ['a', 'b'];
  const itemById = Object.fromEntries(quizzes.map((quiz, index) => [ids[index], quiz as Mcq]));
  quizzesSlice.setQuizathonQuizzesList({ itemById, itemIds: ids.slice(0, quizzes.length) });
  navigation.reset([
    { name: routes.home },
    { name: routes.quizathonsRegister, params: { data: { quizathon } } },
  ]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <QuizathonRegistrationController />
    </RouteContext>,
  );
  await settle();
}

// `service.quizzes` is not reset here because `open` sets it each time. The stores are cleared
// since they outlive a test, and a quiz marked as registered would otherwise carry over.
beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
  passSlice.clearPassData();
  leavePlaces();
  quizzesSlice.clearAllQuizzesData();
  registered.mockClear();
  Object.assign(service, { refusal: {}, silent: / /, passes: [] });
});
afterEach(() => jest.useRealTimers());

// Quiz `b` has begun, so only `a` counts. Its fee is 0, which registers without a press and raises
// its count from 7 to 8.
test('where nothing is due the player is in at once, in what is ahead alone', async () => {
  await open(quizNamed('a', free), quizNamed('b', { ...free, ...hasBegun }));
  expect(registered).toHaveBeenCalledTimes(1);
  expect(registered.mock.calls[0][0]).toMatchObject({
    quizathonId: 'event',
    paymentPlatform: 'jx_wallet',
  });
  expect(screenName()).toBe(routes.quizathonsRegistrationSuccess);
  expect(stored('a')).toMatchObject({ hasUserRegistered: true, registrationCount: 8 });
  expect(stored('b')).not.toMatchObject(isIn);
});

// Once because the only quiz has begun, once because the player is in both already. The second
// case goes straight on to the success screen without a request.
test('nobody registers for nothing', async () => {
  await open(quizNamed('a', hasBegun));
  expect(screen.getByTestId('quizathonRegistration.closed')).toBeVisible();
  screen.unmount();
  await open(quizNamed('a', isIn), quizNamed('b', { ...isIn, ...free }));
  expect(screenName()).toBe(routes.quizathonsRegistrationSuccess);
  expect(registered).not.toHaveBeenCalled();
});

// Two quizzes at 25 make the 50 that is due. The second press falls into the payment that the
// first one started and must not register again. The count stays at 7, because the player was
// already part of it.
test('who was registered already is marked as such, and has bought nothing', async () => {
  service.refusal = { status: 'user_already_registered_for_quizathon' };
  await open(quizNamed('a'), quizNamed('b'));
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹50');
  fireEvent.press(screen.getByTestId('payment.pay'));
  fireEvent.press(screen.getByTestId('payment.pay'));
  await settle();
  expect(registered).toHaveBeenCalledTimes(1);
  expect(screenName()).toBe(routes.quizathonsRegistrationSuccess);
  expect(stored('b')).toMatchObject({ hasUserRegistered: true, registrationCount: 7 });
});

test('whose wallet holds too little reads so', async () => {
  const tell = jest.spyOn(snackbarRef, 'showSnackbar');
  service.refusal = { status: 'wallet_insufficient_balance', message: 'no' };
  // A free quiz registers by itself, so the refusal arrives without any press.
  await open(quizNamed('a', free));
  expect(tell).toHaveBeenLastCalledWith(translationFn(textKeys.insufficientWalletBalance), 'error');
});

test.each([
  ['an empty list', []],
  ['an empty record', {}],
  ['no data', undefined],
])('an event that has lost its quizzes is no longer for sale: %s', async (_, none) => {
  const tell = jest.spyOn(snackbarRef, 'showSnackbar');
  await open(quizNamed('a'), quizNamed('b'));
  service.quizzes = none;
  fireEvent.press(screen.getByTestId('payment.pay'));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(tell).toHaveBeenLastCalledWith(translationFn(textKeys.noLongerForSale), 'error');
  expect(screen.getByTestId('absentState.gone')).toBeVisible();
  expect(registered).not.toHaveBeenCalled();
});

// The first press reads the price anew, finds 25 instead of 50, and loads the quizzes again
// without paying. Only the second press, at the price now shown, registers.
test('a quiz that is taken out of the event is no longer paid for', async () => {
  await open(quizNamed('a'), quizNamed('b'));
  service.quizzes = [quizNamed('a')];
  fireEvent.press(screen.getByTestId('payment.pay'));
  await settle();
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹25');
  fireEvent.press(screen.getByTestId('payment.pay'));
  await settle();
  expect(registered).toHaveBeenCalledTimes(1);
});

// Every pass request hangs here. The 5 seconds are given twice, as the pass is waited for both
// when the screen loads and when the price is read before paying.
test('a pass that nobody can read keeps nobody from paying', async () => {
  service.silent = /pass/;
  await open(quizNamed('a'), quizNamed('b'));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹50');
  fireEvent.press(screen.getByTestId('payment.pay'));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(registered).toHaveBeenCalledTimes(1);
  expect(screenName()).toBe(routes.quizathonsRegistrationSuccess);
});

// About 4.5 seconds in, the price of 50 is shown though the recommendation is still out; a second
// later it has arrived. The offer must then stand after the payment options in the drawn tree.
test('a pass that would make the quizzes cheaper is offered also when it comes late', async () => {
  const plan = { _id: 'month', durationInDays: 30, displayPrice: 149, originalPrice: 249 };
  service.passes = [{ _id: 'pass', plansInfo: { plan }, applicableFlows: [] }];
  await open(quizNamed('a'), quizNamed('b'));
  await act(() => jest.advanceTimersByTimeAsync(4_500));
  expect(screen.getByTestId('payment.due')).toHaveTextContent('₹50');
  expect(screen.queryByTestId('passOffer.button')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.getByTestId('passOffer.button')).toBeVisible();
  // Nothing moves under the player's finger.
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn.indexOf('"passOffer"')).toBeGreaterThan(drawn.indexOf('"payment.gateway"'));
});
