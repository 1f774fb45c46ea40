import { appState } from '@/core/services/appState';
import { PERSISTENCE } from '@/core/services/askAgain';
import { clearPlayerShelves } from '@/core/services/playerShelf';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { getStoredUserNameAndPassword } from '@/identity/services/getStoredUserNameAndPassword';
import { answerCalls } from '@/identity/testing/answerCalls';
import { phone, secrets } from '@/identity/testing/secretStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { authManager } from './authManager';
import { completeSignIn } from './completeSignIn';
import { openSignUps } from './openSignUps';
import { renewSignIn } from './renewSignIn';

jest.mock('@/platform/credentialStore', () => jest.requireActual('@/identity/testing/secretStore'));

const asha = { userId: 'u1', token: 'token of u1', name: 'Asha' };
const typed = { username: '9876543210', password: 'her secret' };
const settings = { language: 'hi', darkMode: true, isOnboardingGuidedTourSeen: true } as const;

let answers: Parameters<typeof answerCalls>[0];
let calls: ReturnType<typeof answerCalls>;

const passes = (hasUserPurchasedPass?: boolean) => ({
  status: 'success',
  data: { passes: [{ _id: 'p1', plansInfo: {}, applicableFlows: [] }], hasUserPurchasedPass },
});

// What is asked until the service answers ends with each test.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

beforeEach(async () => {
  secrets.clear();
  answers = {
    'promotional/claim': { status: 'success' },
    'pass/active/all/get': passes(false),
    'free/eligible/check': { status: 'success' },
  };
  calls = answerCalls(answers);
  await storageService.removeUserActionBasedInfo();
  await storageService.removePassInfo();
  await clearPlayerShelves('u1');
  appState.set({ userInfo: null, userDeviceMetaInfo: settings });
});

test('a sign-in is remembered without a secret in the open, and leads to the trial', async () => {
  expect(await completeSignIn({ user: asha, typed })).toBe('trialOpen');

  expect(appState.getUser()).toEqual(asha);
  expect(calls.at(-1)?.name).toBe('free/eligible/check');
  const device = await storageService.getUserDeviceMetaInfo();
  expect(device).toEqual({ ...settings, userId: 'u1', hasUserSignInWithGoogle: false });
  expect(await getStoredUserNameAndPassword(device)).toMatchObject(typed);

  const names = ['vorNelle', 'userDeviceMetaInfo', 'passInfo', 'userActionBasedInfo'];
  const stored = (await Promise.all(names.map(keyValueStore.getItem))).join();
  expect(stored).toContain('Asha');
  expect(stored).not.toMatch(/secret|token/);
});

test('a Google account is remembered by the credential that came with it', async () => {
  const user = { ...asha, email: 'asha@example.com', password: 'made for the app' };
  expect(await completeSignIn({ user: { ...user, isNewUser: true } })).toBe('newPlayer');
  expect(appState.getUser()).not.toHaveProperty('password');
  const { userDeviceMetaInfo } = appState.get();
  expect(await getStoredUserNameAndPassword(userDeviceMetaInfo)).toEqual({
    username: 'asha@example.com',
    password: 'made for the app',
    hasUserSignInWithGoogle: true,
  });
});

test('a new player who came with a code is not asked for one again', async () => {
  const user = { ...asha, email: 'asha@example.com', isNewUser: true };
  await openSignUps.send(user.email, 'ABCD1234', async () => ({ code: 500, status: '' }));
  expect(await completeSignIn({ user })).toBe('trialOpen');
  // They had pressed twice, and the second answer comes when they are in.
  expect(await completeSignIn({ user })).toBe('trialOpen');
});

test.each([
  ['has a pass', passes(true), 'noTrial'],
  ['has none', passes(false), 'trialOpen'],
  ['may have one, as far as an older service says', passes(), 'noTrial'],
  ['finds none on sale', { status: 'success', data: { passes: [] } }, 'noTrial'],
  // A member must not be offered one.
  ['may have one', undefined, 'trialUnknown'],
])('a player who %s', async (_, reply, end) => {
  answers['pass/active/all/get'] = reply;
  expect(await completeSignIn({ user: asha, typed })).toBe(end);
});

test('a member whose line drops right after signing in is one as soon as it is back', async () => {
  passSlice.clearPassData();
  answers['pass/active/all/get'] = undefined;
  const entering = completeSignIn({ user: asha, typed });
  await jest.advanceTimersByTimeAsync(500);
  expect(await entering).toBe('trialUnknown');
  expect(passSlice.get().hasUserPurchasedPass).toBe(false);
  answers['pass/active/all/get'] = passes(true);
  await jest.advanceTimersByTimeAsync(2000);
  expect(passSlice.get().hasUserPurchasedPass).toBe(true);
});

