import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { answerCalls } from '@/identity/testing/answerCalls';
import { phone, secrets } from '@/identity/testing/secretStore';
import { connection } from '@/platform/connection';
import { keyValueStore } from '@/platform/keyValueStore';
import { renewSignIn } from './renewSignIn';
import { signInRemembered } from './signInRemembered';

// The phone counts as offline throughout, and nothing reports a return by itself. A test brings
// the network back by calling the handler that was last given to onReturn.
jest.mock('@/platform/connection', () => ({
  connection: {
    onReturn: jest.fn(() => () => {}),
    isJustBack: () => false,
    isOffline: () => true,
  },
}));
// A late sign-in ends with loading the pass, which is of no concern here.
jest.mock('@/pass/services/loadPass', () => ({ loadPass: jest.fn() }));

jest.mock('@/platform/credentialStore', () => jest.requireActual('@/identity/testing/secretStore'));

/**
 * Has neither email nor password, so the token is all that can be taken over.
 */
const asha = { userId: 'u1', token: 'live token', name: 'Asha', referralCode: 'ASHA1234' };
/**
 * The name differs from the one in the record, which shows whether the profile was merged in.
 */
const profile = { status: 'success', data: { _id: 'u1', name: 'Asha Rao' } };
const unauthorized = { code: 401, status: 'unauthorized' };
/**
 * Returns the raw text, so a search finds a secret in whichever field it may sit.
 */
const inTheOpen = () => keyValueStore.getItem('vorNelle');

/** As the earlier version has left the device, and as each start finds it. */
async function leave(user: object, device: object = { userId: 'u1', language: 'hi' }) {
  await keyValueStore.setItem('vorNelle', JSON.stringify(user));
  await keyValueStore.setItem('userDeviceMetaInfo', JSON.stringify(device));
}
async function start() {
  // Only what storage holds survives into a start: the user is emptied and the device's record is
  // read again.
  const userDeviceMetaInfo = await storageService.getUserDeviceMetaInfo();
  appState.set({ userInfo: null, userDeviceMetaInfo });
  await signInRemembered();
}

beforeEach(async () => {
  secrets.clear();
  phone.isFull = false;
  snackbarMessage.set(null);
  // A value already on the player's shelf wins over the earlier version's, so one left by another
  // test would hide the take-over.
  await playerShelf('isUserOnline', 'u1').remove();
  await storageService.removeUserActionBasedInfo();
});

test('the player stays signed in at each start, and no secret stays in the open', async () => {
  await leave(asha);
  const calls = answerCalls({ '/parent': profile });
  // The second start finds no token in the open any more and has to live on the one in the secure
  // store.
  for (let starts = 0; starts < 2; starts += 1) {
    await start();
    expect(appState.getUser()).toMatchObject({ ...asha, name: 'Asha Rao' });
    expect(await inTheOpen()).not.toContain('live token');
  }
  // The token is enough; no sign-in by password is made.
  expect(calls.map(({ name }) => name)).not.toContain('parent/in');
});

test('without a network the player is signed in once it is back', async () => {
  jest.useFakeTimers();
  // The device does not name a player here, so the take-over has to supply the userId from the
  // record.
  await leave(asha, { language: 'hi' });
  answerCalls({});
  await start();
  expect(appState.getUser()).toBeUndefined();
  // The secrets move before the service is asked, hence also without a network.
  expect(await inTheOpen()).not.toContain('live token');
  answerCalls({ '/parent': profile });
  // Lets the pending steps run, so that the handler fetched next is the one in force.
  await jest.advanceTimersByTimeAsync(0);
  jest.mocked(connection.onReturn).mock.lastCall?.[0]('short');
  await jest.advanceTimersByTimeAsync(0);
  expect(appState.getUser()?.token).toBe('live token');
  jest.useRealTimers();
});

// Neither reply says that the token is bad, so the player is kept with the details from the
// record.
test.each([
  ['has no profile of the player', { code: 404, status: 'not_found' }],
  ['answers without data', { status: 'updated' }],
])('the player stays signed in although the service %s', async (_, reply) => {
  await leave(asha);
  answerCalls({ '/parent': reply });
  await start();
  expect(appState.getUser()).toMatchObject(asha);
});

test('a token that the service does not take any more is told once', async () => {
  await leave(asha);
  const calls = answerCalls({ '/parent': unauthorized });
  await start();
  expect([appState.getUser(), snackbarMessage.get()?.message]).toEqual([
    undefined,
    'Please log in',
  ]);
  // Empties the very array that answerCalls fills, so that only the calls of the second start
  // count.
  calls.length = 0;
  await start();
  // The refused token is not tried again: the next start asks nothing at all.
  expect(calls).toEqual([]);
});

test('a player with a token alone stays while it holds, whatever else the service refuses', async () => {
  await leave(asha);
  const answers: Parameters<typeof answerCalls>[0] = { '/parent': profile };
  answerCalls(answers);
  await start();
  expect(await renewSignIn()).toBe(true);
  // From here the token itself is refused. With no password to fall back on, renewal fails and the
  // player is signed out.
  answers['/parent'] = unauthorized;
  expect(await renewSignIn()).toBe(false);
  expect(appState.getUser()).toBeUndefined();
});

test('a Google account goes on by its credential once the token is over', async () => {
  // Email and password together make a credential, which is stored beside the token.
  const google = { ...asha, email: 'asha@example.com', password: 'made for the app' };
  await leave(google, { userId: 'u1', hasUserSignInWithGoogle: true });
  const renewed = { status: 'success', data: { ...asha, token: 'new' } };
  // The old token is refused, but the sign-in by credential succeeds and brings the token 'new'.
  const calls = answerCalls({ 'parent/in': renewed, '/parent': unauthorized });
  await start();
  expect(appState.getUser()?.token).toBe('new');
  expect(calls.find(({ name }) => name === 'parent/in')?.body).toEqual({
    username: 'asha@example.com',
    password: 'made for the app',
    iph: true,
  });
  expect(await inTheOpen()).not.toMatch(/made for the app|live token/);
});

test('what the secure store does not take yet is not lost', async () => {
  await leave(asha);
  answerCalls({ '/parent': profile });
  // While the store refuses, the take-over stops before it rewrites the record, so the token in
  // the open is still there for the next start.
  phone.isFull = true;
  await start();
  expect(appState.getUser()?.token).toBe('live token');
  expect(await inTheOpen()).toContain('live token');
  phone.isFull = false;
  await start();
  expect(await inTheOpen()).not.toContain('live token');
});

// The false row is the telling one: a check for truthiness instead of null would lose it and
// switch duels back on.
test.each([false, true])('whether others may ask for a duel stays as it was: %s', async (was) => {
  await leave(asha);
  await storageService.setDataInUserActionBasedInfo('isUserOnline', was);
  answerCalls({ '/parent': profile });
  await start();
  expect(await playerShelf('isUserOnline', 'u1').get()).toBe(was);
});
