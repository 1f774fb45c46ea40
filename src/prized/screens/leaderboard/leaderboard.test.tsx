/*
 * Runs the real controller, UI and services against a fake fetch, a fake clock and a captured
 * connection listener. The test decides when a reply arrives, when time passes and when the phone
 * wakes, which lets it look at the screen between waking and the new reply.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import type { Mcq } from '@/core/services/records/mcq';
import { connection } from '@/platform/connection';
import { PrizeQuizLeaderboardController } from './PrizeQuizLeaderboardController';

// The animation files and their player are replaced, as the test looks at texts alone.
jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));

/**
 * Collects what the app registers for a return of the connection, so that the test can call it by
 * hand; the returned function unregisters as the real one would.
 */
const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

const HOUR = 3_600_000;
/**
 * Does nothing until a fetch is made. Each fetch then puts its own answer here, so a call settles
 * the latest request.
 */
let answer = async (_rank: number) => {};

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(
    () =>
      new Promise((resolve) => {
        // The promise stays open until the test calls this with a rank. The list is empty, so the
        // own row is the one row on the screen.
        answer = (rank) => {
          const userParticipationInfo = { _id: 'u', rank, overallScore: 900 };
          const data = { leaderboard: [], userParticipationInfo };
          const reply = JSON.stringify({ code: 200, status: 'success', data, total: 0 });
          // Resolving inside act lets React finish the updates that follow before the next
          // expectation.
          return act(async () => resolve(new Response(reply)));
        };
      }),
  );
});
// Gives the real clock back, or the moved time would leak into other tests.
afterEach(() => jest.useRealTimers());

test('who wakes the phone after the end of a league sees the place of the end, and only then its prize', async () => {
  // Ends one hour after the start of the test, so the first reply is read while places may still
  // change.
  const league = {
    _id: 'league',
    mcqType: 'daily_prized_quiz_series',
    endDate: new Date(Date.now() + HOUR).toISOString(),
    overallPrizePoolInInr: 100,
    prizePoolDistributionInfo: { 1: 60, 2: 40 },
  } as unknown as Mcq;
  navigation.reset([{ name: routes.prizedQuizLeaderboard, params: { data: league } }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PrizeQuizLeaderboardController />
    </RouteContext>,
  );
  const ownRow = () => within(screen.getByTestId('leaderboard.ownRow'));
  await answer(1);
  expect(ownRow().getByText('#1')).toBeOnTheScreen();

  // Moves the clock to two hours past the end without firing timers, like a phone that slept.
  jest.setSystemTime(Date.now() + 3 * HOUR);
  await act(async () => listeners.forEach((listener) => listener('long')));
  // The row still comes from the page read before the end, and its note holds the prize back
  // although the clock is already past it.
  expect(ownRow().queryByText(/₹/)).toBeNull();
  // The page asked for after waking is marked with the new time, so place and prize change
  // together.
  await answer(2);
  expect(ownRow().getByText('#2')).toBeOnTheScreen();
  expect(ownRow().getByText(/₹/)).toBeOnTheScreen();
});
