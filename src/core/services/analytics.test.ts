/*
 * Runs the two event senders against mocked platform clients and checks what reaches them: when a
 * client is made, which properties win, and that credentials are dropped. The client made in the
 * first test lives in a module variable, so the order of the steps there matters.
 */
import { advertiserEvents as sdk } from '@/platform/advertiserEvents';
import { environment } from '@/platform/environment';
import { productAnalytics } from '@/platform/productAnalytics';
import { advertiserEvents } from './advertiserEvents';
import { analytics } from './analytics';
import { appState } from './appState';

jest.mock('@/platform/advertiserEvents', () => ({
  advertiserEvents: { enableTracking: jest.fn(), log: jest.fn() },
}));

const client = {
  ready: Promise.resolve(),
  identify: jest.fn(async () => undefined),
  setProfile: jest.fn(),
  track: jest.fn(),
  forgetUser: jest.fn(),
};
const player = { userId: 'u1', token: 't1', name: 'Asha' };

test('only a production build counts, with one client; who plays is read at each event', async () => {
  const create = jest.spyOn(productAnalytics, 'create').mockReturnValue(client);
  analytics.init();
  // With no client yet, both calls fall through their optional chaining: the event is lost and
  // nothing throws.
  analytics.trackEvent('login');
  await analytics.assignIdentity('u1');
  expect(create).not.toHaveBeenCalled();

  jest.replaceProperty(environment, 'PRODUCTION', true);
  analytics.init();
  analytics.init();
  expect(create).toHaveBeenCalledTimes(1);

  // The caller's Platform loses to the app's own value, and otp must not arrive, which toEqual
  // checks since it allows no extra key.
  analytics.trackEvent('login', { Platform: 'mine', otp: '1234', flow: 'Login' });
  const [, visitor] = client.track.mock.lastCall ?? [];
  expect(visitor).toEqual({
    flow: 'Login',
    Platform: expect.stringMatching(/^vornelle_/),
    Usertype: 'visitor',
    calledAt: expect.stringMatching(/Z$/),
    version: expect.any(String),
  });

  // This player has no userType, so Usertype becomes an empty string, not 'visitor'.
  appState.set({ userInfo: player });
  analytics.trackEvent('login', { userId: 'mine' });
  expect(client.track).toHaveBeenLastCalledWith(
    'login',
    expect.objectContaining({ Usertype: '', $distinct_id: 'u1', userId: 'u1' }),
  );
  analytics.resetIdentity();
  expect(client.forgetUser).toHaveBeenCalledTimes(1);
});

test('advertisers learn of no credential, and of no parameters where there are none', () => {
  // Both the password and the player's token must go, though they lie one level down in userInfo.
  advertiserEvents.logEvent('AppLogin', [{ userInfo: { ...player, password: 'p' } }]);
  expect(sdk.log).toHaveBeenLastCalledWith('AppLogin', {
    userInfo: { userId: 'u1', name: 'Asha' },
  });
  advertiserEvents.logEvent('AppLaunched');
  expect(sdk.log).toHaveBeenLastCalledWith('AppLaunched', undefined);
});
