/*
 * Renders the controller on the current route and checks which quiz its leaderboard request asks
 * for.
 */
import { render, waitFor } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { PracticeQuizLeaderboardController } from './PracticeQuizLeaderboardController';

// The view draws nothing, so the test covers the controller and its request alone.
jest.mock('./PracticeQuizLeaderboardUI', () => ({ PracticeQuizLeaderboardUI: () => null }));

test('who opens a leaderboard without naming a quiz sees that of the first', async () => {
  global.fetch = jest.fn(async () => new Response('{"code":200,"status":"success","data":[]}'));
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PracticeQuizLeaderboardController />
    </RouteContext>,
  );
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  // The closing & ends the value: a request with mcqid=12 would not match.
  expect(fetch).toHaveBeenCalledWith(expect.stringContaining('mcqid=1&'), expect.anything());
});
