import { authManager } from '@/accounts/services/authManager';
import { appState } from '@/core/services/appState';
import { answerCalls } from '@/identity/testing/answerCalls';
import { followPushToken } from './pushNotificationToken';

jest.mock('@/platform/pushMessages', () => ({
  pushMessages: { getToken: async () => 'this phone', onTokenRefresh: jest.fn() },
}));
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { remove: async () => undefined },
}));

test('a phone is told of its player from the sign-in to the sign-out, whatever their record names', async () => {
  const calls = answerCalls({
    'token/update': { status: 'updated' },
    'parent/logout': { status: 'updated' },
  });
  const firebaseRegistrationToken = 'another phone';
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha', firebaseRegistrationToken } });
  followPushToken();
  await new Promise(setImmediate);
  await authManager.logout();
  expect(calls.map(({ name, body }) => [name, body.firebaseRegistrationToken])).toEqual([
    ['token/update', 'this phone'],
    ['parent/logout', 'this phone'],
  ]);
});
