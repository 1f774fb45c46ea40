import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { routes, type RouteName } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { answerCalls } from '@/identity/testing/answerCalls';
import { LoginController } from './login/LoginController';
import { SignupController } from './signup/SignupController';

jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
jest.mock('../services/googleAccount', () => ({ googleAccount: {} }));
jest.mock('@/platform/credentialStore', () => ({ credentialStore: { write: async () => {} } }));

const wanted = { screenName: 'PassPurchase', passId: 'p1' };
const accepted = { status: 'success', data: { userId: 'u1', token: 't1', name: 'Asha' } };
const trial = (status: string) => ({
  'free/eligible/check': { status },
  'pass/active/all/get': {
    status: 'success',
    data: { passes: [{ _id: 'p1' }], hasUserPurchasedPass: false },
  },
});

const getStack = () => navigation.getRoutes().map(({ name, params }) => [name, params.data]);
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

function open(name: RouteName, answers: object) {
  appState.set({ userInfo: null, userDeviceMetaInfo: {} });
  answerCalls({ ...answers });
  navigation.reset([{ name: routes.home }, { name, params: { navigationParams: wanted } }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      {name === routes.login ? <LoginController /> : <SignupController />}
    </RouteContext>,
  );
}

test.each([
  ['the trial', trial('success'), ['PassTrial', undefined]],
  ['the wanted screen, when the trial is used up', trial('failure'), ['PassPurchase', wanted]],
  ['the wanted screen, when nobody knows of the trial', {}, ['PassPurchase', wanted]],
])('a login leads to %s', async (_, answers, last) => {
  open(routes.login, { 'parent/in': accepted, ...answers });
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  await waitFor(() => expect(getStack().at(-1)).toEqual(last));
  expect(getStack().slice(0, 2)).toEqual([
    ['Home', undefined],
    ['PassPurchase', wanted],
  ]);
});

test.each([
  ['the trial', trial('success'), 'PassTrial'],
  ['the trial, which may be open', {}, 'PassTrial'],
  ['the word that it is used up', trial('failure'), 'PassAlreadyClaimed'],
])('a sign-up leads to %s, above the wanted screen', async (_, answers, last) => {
  open(routes.signup, {
    'in/up/init': { status: 'Success' },
    'in/up/verify': accepted,
    ...answers,
  });
  type('signup.mobileNumber', '9876543210');
  press('signup.verify');
  await screen.findByTestId('otp.box.0');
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
});

test('from a sign-up that Home has opened, the way to the login takes the wish along', () => {
  open(routes.signup, {});
  press('signup.login');
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual(['Home', 'login']);
  expect(navigation.getCurrentRoute().params.navigationParams).toEqual(wanted);
});

test('a quiz that calls the player during the login is played first', async () => {
  open(routes.login, { 'parent/in': accepted, ...trial('failure') });
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  const lobby = { mcqId: 'q1' };
  navigation.push(routes.prizedQuizLobby, { data: lobby });
  await waitFor(() => expect(appState.getUser()).toBeDefined());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getStack().at(-1)).toEqual([routes.prizedQuizLobby, lobby]);
  act(() => navigation.pop());
  await waitFor(() => expect(getStack().at(-1)).toEqual([routes.passPurchase, wanted]));
});

test.each([
  ['nobody else is in', undefined, 'u1'],
  ['another player has logged in since', 'u2', 'u2'],
])('a login that was left and answers late, when %s', async (_, newcomer, last) => {
  open(routes.login, { 'parent/in': accepted, ...trial('failure') });
  const answer = globalThis.fetch;
  let reply = () => {};
  const late = new Promise<void>((resolve) => (reply = resolve));
  globalThis.fetch = ((...call) => late.then(() => answer(...call))) as typeof fetch;
  type('login.mobileNumber', '9876543210');
  type('login.password', 'secret');
  press('login.submit');
  act(() => navigation.pop());
  screen.unmount();
  if (newcomer) appState.set({ userInfo: { userId: newcomer, token: 't2', name: 'Ravi' } });
  reply();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(appState.getUser()?.userId).toBe(last);
  expect(getStack()).toEqual([['Home', undefined]]);
});
