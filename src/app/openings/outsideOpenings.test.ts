/*
 * Sends links and notification presses through the opening code and compares the navigation stack
 * that results, with the platform's sources mocked and fetch replaced. Running cases go in through
 * the captured link listener or pressedNotification; cold ones stand on the splash and pass
 * through findStartTarget and openFirstScreen, as a start does. The stores, the navigation and the
 * listeners are shared by all tests, so each begins from the state that beforeEach sets.
 */
import { isSigningIn } from '@/accounts/services/signInRemembered';
import type { RouteName } from '@/core/config/routes';
import { within } from '@/core/kit/within';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessages } from '@/platform/pushMessages';
import { startLimits } from '../startUp';
import { findStartTarget, followOutsideOpenings, openFirstScreen } from './outsideOpenings';
import { pressedNotification } from './pushNotifications';

jest.mock('@/platform/links', () => ({
  links: { getInitial: jest.fn(async () => null), onLink: jest.fn() },
}));
jest.mock('@/platform/localNotifications', () => ({
  localNotifications: { getInitial: jest.fn(async () => null) },
}));
jest.mock('@/platform/pushMessages', () => ({
  pushMessages: { getInitial: jest.fn(async () => null) },
}));

const press = { flow: 'pass', postId: '' };
const player = { userId: 'u1', token: 't', name: 'Asha' };
const quizLink = (id: string) => `https://vornelle.example/q/${id}?action=mcq-detail`;
const quiz = (mcqId: string) => `PrizedQuizDetail {"mcqId":"${mcqId}"}`;

/**
 * Gives a route as its name, followed by its data as JSON if it has any, the form that quiz()
 * builds for the expected stacks.
 */
const getStack = () =>
  navigation
    .getRoutes()
    .map(({ name, params: { data } }) => (data ? `${name} ${JSON.stringify(data)}` : name));

/** Short links are exchanged over the network; here each link stands for itself. */
let answerFetch = async () => ({ json: async () => ({}) });
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

// Called once for the whole file: its subscriptions are never ended, and a second call would
// answer each press and link twice.
followOutsideOpenings();
const onLink = jest.mocked(links.onLink).mock.calls[0][0];

beforeEach(() => {
  // Looks up answerFetch at each request, so a test can give two requests different answers by
  // assigning it in between.
  globalThis.fetch = jest.fn(() => answerFetch()) as unknown as typeof fetch;
  // Without a status the answer counts as neither 429 nor a server error, and without an
  // originalUrl the link is taken as its own long form.
  answerFetch = async () => ({ json: async () => ({}) });
  // The chosen language lets even a signed-out start go on to Home; the tests of a first start
  // take it away again.
  appState.set({ userInfo: player, userDeviceMetaInfo: { isUserChooseLanguageOnStartup: true } });
  askForLoginBottomSheetWithRef.showBottomSheet({});
  navigation.reset([{ name: 'Splash' }]);
});

/**
 * What a case leaves out does not happen; without asksFor, the case expects that nobody was asked
 * to log in.
 */
type Case = {
  signedOut?: boolean;
  /** The stack before; the splash when absent. */
  on?: RouteName[];
  link?: string;
  press?: Record<string, string>;
  stack: string[];
  asksFor?: string;
};

test.each<[string, Case]>([
  ['cold, nothing', { stack: ['Home'] }],
  ['cold, a link', { link: quizLink('a1'), stack: ['Home', quiz('a1')] }],
  ['cold, an unknown link', { link: 'https://vornelle.example/?action=x', stack: ['Home'] }],
  ['cold, a press', { press: { flow: 'pass', postId: '' }, stack: ['Home', 'PassDetail'] }],
  ['cold, a press without a screen', { press: { flow: 'x' }, stack: ['Home'] }],
  [
    'cold, a press for players, signed out',
    {
      signedOut: true,
      press: { flow: 'mcq_live', postId: 'a1' },
      stack: ['Home'],
      asksFor: 'PrizedQuizLobby',
    },
  ],
  ['running, a link', { on: ['Home'], link: quizLink('a1'), stack: ['Home', quiz('a1')] }],
  [
    'running, an unknown link',
    { on: ['Home', 'Settings'], link: 'https://vornelle.example/', stack: ['Home', 'Settings'] },
  ],
  [
    'running, a practice quiz',
    {
      on: ['Home'],
      press: { flow: 'new_practice_mcq_verified', postId: '', mcqId: 'p1' },
      stack: ['Home', 'PracticeQuizDetail {"mcqId":"p1"}'],
    },
  ],
  [
    'running, a press for players, signed out',
    {
      signedOut: true,
      on: ['Home'],
      press: { flow: 'mcq_winners_prize_credited' },
      stack: ['Home'],
      asksFor: 'BalancesAndHistory',
    },
  ],
])('%s', async (_, { signedOut, on, link, press, stack, asksFor }) => {
  if (signedOut) appState.set({ userInfo: {} });
  if (on) navigation.reset(on.map((name) => ({ name })) as [{ name: RouteName }]);
  // On the splash a link or a press is only kept, for findStartTarget to pick up; with a stack
  // from `on` it opens right here. That is why the stack has to be set first.
  if (link) onLink(link);
  if (press) pressedNotification.set(press);
  if (!on) openFirstScreen(await findStartTarget());
  await settle();
  expect(getStack()).toEqual(stack);
  expect(askForLoginBottomSheetWithRef.getNavigationParams()?.screenName).toBe(asksFor);
});

