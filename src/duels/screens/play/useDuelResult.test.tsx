/*
 * Checks that useDuelResult opens the result screen in either of two ways: by a socket event, or
 * by reading the quiz again until the answer comes. The tests share the navigation, the signed-in
 * user, a fake clock and the captured listener. Each one renders the hook through play and then
 * reads what shown finds in the current route.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { Duel } from '@/core/services/records/mcq';
import { openPlay } from '@/live/services/play/play';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { getOutcome, type ShownResult } from '../../rules/duelResult';
import { useDuelResult } from './useDuelResult';

/**
 * Jest lifts its mocks above the other code and lets a factory use outside variables only if their
 * names begin with mock.
 */
let mockTell = (_: SocketRelayEvent) => {};
jest.mock('@/core/services/mainSocket', () => ({
  mainSocketService: {
    // Keeps the latest listener, so the hook must be rendered before a test tells an event.
    onEvent(listener: typeof mockTell) {
      mockTell = listener;
      return () => undefined;
    },
  },
}));

/**
 * The signed-in user is u1, who made the duel, so 300 is the own old rating and 1900 the
 * opponent's.
 */
const duel = {
  _id: 'd1',
  createdBy: { userId: 'u1', userName: 'Asha' },
  opponentUser: { userId: 'u2', userName: 'Ravi' },
  duelInfo: { requesterVnr: 300, opponentVnr: 1900 },
} as Duel;
const ended = { ...openPlay({ questionCount: 5, isOwnPace: false }), stage: 'ended' } as const;
const read = jest.spyOn(prizedQuizService, 'getQuizMinimalDetail');
/**
 * The async form also lets promises settle between timers, which a reading that waits and tries
 * again needs.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Undefined as long as another screen is open, so a result that has not come yet is told from a
 * wrong one.
 */
const shown = () => {
  const { name, params } = navigation.getCurrentRoute();
  return name === 'ChallengeMatchedController'
    ? (params.data as { mcqInfo: ShownResult }).mcqInfo
    : undefined;
};

function play(opponentScore: number) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RouteContext value={navigation.getCurrentRoute()}>{children}</RouteContext>
  );
  return renderHook(() => useDuelResult(duel, { ...ended, opponentScore }), { wrapper });
}

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  navigation.reset([{ name: 'Home' }, { name: 'ChallengeParticipationController' }]);
});
afterEach(() => jest.useRealTimers());

// Both rows send the ratings unchanged, so these can't tell the outcome. Only the opponent's score
// differs: 800 means lost, 0 means undecided.
test.each([
  ['has lost, though the ratings stay as they were', 800, 'lost'],
  ['reads that nobody has won where nobody has scored', 0, 'undecided'],
])('who did not win against a much better player %s', async (_, opponentScore, outcome) => {
  play(opponentScore);
  const data = { isUserWinner: false, newVnr: 300, opponentNewVnr: 1900 };
  act(() => mockTell({ event: 'duel_vnr_updated', mode: 'socket', data }));
  const result = shown();
  expect(result).toMatchObject({ oldVnr: 300, opponentOldVnr: 1900 });
  expect(result && getOutcome(result)).toBe(outcome);
});

test('the result comes however late the line is back', async () => {
  // Each reading fails during the first minute, and no event is told, so the hook has to keep
  // trying.
  read.mockResolvedValue({ code: 503, status: 'failure' });
  const { result } = play(800);
  await pass(60_000);
  // The player may leave by now.
  expect(result.current).toBe(true);
  const userMcqResponse = { newVnr: 296 } as Duel['userMcqResponse'];
  read.mockResolvedValue({ code: 200, status: 'success', data: { ...duel, userMcqResponse } });
  // Long enough for one more reading, which now finds the new rating of 296.
  await pass(11_000);
  expect(shown()).toMatchObject({ isUserWinner: false, newVnr: 296, opponentUserName: 'Ravi' });
});
