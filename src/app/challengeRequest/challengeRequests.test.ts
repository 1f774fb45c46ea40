import { navigation } from '@/core/navigation/navigation';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import { duelService } from '@/duels/services/duelService';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { challengeRequests } from './challengeRequests';

let mockTell = (_: SocketRelayEvent) => {};
jest.mock('@/core/services/mainSocket', () => ({
  mainSocketService: { onEvent: (listener: typeof mockTell) => (mockTell = listener) },
}));

let count = 0;
const ask = (userId: string) =>
  mockTell({
    event: 'duel_opponent_request_received',
    mode: 'socket',
    data: { requestId: `r${(count += 1)}`, requestedBy: { userId, userName: userId } },
  });
const phase = () => challengeRequests.get().phase;

beforeAll(() => {
  jest.useFakeTimers();
  jest
    .spyOn(duelService, 'rejectChallengeRequest')
    .mockResolvedValue({ code: 200, status: 'success' });
  navigation.reset([{ name: 'Home' }]);
  challengeRequests.follow();
});
afterAll(() => jest.useRealTimers());

test.each([
  ['rejected', 'ravi', () => challengeRequests.reject()],
  ['closed', 'mira', () => challengeRequests.hide()],
])('whoever was %s is not heard again for a while, others are', async (_, sender, putOff) => {
  ask(sender);
  expect(phase()).toBe('requested');
  await putOff();
  for (let times = 0; times < 26; times += 1) ask(sender);
  expect(phase()).toBe('hidden');
  ask('tara');
  expect(phase()).toBe('requested');
  // It holds for a minute.
  jest.advanceTimersByTime(60_000);
  expect(phase()).toBe('hidden');
  jest.advanceTimersByTime(600_000);
  ask(sender);
  expect(phase()).toBe('requested');
});

test('nobody is asked while they pay', () => {
  challengeRequests.hide();
  const end = paymentsUnderWay.begin();
  ask('zoya');
  expect(phase()).toBe('hidden');
  end();
  ask('zoya');
  expect(phase()).toBe('requested');
});
