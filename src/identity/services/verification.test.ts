/*
 * Tests of the verification steps against canned replies of the service: `answerCalls` picks a
 * reply by the end of the requested path, and the cases check both the returned outcome and the
 * user left in `appState`. Every case starts from the same signed-in player, who has no number
 * yet. Calling `answerCalls` again inside a case swaps the replies for the next step.
 */
import { appState } from '@/core/services/appState';
import { answerCalls } from '../testing/answerCalls';
import { verification } from './verification';

// A remembered sign-in, so that `sendCode` has something to replay when the number turns out to be
// known.
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { read: async () => '{"username":"a@b.c","password":"secret"}' },
}));

const asha = { userId: 'u1', token: 't1', name: 'Asha' };
beforeEach(() => appState.set({ userInfo: asha, userDeviceMetaInfo: { userId: 'u1' } }));

test('a right code gives the player the number, without the 0 for dialling', async () => {
  answerCalls({ 'verification/verify': { status: 'success' } });
  expect(await verification.checkCode('09876543210', '1234')).toBe('verified');
  expect(appState.getUser()).toMatchObject({
    mobileNumber: '9876543210',
    mobileNumberVerified: true,
  });
});

test('a number that is verified late is not given to the player who has signed in since', async () => {
  answerCalls({ 'verification/verify': { status: 'success' } });
  // Not awaited yet: the player has to change while the reply is still on its way.
  const checking = verification.checkCode('9876543210', '1234');
  const ravi = { userId: 'u2', token: 't2', name: 'Ravi' };
  appState.set({ userInfo: ravi });
  await checking;
  expect(appState.getUser()).toEqual(ravi);
});

test('a number that the service has already is read from there, not from the form', async () => {
  const known = { ...asha, mobileNumber: '9000000009', mobileNumberVerified: true };
  answerCalls({
    'verification/init': { status: 'user_mobile_already_verified' },
    'parent/in': { status: 'success', data: known },
  });
  expect(await verification.sendCode('9876543210')).toBe('verified');
  expect(appState.getUser()).toEqual(known);

  // With no answer for `parent/in` the request throws, so the replay settles nothing and the
  // outcome is `failed`.
  answerCalls({ 'verification/init': { status: 'user_mobile_already_verified' } });
  expect(await verification.sendCode('9876543210')).toBe('failed');

  // A sign-in need not name it.
  answerCalls({
    'verification/init': { status: 'user_mobile_already_verified' },
    'parent/in': { status: 'success', data: asha },
  });
  expect(await verification.sendCode('09876543210')).toBe('verified');
  expect(appState.getUser()).toMatchObject({ mobileNumber: '9876543210' });
});

test('a number that the service has already counts although the remembered password has changed', async () => {
  answerCalls({
    'verification/init': { status: 'user_mobile_already_verified' },
    'parent/in': { status: 'invalid_credentials' },
  });
  // A refused password is still an answer, unlike a lost connection, so the typed number is kept.
  expect(await verification.sendCode('9876543210')).toBe('verified');
  expect(appState.getUser()).toMatchObject({ ...asha, mobileNumber: '9876543210' });
});
