/*
 * Tests what becomes of an account deletion when the answer comes late, is lost, or finds another
 * player signed in, and how a used code counts for a new password. Each test starts with Asha
 * signed in, both in appState and in storage. answerCalls decides what the service replies, and
 * fake timers carry the code through the pauses between its attempts. The outcome is read from the
 * snackbar, appState and what is still stored.
 */
import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { answerCalls } from '@/identity/testing/answerCalls';
import { deleteAccount } from './accountDeletion';
import { setNewPassword } from './setNewPassword';
import { signInRemembered } from './signInRemembered';

// Leaving a deleted account loads this module by a dynamic import, which the mock catches as well.
jest.mock('./googleAccount', () => ({ googleAccount: { forget: jest.fn() } }));
// Gives a remembered credential, without which there would be nothing to sign in again with.
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: {
    read: async () => '{"username":"98","password":"secret"}',
    remove: async () => undefined,
  },
}));

const asha = { userId: 'u1', token: 't1', name: 'Asha' };
const reason = { deletionReason: 'Others', deletionMessage: null };
const message = () => snackbarMessage.get()?.message;
const refused = { status: 'invalid_credentials' };

/**
 * After a deletion this gives null, { darkMode: true } and null: the user and the draft are gone,
 * while the setting of the device outlives the player.
 */
const getKept = () =>
  Promise.all([
    storageService.getUserInfo(),
    storageService.getUserDeviceMetaInfo(),
    playerShelf('practiceQuizDraft', 'u1').get(),
  ]);

// The player is set in both places because the deletion takes the user id from appState, while
// getKept looks in storage.
beforeEach(async () => {
  jest.useFakeTimers();
  snackbarMessage.set(null);
  await storageService.updateUserInfo(asha);
  await storageService.updateUserDeviceMetaInfo({ userId: 'u1', darkMode: true });
  await playerShelf('practiceQuizDraft', 'u1').set('Fruit');
  appState.set({ userInfo: asha, userDeviceMetaInfo: { userId: 'u1', darkMode: true } });
});
afterEach(() => jest.useRealTimers());

test('a deletion is asked for until the service answers, and leaves nothing on the phone', async () => {
  // Kept in a variable because the test adds the answer later, while the deletion is still asking.
  const answers: Parameters<typeof answerCalls>[0] = {};
  const calls = answerCalls(answers);
  const done = deleteAccount(reason, () => true);
  await jest.advanceTimersByTimeAsync(500);
  // One attempt has failed by now and the player has been told; the next one comes within the
  // following two seconds.
  expect([calls.length, message()]).toEqual([1, expect.stringContaining('No connection')]);
  answers['parent/delete'] = { status: 'success' };
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await done).toBe(true);
  expect(message()).toBe('Account deleted!');
  expect(appState.getUser()).toBeUndefined();
  expect(await getKept()).toEqual([null, { darkMode: true }, null]);
});

test('after a failure nothing is deleted any more for a player who has left the page', async () => {
  const answers = { 'parent/delete': { code: 500, status: 'failure' } };
  const calls = answerCalls(answers);
  let isThere = true;
  const asked = deleteAccount(reason, () => isThere);
  await jest.advanceTimersByTimeAsync(500);
  // The deletion reads this through the function it was given, so the change counts for an attempt
  // that is already under way. The service would now say yes, but the number of calls stays at
  // one.
  isThere = false;
  answers['parent/delete'] = { code: 200, status: 'success' };
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await asked).toBe(false);
  expect(calls).toHaveLength(1);
  expect(appState.getUser()).toEqual(asha);
});

test('whose answer comes when somebody else has signed in, who stays', async () => {
  answerCalls({ 'parent/delete': { status: 'success' } });
  const ravi = { userId: 'u2', token: 't2', name: 'Ravi' };
  const asked = deleteAccount(reason, () => true);
  // The call above ran up to its first await, so it has already noted u1 as its player. The
  // success therefore clears only the shelves of u1: Ravi stays signed in and sees no message.
  appState.set({ userInfo: ravi, userDeviceMetaInfo: { userId: 'u2' } });
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await asked).toBe(false);
  expect([appState.getUser(), message()]).toEqual([ravi, undefined]);
  expect(await playerShelf('practiceQuizDraft', 'u1').get()).toBeNull();
});

test('whose answer got lost with the app hears at the next start that the account is gone', async () => {
  answerCalls({});
  let isThere = true;
  const asked = deleteAccount(reason, () => isThere);
  isThere = false;
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await asked).toBe(false);

  // Acts as a new start of the app: nobody is signed in, but userDeviceMetaInfo still names u1,
  // whose open deletion turns the refusal into the news that the account is gone.
  appState.set({ userInfo: null });
  answerCalls({ 'parent/in': refused });
  await signInRemembered();
  expect(message()).toBe('Account deleted!');
  expect(await getKept()).toEqual([null, { darkMode: true }, null]);
});

test('an account that lives on after all is no deleted one when its password changes', async () => {
  // Stands for a deletion without an answer. The sign-in that succeeds next removes the mark, so
  // the later refusal is an ordinary one and shows the usual message.
  await playerShelf('accountDeletion', 'u1').set(true);
  appState.set({ userInfo: null });
  answerCalls({ 'parent/in': { status: 'success', data: asha } });
  await signInRemembered();
  appState.set({ userInfo: null });
  answerCalls({ 'parent/in': refused });
  await signInRemembered();
  expect(message()).toBe('Username or password is not correct');
});

// The first request gets no answer, so the code may or may not have been used. When the second is
// told invalid_otp, a sign-in with the new password decides: if it opens the account the result is
// success, otherwise invalid_otp stands.
test.each([
  ['opens the account already, as the answer got lost', { status: 'success', data: asha }, true],
  ['does not open it', refused, false],
])('a used code counts when the new password %s', async (_, reply, isSet) => {
  const request = { mobileNumber: '98', password: 'new', otp: '1234' };
  answerCalls({});
  await setNewPassword(request);
  answerCalls({ 'mobile/verify': { status: 'invalid_otp' }, 'parent/in': reply });
  const { status } = await setNewPassword(request);
  expect(status).toBe(isSet ? 'success' : 'invalid_otp');
});

// Here no earlier answer was lost, so the refusal is taken as it is and the check of the code
// remains the single call.
test('a wrong code sends no sign-in', async () => {
  const calls = answerCalls({ 'mobile/verify': { code: 401, status: 'invalid_otp' } });
  await setNewPassword({ mobileNumber: '98', password: 'new', otp: '1111' });
  expect(calls).toHaveLength(1);
});
