/*
 * Follows players through login and sign-up and checks the stack they end on. Each test sets the
 * app state, the answers of the service and the routes, renders the screen for the current route,
 * and then types and presses as a player would. The cases differ in what the service says of the
 * trial, in when it answers, and in what else happens meanwhile. Time is faked but runs along with
 * the real clock, so tests can both wait and jump ahead.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { routes, type RouteName } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { answerCalls } from '@/identity/testing/answerCalls';
import { deviceInfo } from '@/platform/deviceInfo';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { friendsCode } from '../services/nameFriend';
import { welcomeBack } from '../services/welcomeBack';
import { LoginController } from './login/LoginController';
import { SignupController } from './signup/SignupController';

jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
// Choosing an account yields a token at once, without any native dialog.
jest.mock('../services/googleAccount', () => ({
  googleAccount: { choose: async () => 'id token' },
}));
jest.mock('@/platform/credentialStore', () => jest.requireActual('@/identity/testing/secretStore'));

// Where Google signs players in.
Object.assign(deviceInfo, { platformName: 'android' });

/**
 * The screen the player was on the way to when asked to sign in. It doubles as that screen's own
 * data in the expected stacks.
 */
const wanted = { screenName: 'PassPurchase', passId: 'p1' };
const asha = { userId: 'u1', token: 't1', name: 'Asha' };
const accepted = { status: 'success', data: asha };
/**
 * Answers on the trial and on the passes. The status is what the tests vary; pass p1 is on offer
 * and not yet bought, in line with the wanted screen.
 */
const trial = (status: string) => ({
  'free/eligible/check': { status },
  'pass/active/all/get': {
    status: 'success',
    data: { passes: [{ _id: 'p1' }], hasUserPurchasedPass: false },
  },
});

// What is asked until the service answers ends with each test.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
// The order matters: the pending timers belong to the faked clock and have to be cleared before
// the real one returns.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

/**
 * Pairs each route's name with its data, from the bottom of the stack to the top. The data is
 * undefined for a route opened without any.
 */
const getStack = () => navigation.getRoutes().map(({ name, params }) => [name, params.data]);
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

/**
 * Starts signed out, with Home below the screen under test and the wanted screen in its params.
 * The stack is set before draw, which reads the current route. Returns the list of calls, which
 * grows as the test goes on.
 */
function open(name: RouteName, answers: object) {
  appState.set({ userInfo: null, userDeviceMetaInfo: {} });
  const calls = answerCalls({ ...answers });
  navigation.reset([{ name: routes.home }, { name, params: { navigationParams: wanted } }]);
  draw();
  return calls;
}

/**
 * Renders the route that is current at this moment and does not follow later navigation. The
 * screen therefore stays mounted when the stack moves on, until the test ends or unmounts it.
 * Routes other than login get the sign-up.
 */
function draw() {
  const route = navigation.getCurrentRoute();
  render(
    <RouteContext value={route}>
      {route.name === routes.login ? <LoginController /> : <SignupController />}
      <BottomSheetHost />
    </RouteContext>,
  );
}

test.each([
  ['the trial', trial('success'), ['PassTrial', undefined]],
  ['the wanted screen, when the trial is used up', trial('trial_used'), ['PassPurchase', wanted]],
  ['the wanted screen, when nobody knows of the trial', {}, ['PassPurchase', wanted]],
])('a login leads to %s', async (_, answers, last) => {
  open(routes.login, { 'parent/in': accepted, ...answers });
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  await waitFor(() => expect(getStack().at(-1)).toEqual(last));
  // These two are the same in every row. With a trial, PassTrial comes third; otherwise the wanted
  // screen is itself the top. In neither case is the login left in the stack.
  expect(getStack().slice(0, 2)).toEqual([
    ['Home', undefined],
    ['PassPurchase', wanted],
  ]);
});

test.each([
  ['the trial', trial('success'), 'PassTrial'],
  ['the trial, which may be open', {}, 'PassTrial'],
  ['the word that it is used up', trial('trial_used'), 'PassAlreadyClaimed'],
])(
  'a sign-up names the friend, and leads to %s, above the wanted screen',
  async (_, answers, last) => {
    // The look-up of the friend gets no answer.
    const calls = open(routes.signup, {
      'in/up/init': { status: 'Success' },
      'in/up/verify': accepted,
      'referral/update': { status: 'success' },
      ...answers,
    });
    type('signup.mobileNumber', '9876543210');
    // Typed in lower case on purpose: the call checked at the end must carry it in capitals.
    type('signup.referralCode', 'abcd1234');
    press('signup.verify');
    // The code boxes appear after the service has answered, so this has to wait for them.
    await screen.findByTestId('otp.box.0');
    // The full code goes into the first box, as when it is pasted.
    type('otp.box.0', '1234');
    type('signup.name', 'Asha');
    type('signup.password', 'secret');
    press('signup.createAccount');
    await waitFor(() =>
      expect(getStack()).toEqual([
        ['Home', undefined],
        ['PassPurchase', wanted],
        [last, undefined],
      ]),
    );
    const named = calls.find(({ name }) => name === 'referral/update');
    // Also fails when no such call was made, because named is undefined then.
    expect(named?.body).toMatchObject({ referralCode: 'ABCD1234', userId: 'u1' });
  },
);

