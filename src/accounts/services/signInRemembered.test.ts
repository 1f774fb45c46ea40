import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { connection } from '@/platform/connection';
import { credentialStore } from '@/platform/credentialStore';
import { signInRemembered } from './signInRemembered';

jest.mock('@/platform/connection', () => ({
  connection: {
    onReturn: jest.fn(() => () => {}),
    isJustBack: () => false,
    isOffline: () => true,
  },
}));
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { read: jest.fn(), remove: jest.fn() },
}));
jest.mock('@/pass/services/loadPass', () => ({ loadPass: jest.fn() }));

const asha = { userId: 'u1', token: 't1', name: 'Asha' };
const answer = (status: number, body: object) => ({
  status,
  text: async () => JSON.stringify(body),
});
const accepted = answer(200, {
  code: 200,
  status: 'success',
  data: { ...asha, password: 'secret' },
});
const refused = answer(200, { code: 200, status: 'invalid_credentials' });
const offline = () => Promise.reject(new Error('offline'));

const send = jest.fn();
const settle = () => jest.advanceTimersByTimeAsync(0);
const message = () => snackbarMessage.get()?.message ?? '';

beforeEach(() => {
  jest.useFakeTimers();
  send.mockReset();
  globalThis.fetch = send;
  snackbarMessage.set(null);
  jest.mocked(connection.onReturn).mockClear();
  jest.mocked(credentialStore.read).mockResolvedValue('{"username":"98","password":"secret"}');
  appState.set({
    userInfo: null,
    userDeviceMetaInfo: { userId: 'u1', hasUserSignInWithGoogle: true },
  });
});
afterEach(() => jest.useRealTimers());

test('the remembered player is signed in; the password stays out of the app state', async () => {
  send.mockResolvedValue(accepted);
  await signInRemembered();
  expect(appState.get().userInfo).toEqual(asha);
  const [, { body }] = send.mock.calls.find(([url]) => url.endsWith('parent/in'));
  expect(JSON.parse(body)).toEqual({
    username: '98',
    password: 'secret',
    iph: true,
  });
});

test.each([
  ['nobody is remembered', () => appState.set({ userDeviceMetaInfo: {} })],
  [
    'the secure store is damaged',
    () => jest.mocked(credentialStore.read).mockResolvedValue('{"user'),
  ],
])('without a word and a request when %s', async (_, arrange) => {
  arrange();
  await signInRemembered();
  expect([send.mock.calls.length, message()]).toEqual([0, '']);
});

test('a credential that the phone does not hand out yet is read again, without a word', async () => {
  jest.mocked(credentialStore.read).mockRejectedValueOnce(new Error('locked'));
  send.mockResolvedValue(accepted);
  await signInRemembered();
  expect([send.mock.calls.length, message()]).toEqual([0, '']);
  await settle();
  jest.mocked(connection.onReturn).mock.lastCall?.[0]('short');
  await settle();
  expect(appState.getUser()).toEqual(asha);
});

test('only a refusal says that the credential is wrong, and it ends the matter', async () => {
  send.mockResolvedValue(refused);
  await signInRemembered();
  expect(message()).toBe('Username or password is not correct');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['there is no network', offline],
  ['the service is down', async () => answer(500, { code: 500, status: 'failure' })],
])('when %s, the player is signed in once it is back', async (_, trouble) => {
  send.mockImplementation(trouble);
  await signInRemembered();
  expect(message()).toContain('No connection');
  expect(credentialStore.remove).not.toHaveBeenCalled();
  await settle();
  send.mockResolvedValue(accepted);
  jest.mocked(connection.onReturn).mock.lastCall?.[0]('short');
  await settle();
  expect(appState.getUser()).toEqual(asha);
});

test('whose phone has slept during the sign-in is signed in as soon as it wakes up', async () => {
  send.mockImplementationOnce(
    (_, { signal }) => new Promise((_resolve, fail) => signal.addEventListener('abort', fail)),
  );
  const start = signInRemembered();
  await jest.advanceTimersByTimeAsync(4_000);
  await start;
  send.mockResolvedValue(accepted);
  jest.mocked(connection.onReturn).mock.calls.forEach(([listener]) => listener('short'));
  await settle();
  expect(appState.getUser()).toEqual(asha);
});

test('an answer that takes too long still counts, unless somebody has signed in meanwhile', async () => {
  const late = () => new Promise((resolve) => setTimeout(resolve, 9_000, accepted));
  for (const meanwhile of [undefined, { ...asha, userId: 'u2' }]) {
    appState.set({ userInfo: null });
    send.mockImplementation(late);
    const start = signInRemembered();
    await jest.advanceTimersByTimeAsync(5_000);
    await start;
    expect(appState.getUser()).toBeUndefined();
    if (meanwhile) appState.set({ userInfo: meanwhile });
    await jest.advanceTimersByTimeAsync(5_000);
    expect(appState.getUser()).toEqual(meanwhile ?? asha);
  }
});
