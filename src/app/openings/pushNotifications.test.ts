/*
 * Drives the notification handlers and the token registration against mocked platform modules. The
 * handlers are taken from the mocks once, when the module loads, and each test then feeds a
 * message or an event straight into them. Only the display mock is reset between tests: the
 * pressed notification and the app state are shared and keep what an earlier test left.
 */
import { appState } from '@/core/services/appState';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessages } from '@/platform/pushMessages';
import { followPushToken } from '../pushNotificationToken';
import { installBackgroundNotificationHandler, pressedNotification } from './pushNotifications';

jest.mock('@/platform/localNotifications', () => ({
  localNotifications: { display: jest.fn(), setBackgroundHandler: jest.fn() },
}));
jest.mock('@/platform/pushMessages', () => ({
  pushMessages: {
    setBackgroundHandler: jest.fn(),
    getToken: jest.fn(async () => 'device-1'),
    onTokenRefresh: jest.fn(),
  },
}));

installBackgroundNotificationHandler();
/**
 * Installing has to come first, because the handler is read from the arguments of the mock's first
 * call.
 */
const receive = jest.mocked(pushMessages.setBackgroundHandler).mock.calls[0][0];
const happen = jest.mocked(localNotifications.setBackgroundHandler).mock.calls[0][0];
const display = jest.mocked(localNotifications.display);

const live = { title: 'Starts now', flow: 'mcq_live', clickAction: 'mcq', postId: 'a1' };

beforeEach(() => display.mockReset());

test('a message is shown on the channel of its flow, with what its press needs', async () => {
  await receive({ data: live });
  await receive({
    data: { title: 'Verified', flow: 'new_practice_mcq_verified', clickAction: 'mcq', mcqId: 'p1' },
  });
  expect(display.mock.calls.map(([{ channel, data }]) => [channel.id, data])).toEqual([
    ['mcq_started', { flow: 'mcq_live', postId: 'a1' }],
    ['practice_mcq_verified', { flow: 'new_practice_mcq_verified', postId: '', mcqId: 'p1' }],
  ]);
});

// Each row spoils one condition of a message that would be shown. The unknown flow falls back to
// the channel of minimum priority, and an empty title counts as none.
test.each([
  ['without a title', { ...live, title: '' }],
  ['of an unknown flow', { ...live, flow: 'mcq_for_associated_flow' }],
  ['that is for another part of the maker’s services', { ...live, clickAction: 'chat' }],
])('a message %s is not shown', async (_, data) => {
  await receive({ data });
  expect(display).not.toHaveBeenCalled();
});

test('a press is kept until its screen can be opened; other events are not presses', async () => {
  // The dismissal goes first: after a press the signal would already hold data and the null check
  // could prove nothing.
  const data = { flow: 'pass', postId: '' };
  await happen({ type: 'other', name: 'DISMISSED', data });
  expect(pressedNotification.get()).toBeNull();
  await happen({ type: 'press', name: 'PRESS', data });
  expect(pressedNotification.get()).toEqual(data);
});

test('the service hears of a new device token once for each player', async () => {
  jest.useFakeTimers();
  const answer = (status: number, text: string) => ({ status, text: async () => text });
  const send = jest.fn(async () => answer(200, '{"status":"success"}'));
  send.mockResolvedValueOnce(answer(500, '{"code":500,"status":"failure"}'));
  globalThis.fetch = send as unknown as typeof fetch;
  const asha = { userId: 'u1', token: 't1', name: 'Asha' };
  followPushToken();
  // Traced: the first record costs two requests, as the first is answered with 500. The changed
  // record and its repetition have the same player and token, so nothing is sent. The empty record
  // clears what was told, and the next sign-in costs the third request. The last player's record
  // already names device-1 for both platforms, so it costs none.
  for (const userInfo of [
    asha,
    { ...asha, gender: 'female' as const },
    asha,
    {},
    asha,
    {
      ...asha,
      userId: 'u2',
      vnAndroidFirebaseRegistrationToken: 'device-1',
      vnIosFirebaseRegistrationToken: 'device-1',
    },
  ]) {
    appState.set({ userInfo });
    await jest.advanceTimersByTimeAsync(2_000);
  }
  jest.useRealTimers();
  // The first time it has stumbled. Signing out made it forget the device, so the second sign-in tells
  // it again.
  expect(send).toHaveBeenCalledTimes(3);
});