test('a newcomer whose app was closed at the question for a friend comes back to it', async () => {
  answerCalls(trial('success'));
  appState.set({ userInfo: asha, userDeviceMetaInfo: {} });
  await friendsCode().set('');
  navigation.reset([{ name: routes.home }]);
  // The player is signed in and Home is alone in the stack, as after a restart. draw has to come
  // after this, since it renders whichever route is current.
  await welcomeBack();
  draw();
  await act(() => jest.advanceTimersByTimeAsync(500));
  press('referral.skip');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getStack().map(([name]) => name)).toEqual(['Home', 'PassTrial']);
  // Once skipped, nothing remains stored.
  expect(await friendsCode().get()).toBeNull();
});

test('from a sign-up that Home has opened, the way to the login takes the wish along', () => {
  open(routes.signup, {});
  press('signup.login');
  // The login takes the place of the sign-up instead of lying on top of it.
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual(['Home', 'login']);
  expect(navigation.getCurrentRoute().params.navigationParams).toEqual(wanted);
});

test('a quiz that calls the player during the login is played first', async () => {
  open(routes.login, { 'parent/in': accepted, ...trial('trial_used') });
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  const lobby = { mcqId: 'q1' };
  // Pushed right after the submit, before the login has been awaited, so that the login completes
  // beneath the lobby.
  act(() => navigation.push(routes.prizedQuizLobby, { data: lobby }));
  await waitFor(() => expect(appState.getUser()).toBeDefined());
  // Leaves time for a wrong navigation to show itself. This timer is faked as well and ends
  // because the faked clock moves along with the real one.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getStack().at(-1)).toEqual([routes.prizedQuizLobby, lobby]);
  // Leaving the lobby is what lets the login lead on to the wanted screen.
  act(() => navigation.pop());
  await waitFor(() => expect(getStack().at(-1)).toEqual([routes.passPurchase, wanted]));
});

const enter = {
  async withPassword() {
    type('login.mobileNumber', '9876543210');
    type('login.password', 'secret');
    press('login.submit');
  },
  // The service calls this player new, so the question for a friend comes up and is skipped. The
  // jumps in time let the steps before and after it settle.
  async withGoogle() {
    press('login.google');
    await act(() => jest.advanceTimersByTimeAsync(500));
    press('referral.skip');
    await act(() => jest.advanceTimersByTimeAsync(500));
  },
};

// Each row names a way in, the player who is signed in when Home is reached, and the stack
// expected there. In the last row that player is another one than the trial was asked for.
test.each([
  ['a newcomer from Google', enter.withGoogle, asha, ['Home', 'PassTrial']],
  ['whoever logs in', enter.withPassword, asha, ['Home', 'PassTrial']],
  [
    'nobody who comes after them',
    enter.withPassword,
    { userId: 'u2', token: 't2', name: 'Ravi' },
    ['Home'],
  ],
])('a trial that is heard of late is offered to %s, on Home', async (_, come, player, stack) => {
  open(routes.login, {
    'parent/in': accepted,
    'google/verify': { ...accepted, data: { ...asha, isNewUser: true } },
    ...trial('success'),
  });
  // Wraps the fetch in place after open, so this must come later than open. Answers stay the same
  // and only their timing changes.
  const answer = globalThis.fetch;
  // Delays the trial check alone, by 3.6 seconds. After a password login, the jump of 3.2 seconds
  // ends before the answer, and the further 0.6 seconds reach 3.8 and pass it.
  const late = (url: string) => (url.includes('eligible') ? 3_600 : 0);
  globalThis.fetch = (async (url: string, options) => {
    await new Promise((resolve) => setTimeout(resolve, late(url)));
    return answer(url, options);
  }) as typeof fetch;
  await come();
  await act(() => jest.advanceTimersByTimeAsync(3_200));
  expect(getStack().at(-1)).toEqual(['PassPurchase', wanted]);
  await act(() => jest.advanceTimersByTimeAsync(600));
  // A payment is not disturbed.
  expect(getStack().at(-1)).toEqual(['PassPurchase', wanted]);
  act(() => appState.set({ userInfo: player }));
  // Back on Home there is no payment to disturb, so the offer may appear now.
  act(() => navigation.pop());
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(getStack().map(([name]) => name)).toEqual(stack);
});

test.each([
  ['nobody else is in', undefined, 'u1'],
  ['another player has logged in since', 'u2', 'u2'],
])('a login that was left and answers late, when %s', async (_, newcomer, last) => {
  open(routes.login, { 'parent/in': accepted, ...trial('trial_used') });
  const answer = globalThis.fetch;
  let reply = () => {};
  // The executor runs at once, so reply already holds the real resolve function when the test
  // calls it. Until then, no fetch gets an answer.
  const late = new Promise<void>((resolve) => (reply = resolve));
  globalThis.fetch = ((...call) => late.then(() => answer(...call))) as typeof fetch;
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  // The player leaves and the screen is unmounted while the login still waits for its answer.
  act(() => navigation.pop());
  screen.unmount();
  if (newcomer) appState.set({ userInfo: { userId: newcomer, token: 't2', name: 'Ravi' } });
  reply();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // A late login still counts when nobody else is in, but must not replace a player who came
  // later. The stack below stays at Home in both cases.
  expect(appState.getUser()?.userId).toBe(last);
  expect(getStack()).toEqual([['Home', undefined]]);
});
