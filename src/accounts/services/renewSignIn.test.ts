import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { answerCalls } from '@/identity/testing/answerCalls';
import { renewSignIn } from './renewSignIn';

jest.mock('@/platform/credentialStore', () => ({
  credentialStore: { read: async () => '{"username":"98","password":"secret"}' },
}));

const asha = { userId: 'u1', token: 'old', name: 'Asha' };
const accepted = { status: 'success', data: { ...asha, token: 'new' } };
const place = () => navigation.getRoutes().map(({ name }) => name);

beforeEach(async () => {
  await storageService.updateUserDeviceMetaInfo({ userId: 'u1' });
  appState.set({ userInfo: asha, userDeviceMetaInfo: { userId: 'u1' } });
  generalSlice.updateWalletAmount(90);
  navigation.reset([{ name: routes.home }, { name: routes.settings }]);
});

test.each([
  ['accepts it, the player notices nothing', accepted, 'new', true],
  ['gives the same token again, too', { status: 'success', data: asha }, 'old', true],
  ['says nothing, the player stays', undefined, 'old', false],
  ['is broken, the player stays', { code: 500, status: 'failure' }, 'old', false],
])('when the service %s', async (_, reply, token, isRenewed) => {
  answerCalls({ 'parent/in': reply });
  expect(await renewSignIn()).toBe(isRenewed);
  expect(appState.getUser()?.token).toBe(token);
  expect(place()).toEqual([routes.home, routes.settings]);
});

test.each([
  ['the password is another one by now', 'u1', 1],
  ['somebody else has signed in in another tab', 'u2', 0],
])(
  'when %s, the player is asked to log in, and nothing of theirs is left',
  async (_, userId, calls) => {
    await storageService.updateUserDeviceMetaInfo({ userId, language: 'hi' });
    const made = answerCalls({ 'parent/in': { status: 'invalid_credentials' } });
    await renewSignIn();
    expect(made).toHaveLength(calls);
    expect(appState.getUser()).toBeUndefined();
    expect(generalSlice.get().walletAmount).toBe(0);
    expect(place()).toEqual([routes.home, routes.login]);
    expect(snackbarMessage.get()?.message).toBe('Please log in');
    // The other tab still knows its player.
    expect(await storageService.getUserDeviceMetaInfo()).toEqual({ userId, language: 'hi' });
  },
);