// The second a1 finds its name and data on top already and changes nothing. For b2 the data
// differ, and only a lobby is replaced by its own kind, so it is pushed.
test('what is already open stays; another quiz of the same kind comes on top', async () => {
  navigation.reset([{ name: 'Home' }]);
  for (const id of ['a1', 'a1', 'b2']) {
    onLink(quizLink(id));
    await settle();
  }
  expect(getStack()).toEqual(['Home', quiz('a1'), quiz('b2')]);
});

// Only the top route is compared with the target, so the a1 below the running quiz does not count
// as open and a second one is pushed.
test('a running quiz is never closed by a link to the quiz below it', async () => {
  navigation.reset([
    { name: 'Home' },
    { name: 'PrizedQuizDetail', params: { data: { mcqId: 'a1' } } },
    { name: 'PrizedQuizParticipation' },
  ]);
  onLink(quizLink('a1'));
  await settle();
  expect(getStack()).toEqual(['Home', quiz('a1'), 'PrizedQuizParticipation', quiz('a1')]);
});

test('of two links the newer opens, however long the older takes', async () => {
  navigation.reset([{ name: 'Home' }]);
  // The third argument of setTimeout is handed to resolve, so this answer comes after 3 ms. By
  // then the new link has opened and emptied deepLinkData, which no longer equals the old link,
  // and the old one is dropped.
  answerFetch = () => new Promise((resolve) => setTimeout(resolve, 3, { json: async () => ({}) }));
  onLink(quizLink('old'));
  answerFetch = async () => ({ json: async () => ({}) });
  onLink(quizLink('new'));
  await new Promise((resolve) => setTimeout(resolve, 15));
  expect(getStack()).toEqual(['Home', quiz('new')]);
});

test('a short link opens what the long one names', async () => {
  navigation.reset([{ name: 'Home' }]);
  answerFetch = async () => ({ json: async () => ({ data: { originalUrl: quizLink('a1') } }) });
  onLink('https://vn.example/s1');
  await settle();
  expect(getStack()).toEqual(['Home', quiz('a1')]);
  expect(fetch).toHaveBeenCalledWith('https://vn.example/s1?f=1', expect.anything());
});

test('a short link whose requests never end can be opened later', async () => {
  jest.useFakeTimers();
  navigation.reset([{ name: 'Home' }]);
  answerFetch = () => new Promise(() => {});
  onLink('https://vn.example/s2');
  // Past the 120 s after which a link is given up and leaves underWay. Before that, opening it
  // again would only join the request that never ends.
  await jest.advanceTimersByTimeAsync(125_000);
  answerFetch = async () => ({ json: async () => ({ data: { originalUrl: quizLink('a1') } }) });
  onLink('https://vn.example/s2');
  await jest.advanceTimersByTimeAsync(0);
  expect(getStack()).toEqual(['Home', quiz('a1')]);
  jest.useRealTimers();
});

describe('the long form of a short link, when the first request fails and the next is slow', () => {
  beforeEach(async () => {
    jest.useFakeTimers();
    // The first request puts the slow answer in place for the next one and then fails.
    answerFetch = async () => {
      answerFetch = async () => {
        await new Promise((resolve) => setTimeout(resolve, 4_500));
        return { json: async () => ({ data: { originalUrl: quizLink('a1') } }) };
      };
      throw new Error('no connection');
    };
    // The splash still shows, so this only stores the link; the request begins with
    // findStartTarget below.
    onLink('https://vn.example/s1');
    const { findTarget } = startLimits;
    // When the limit runs out, the start goes to Home without a target. The link is still stored,
    // so openFirstScreen follows it again and joins the request under way.
    const start = within(findTarget, findStartTarget()).then(openFirstScreen);
    await jest.advanceTimersByTimeAsync(findTarget);
    await start;
    expect(getStack()).toEqual(['Home']);
  });
  afterEach(() => jest.useRealTimers());
  const comeIn = () => jest.advanceTimersByTimeAsync(3_000);

  test('opens its quiz as soon as it comes', async () => {
    await comeIn();
    expect(getStack()).toEqual(['Home', quiz('a1')]);
  });

  test('waits for whoever has gone on, until they are back', async () => {
    navigation.push('PassPurchase');
    await comeIn();
    expect(getStack()).toEqual(['Home', 'PassPurchase']);
    // Home counts as a free place again, so the target that was held back opens without another
    // request.
    navigation.pop();
    await jest.advanceTimersByTimeAsync(0);
    expect(getStack()).toEqual(['Home', quiz('a1')]);
  });

  test.each([
    ['another link', () => onLink(quizLink('b2')), quiz('b2')],
    [
      'the very quiz',
      () => navigation.push('PrizedQuizDetail', { data: { mcqId: 'a1' } }),
      quiz('a1'),
    ],
  ])('opens nothing more once the player has opened %s', async (_, open, opened) => {
    // The slow request is already out and keeps its answer. Only requests from here on get the
    // empty record, with which the b2 link stands for itself.
    answerFetch = async () => ({ json: async () => ({}) });
    open();
    await comeIn();
    expect(getStack()).toEqual(['Home', opened]);
    // Back on Home a link that was still waiting would open now. After b2 the stored link is no
    // longer this one; after the very quiz it was used up when its target proved to be open.
    navigation.pop();
    await comeIn();
    expect(getStack()).toEqual(['Home']);
  });
});

