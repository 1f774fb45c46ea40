/*
 * Plays the service and the phone to the popup: the mocks keep the listeners that get registered,
 * `tell` and `push` call them, and `phase` reads what is then offered. Registration happens once,
 * before all tests, so the popup, the quizzes it has heard of and the silenced senders carry over
 * from test to test. That is why tests use fresh ids and hide what they leave or find. Time moves
 * on when a test advances the fake clock.
 */
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { Mcq } from '@/core/services/records/mcq';
import { generalSlice } from '@/core/store/general';
import { duelService } from '@/duels/services/duelService';
import { localNotifications } from '@/platform/localNotifications';
import type { PushMessage } from '@/platform/pushMessages';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { followNotifications } from '../openings/pushNotifications';
import { challengeRequests } from './challengeRequests';

/**
 * Jest lifts mock factories above the imports and lets them use this file's variables only if
 * their names begin with `mock`. `follow` fills this one later.
 */
let mockTell = (_: SocketRelayEvent) => {};
const mockPushListeners: ((message: PushMessage) => void)[] = [];
const push = (message: PushMessage) => mockPushListeners.forEach((listener) => listener(message));
jest.mock('@/core/services/mainSocket', () => ({
  mainSocketService: {
    onEvent: (listener: typeof mockTell) => (mockTell = listener),
    onReturn: () => undefined,
  },
}));
jest.mock('@/platform/pushMessages', () => ({
  pushMessages: {
    onMessage: (listener: typeof push) => mockPushListeners.push(listener),
    onOpened: () => undefined,
  },
}));

jest.mock('@/platform/localNotifications', () => ({
  localNotifications: { display: jest.fn(), onEvent: () => undefined },
}));

const success = { code: 200, status: 'success' };
const tell = (event: string, data: Record<string, unknown>) =>
  mockTell({ event, mode: 'socket', data });

let count = 0;
const ask = (userId: string) =>
  tell('duel_opponent_request_received', {
    requestId: `r${(count += 1)}`,
    requestedBy: { userId, userName: userId },
  });
const phase = () => challengeRequests.get()?.phase;

/** What the service says of any quiz from now on. */
const endQuizzesIn = (ms: number) =>
  jest.spyOn(prizedQuizService, 'getQuizMinimalDetail').mockResolvedValue({
    ...success,
    data: { endDate: new Date(Date.now() + ms).toISOString() } as Mcq,
  });

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(duelService, 'rejectChallengeRequest').mockResolvedValue(success);
  jest.spyOn(duelService, 'markUserOnline').mockResolvedValue(success);
  // Must be there before `follow`, which reads the player at its end and drops push messages while
  // there is none.
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  navigation.reset([{ name: 'Home' }]);
  followNotifications();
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
  expect(phase()).toBeUndefined();
  ask('tara');
  expect(phase()).toBe('requested');
  // It holds for a minute.
  jest.advanceTimersByTime(60_001);
  // `followTime` sets its timer one millisecond past the end: 60,000 + 1 is just reached here.
  expect(phase()).toBeUndefined();
  jest.advanceTimersByTime(600_000);
  ask(sender);
  expect(phase()).toBe('requested');
});

test('nobody is asked while they pay; a quiz that begins calls afterwards, for as long as it takes players', async () => {
  endQuizzesIn(300_000);
  challengeRequests.hide();
  const payment = {};
  paymentsUnderWay.note(payment, true);
  ask('zoya');
  tell('registered_prized_mcq_is_live', { mcqId: 'a1', mcqTitle: 'Rivers' });
  // The async form lets the end of the quiz be read meanwhile. The call waits with 100,000 of its
  // 300,000 ms left, while the request was dropped on arrival.
  await jest.advanceTimersByTimeAsync(200_000);
  expect(phase()).toBeUndefined();
  paymentsUnderWay.note(payment, false);
  expect(phase()).toBe('quizIsLive');
  await jest.advanceTimersByTimeAsync(101_000);
  expect(phase()).toBeUndefined();
});

test('a push message and the word over the socket are one call; a postponed quiz calls again', async () => {
  const settle = () => jest.advanceTimersByTimeAsync(0);
  endQuizzesIn(300_000);
  push({ data: { flow: 'mcq_live', postId: 'a2', body: 'Rivers' } });
  tell('registered_prized_mcq_is_live', { mcqId: 'a2', mcqOverallPrizePoolInInr: 500 });
  // Both words are handled before anything is awaited: the second adds its prize pool to the
  // waiting call and keeps the title.
  expect(challengeRequests.get()).toMatchObject({
    quiz: { mcqTitle: 'Rivers', mcqOverallPrizePoolInInr: 500 },
  });
  // Replaces the `Infinity` in `heard` by the real end, with which later words are compared.
  await settle();
  challengeRequests.hide();
  tell('registered_prized_mcq_is_live', { mcqId: 'a2' });
  await settle();
  expect(phase()).toBeUndefined();
  // 900,000 is later than the 300,000 heard before, so this counts as a postponement; the same end
  // above did not.
  endQuizzesIn(900_000);
  tell('registered_prized_mcq_is_live', { mcqId: 'a2' });
  await settle();
  expect(phase()).toBe('quizIsLive');
  challengeRequests.hide();
});

test.each([
  ['the lobby of another quiz', 'PrizedQuizLobby', 'other', true],
  ['another quiz', 'PrizedQuizParticipation', 'other', true],
  ['its own lobby', 'PrizedQuizLobby', 'own', false],
  ['Home, where the popup tells it', 'Home', '', false],
] as const)(
  'whether the message that a quiz begins is drawn in %s',
  async (_, name, open, isDrawn) => {
    const display = jest.mocked(localNotifications.display).mockClear();
    // `heard` outlasts a case, and a known id with the same end would not call again.
    const mcqId = `${name} ${open}`;
    endQuizzesIn(300_000);
    const data = { mcqId: open === 'own' ? mcqId : open };
    uncheckedNavigation.reset([{ name: 'Home' }, { name, params: { data } }]);
    const message = { title: 'Starts', flow: 'mcq_live', clickAction: 'mcq', postId: mcqId };
    push({ data: message });
    await jest.advanceTimersByTimeAsync(0);
    expect(display).toHaveBeenCalledTimes(isDrawn ? 1 : 0);
    // Home comes first: in a lobby or a play the waiting quiz is not the current offer, so `hide`
    // would leave it in `calls`.
    navigation.reset([{ name: 'Home' }]);
    challengeRequests.hide();
  },
);

test('a message that a quiz begins is drawn for a player who is still being signed in', async () => {
  const display = jest.mocked(localNotifications.display).mockClear();
  const { userInfo } = appState.get();
  appState.set({ userInfo: {} });
  // With no player the popup's own listener ignores this, so the one drawing does not come from
  // `takeMessage`.
  push({ data: { title: 'Starts', flow: 'mcq_live', clickAction: 'mcq', postId: 'a3' } });
  await jest.advanceTimersByTimeAsync(0);
  expect(display).toHaveBeenCalledTimes(1);
  appState.set({ userInfo });
  expect(phase()).toBeUndefined();
});

test('the end of a duel changes the rating of a player who is elsewhere', () => {
  generalSlice.updateVNRRating(900);
  // The handler passes on the rating without looking at the screen.
  tell('duel_vnr_updated', { newVnr: 1004 });
  expect(generalSlice.get().vnrRating).toBe(1004);
});
