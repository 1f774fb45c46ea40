/*
 * Follows one phone through sign-in, a failed token read, an unanswered update and sign-out, with
 * fake timers driving the repetitions and the recorded calls as the proof.
 */
import { authManager } from '@/accounts/services/authManager';
import { appState } from '@/core/services/appState';
import { answerCalls } from '@/identity/testing/answerCalls';
import { followPushToken } from './pushNotificationToken';

const mockGetToken = jest.fn(async () => 'this phone');
jest.mock('@/platform/pushMessages', () => ({
  pushMessages: { getToken: () => mockGetToken(), onTokenRefresh: jest.fn() },
}));
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { remove: async () => undefined },
}));

test('a phone is told of its player from the sign-in to the sign-out, whatever their record names, and whatever fails once', async () => {
  jest.useFakeTimers();
  const answers: Record<string, object | undefined> = { 'token/update': undefined };
  const calls = answerCalls(answers);
  mockGetToken.mockRejectedValueOnce(new Error('no connection'));
  // The registration compares the token with the platform's own field of the record, not with this
  // one, so the update is still sent.
  const firebaseRegistrationToken = 'another phone';
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha', firebaseRegistrationToken } });
  followPushToken();
  // Long enough for the token to be read a second time after the rejected read, and for one update
  // to go out.
  await jest.advanceTimersByTimeAsync(1_500);
  expect(calls).toHaveLength(1);
  Object.assign(answers, { 'token/update': { status: 'updated' }, 'parent/logout': {} });
  await jest.advanceTimersByTimeAsync(60_000);
  await authManager.logout();
  expect(calls.map(({ name, body }) => [name, body.firebaseRegistrationToken])).toEqual([
    ['token/update', 'this phone'],
    ['token/update', 'this phone'],
    ['parent/logout', 'this phone'],
  ]);
  jest.useRealTimers();
});