// Only the splash and the choice of language are replaced by openFirstScreen, so a login that is
// already on top stays.
test('whoever has to log in again before the start has ended stays at the login', () => {
  appState.set({ userInfo: {} });
  navigation.reset([{ name: 'Home' }, { name: 'login' }]);
  openFirstScreen(undefined);
  expect(getStack()).toEqual(['Home', 'login']);
});

test.each([
  ['with nothing', () => {}, ['Home']],
  ['by a link', () => onLink(quizLink('a1')), ['Home', quiz('a1')]],
])('the first start of a visitor %s begins with the language', async (_, open, stack) => {
  appState.set({ userInfo: {}, userDeviceMetaInfo: null });
  open();
  openFirstScreen(await findStartTarget());
  await settle();
  expect(getStack()).toEqual(['ChooseLanguage']);
  // Leaving the choice of language ends the wait in openFirstScreen, and only then is the target
  // pushed on top of Home.
  navigation.replace('Home');
  await settle();
  expect(getStack()).toEqual(stack);
});

test('of two links the newer opens, also when it comes while the language is chosen', async () => {
  appState.set({ userInfo: {}, userDeviceMetaInfo: null });
  onLink(quizLink('old'));
  openFirstScreen(await findStartTarget());
  // Kept only, as the language is still being chosen. On Home, openWhatWaits finds it stored and
  // drops the older target that the start had handed over.
  onLink(quizLink('new'));
  navigation.replace('Home');
  await settle();
  expect(getStack()).toEqual(['Home', quiz('new')]);
});

describe('on a slow line, the call to a quiz', () => {
  const lobby = 'PrizedQuizLobby {"mcqId":"a1"}';
  const getAsked = () => askForLoginBottomSheetWithRef.getNavigationParams()?.screenName;
  // The lobby needs a player and the sign-in is still running, so the target is held: neither the
  // lobby nor the login may show yet.
  beforeEach(async () => {
    appState.set({ userInfo: null });
    isSigningIn.set(true);
    pressedNotification.set({ flow: 'mcq_live', postId: 'a1' });
    openFirstScreen(await findStartTarget());
    expect([getStack(), getAsked()]).toEqual([['Home'], undefined]);
  });
  // Left at true, it would make later tests count a visitor as known and hold back screens that
  // need a player.
  afterEach(() => isSigningIn.set(false));

  test('opens its lobby as soon as the player is in', () => {
    // This alone opens the lobby and ends the subscriptions, so the change of isSigningIn after it
    // does not open a second one.
    appState.set({ userInfo: player });
    isSigningIn.set(false);
    expect([getStack(), getAsked()]).toEqual([['Home', lobby], undefined]);
  });

  test('asks to log in only once the service has refused the player', () => {
    isSigningIn.set(false);
    expect([getStack(), getAsked()]).toEqual([['Home'], 'PrizedQuizLobby']);
  });

  test('opens nothing above what the player has gone on to', () => {
    // Any navigation forgets the held target, so the sign-in that follows finds nothing to open.
    navigation.push('PassDetail');
    appState.set({ userInfo: player });
    expect(getStack()).toEqual(['Home', 'PassDetail']);
  });
});

// Our own notification yields the payload itself, the phone's a message with the payload under
// data. Each mock answers once and then falls back to null.
test.each([
  ['we', () => jest.mocked(localNotifications.getInitial).mockResolvedValueOnce(press)],
  [
    'the phone itself',
    () => jest.mocked(pushMessages.getInitial).mockResolvedValueOnce({ data: press }),
  ],
])(
  'the notification that started the app opens its screen when %s had drawn it',
  async (_, arrange) => {
    arrange();
    openFirstScreen(await findStartTarget());
    expect(getStack()).toEqual(['Home', 'PassDetail']);
  },
);