test('a service that is slow to tell of passes keeps nobody waiting at the door', async () => {
  const answer = globalThis.fetch;
  globalThis.fetch = (async (url: string, options) =>
    url.includes('/pass/') ? new Promise(() => {}) : answer(url, options)) as typeof fetch;
  const entering = completeSignIn({ user: asha, typed });
  await jest.advanceTimersByTimeAsync(2 * PERSISTENCE + 100);
  expect(await entering).toBe('trialUnknown');
});

test("another player finds nothing of the former one's", async () => {
  await completeSignIn({ user: asha, typed });
  await storageService.setPassInfo({ passPurchasedInfo: { planId: 'of Asha' } });
  await storageService.setDataInUserActionBasedInfo('isPromotionZelkClaimed', true);

  calls.length = 0;
  answers['pass/active/all/get'] = undefined;
  const ravi = { ...asha, userId: 'u2', name: 'Ravi' };
  await completeSignIn({ user: ravi, typed: { ...typed, username: '9876543211' } });
  expect(passSlice.get().passInfo).toEqual({});
  expect(calls.map(({ name }) => name)).toContain('promotional/claim');
  expect([...secrets.keys()]).toEqual(['credential.u2']);
});

test.each([
  ['with a password', { user: asha, typed }],
  ['with Google', { user: { ...asha, email: 'asha@example.com', password: 'made for the app' } }],
])(
  'signed in %s, the player is remembered from the moment on that the app shows them, and forgotten before it shows nobody',
  async (_, accepted) => {
    await keyValueStore.removeItem('userDeviceMetaInfo');
    // What the next start would find, were the app closed at each change.
    const starts: Promise<{ shown?: string; found?: string }>[] = [];
    const stop = appState.subscribe(() => {
      const secretsThen = new Map(secrets);
      const shown = appState.getUser()?.userId;
      const device = storageService.getUserDeviceMetaInfo();
      starts.push(
        device.then((kept) => ({
          shown,
          found: secretsThen.has(`credential.${kept?.userId}`) ? kept?.userId : undefined,
        })),
      );
    });
    await completeSignIn(accepted);
    const entered = starts.length;
    await authManager.logout();
    stop();
    const all = await Promise.all(starts);
    const told = all.filter(({ shown }, at) => shown !== all[at - 1]?.shown);
    expect(entered).toBeGreaterThan(0);
    expect(told).toEqual([
      { shown: 'u1', found: 'u1' },
      { shown: undefined, found: undefined },
    ]);
  },
);

test('of two players who sign in at once, the one who stays is the one whom the device remembers', async () => {
  const ravi = { ...asha, userId: 'u2', name: 'Ravi' };
  await Promise.all([asha, ravi].map((user) => completeSignIn({ user, typed })));
  expect(appState.getUser()?.userId).toBe('u2');
  expect((await storageService.getUserDeviceMetaInfo())?.userId).toBe('u2');
  expect([...secrets.keys()]).toEqual(['credential.u2']);
});

/** What could sign somebody in again; that they have left is remembered until the service has heard it. */
const getCredentials = () => [...secrets.keys()].filter((name) => name !== 'signOuts');

test('signing out needs no network and keeps the settings of the device', async () => {
  await completeSignIn({ user: asha, typed });
  answerCalls({});
  await authManager.logout();
  expect(appState.getUser()).toBeUndefined();
  expect(getCredentials()).toEqual([]);
  expect(await storageService.getUserDeviceMetaInfo()).toEqual(settings);
  const { getUserInfo, getPassInfo, getUserActionBasedInfo } = storageService;
  expect(await Promise.all([getUserInfo(), getPassInfo(), getUserActionBasedInfo()])).toEqual([
    null,
    null,
    null,
  ]);
});

test('who signs out before all is done stays signed out', async () => {
  const entering = completeSignIn({ user: asha, typed });
  await authManager.logout();
  expect(await entering).toBe('signedOut');
  expect(getCredentials()).toEqual([]);
});

test('on a full phone the player is in, and stays in when the sign-in must be renewed', async () => {
  const full = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'));
  phone.isFull = true;
  expect(await completeSignIn({ user: asha, typed })).toBe('trialOpen');
  answers['parent/in'] = { status: 'success', data: { ...asha, token: 'new' } };
  expect(await renewSignIn()).toBe(true);
  expect(appState.getUser()?.token).toBe('new');
  expect(calls.at(-1)?.body).toMatchObject(typed);
  phone.isFull = false;
  full.mockRestore();
});
