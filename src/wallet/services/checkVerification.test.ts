/*
 * Checks that an e-mail address verified elsewhere ends up in the player's record, whatever the
 * phone remembers of the sign-in. Calls to the service get their answers from a table, and fake
 * timers carry the code through its repeated tries. Each case first leaves the e-mail check
 * unanswered, then adds the answer and expects the address both in memory and in storage.
 */
import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { answerCalls } from '@/identity/testing/answerCalls';
import { checkVerification } from './checkVerification';

/**
 * Jest moves jest.mock above the imports and lets its factory refer only to outside variables
 * whose names begin with "mock". The text is read at each call, so a test can still change it.
 */
const mockSecret = { text: '' };
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { read: async () => mockSecret.text, write: async () => undefined },
}));

/**
 * Has neither an e-mail nor a mobile number, so checkVerification starts both of its reads.
 */
const asha = { userId: 'u1', token: 't1', name: 'Asha' };
const email = 'asha@example.com';
const yes = { status: 'success' };
const password = { username: '9876543210', password: 'secret' };

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: asha, userDeviceMetaInfo: { userId: 'u1' } });
});
// Tries that are still waiting are dropped while the fake clock is in place, so none is left over
// for the next case.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

test.each([
  ['by a password', password, { ...yes, data: { ...asha, mobileNumber: password.username } }],
  ['by a password that no longer holds', password, { status: 'invalid_credentials' }],
  ['by a password, and the answer to it gets lost', password, undefined],
  ['by a token of the earlier version', { token: 't1' }, undefined],
  ['by nothing that the phone remembers', {}, undefined],
])('whoever has verified their e-mail is known to have, signed in %s', async (_, secret, reply) => {
  mockSecret.text = JSON.stringify(secret);
  // The number counts as verified in every case, which sets off a replay of the sign-in beside the
  // e-mail check. Its outcome varies with the case and must not disturb the e-mail. The address
  // itself comes only from the answer for '/parent'.
  const answers: Record<string, object | undefined> = {
    'mobile/verification/check': yes,
    'parent/in': reply,
    '/parent': { status: 'success', data: { email } },
  };
  answerCalls(answers);
  void checkVerification();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(appState.getUser()?.emailVerified).toBeUndefined();

  // Of the first tries the answers got lost.
  answers['email/verification/check'] = yes;
  // The answer was added to the same table that answerCalls was given, and ten seconds leave room
  // for another try to find it.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(appState.getUser()).toMatchObject({ email, emailVerified: true });
  expect(await storageService.getUserInfo()).toMatchObject({ email, emailVerified: true });
});
