/*
 * Renders the activity page against a `fetch` that answers only when a test says so. Each request
 * waits in `waiting` until `answer` finds it by a part of its path and resolves it, so a test
 * decides the order in which replies arrive. `choose` presses by text, and the results are read
 * from the screen or from the current route. Page, stores and navigation are the real ones; only
 * the popup menu is replaced.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import type { League, Mcq } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';
import type { MenuItem } from '@/widgets/PopupMenu';
import { ActivityController } from './ActivityController';

// Where the menu opens can be measured on a screen only.
jest.mock('@/widgets/PopupMenu', () => {
  // Required inside the factory, because Jest lifts `jest.mock` above the imports and nothing
  // imported is ready there.
  const { Text } = jest.requireActual('react-native');
  const PopupMenu = ({ items }: { items: MenuItem[] }) =>
    items.map(({ title, onPress }) => (
      <Text key={title} onPress={onPress}>
        {title}
      </Text>
    ));
  return { PopupMenu };
});

const HOUR = 3_600_000;
const at = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

/**
 * Runs from an hour ago to an hour from now, so it counts as open in any test that does not change
 * its dates.
 */
const registered: Partial<League> = {
  _id: 'q',
  title: 'Monsoon Trivia',
  mcqType: 'general',
  isPrized: true,
  status: 'active',
  startDate: at(-1),
  endDate: at(1),
  hasUserRegistered: true,
};
const finished: Partial<League> = { ...registered, status: 'completed', hasUserResponded: true };
const league: Partial<League> = {
  ...registered,
  mcqType: 'daily_prized_quiz_series',
  maxParticipationPerUserCount: 3,
};

type Waiting = { path: string; answer: (data: unknown) => Promise<void> };
let waiting: Waiting[];

beforeEach(() => {
  // Lets a test move the clock past the end of a quiz without waiting. The faked `Date` moves
  // along with the timers.
  jest.useFakeTimers();
  waiting = [];
  global.fetch = (url) =>
    new Promise((resolve) => {
      // Resolving inside `act` lets the state updates that follow the reply finish before the test
      // looks at the screen.
      const answer = (data: unknown) =>
        act(async () =>
          resolve(new Response(JSON.stringify({ code: 200, status: 'success', data, total: 1 }))),
        );
      waiting.push({ path: String(url), answer });
    });
  // The routes outlive a test, so each one starts again from home alone.
  navigation.reset([{ name: routes.home }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <ActivityController />
    </RouteContext>,
  );
});

async function answer(path: string, data: unknown) {
  const isAsked = (call: Waiting) => call.path.includes(path);
  // The request may go out some time after the press, so its arrival is awaited first.
  await waitFor(() => expect(waiting.some(isAsked)).toBe(true));
  // Takes the oldest request that matches. A test that expects the same path a second time has to
  // empty `waiting` before.
  await waiting.find(isAsked)?.answer(data);
}
/** A finger also presses what a screen reader passes by. */
const choose = (text: string) =>
  fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));

// Three requests are open after the two presses, and they are answered newest first. The late
// replies for the earlier choices must not replace the league that is already shown.
test('a list never shows what was asked for another tab or filter', async () => {
  choose('Completed');
  choose('Quiz League');
  await answer('daily_series/participated', {
    dailySeriesMcqs: [{ ...league, status: 'completed' }],
  });
  await answer('response/all', [finished]);
  await answer('registered/all', [registered]);
  expect(screen.getByText('View All Winners')).toBeVisible();
  expect(screen.queryByText('Monsoon Trivia', { includeHiddenElements: true })).toBeNull();
});

// After the last three digits the groups are of two: 1234567 becomes 12,34,567.
test('a long prize is grouped as in India', async () => {
  const userMcqResponse = { prizeAmountInInr: 1_234_567 };
  choose('Completed');
  await answer('response/all', [{ ...finished, userMcqResponse }]);
  expect(screen.getByText('₹12,34,567')).toBeVisible();
});

test('a quiz of which little is known leaves the others on the page', async () => {
  const bare = { _id: 'b', title: 'Some day', mcqType: 'general', isPrized: true };
  // The first has no dates or status and the second an end that cannot be read; neither may keep
  // the third from being drawn.
  await answer('registered/all', [bare, { ...league, _id: 'l', endDate: 'later' }, registered]);
  expect(screen.getByRole('button', { name: 'Some day' })).toBeVisible();
  // Two, because the league is copied from `registered` and has the same title.
  expect(screen.getAllByRole('button', { name: 'Monsoon Trivia' })).toHaveLength(2);
});

test('a quiz that changes elsewhere changes here', async () => {
  await answer('registered/all', [registered]);
  // Goes through the store and not through a reply, as a change made on another screen would.
  await act(async () => quizzesSlice.updateQuizInfo({ ...registered, title: 'Renamed' } as Mcq));
  expect(screen.getByRole('button', { name: 'Renamed' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Monsoon Trivia' })).toBeNull();
});

test('a quiz that ends in the meantime leads to its board, and at the next visit to the answers', async () => {
  // A sixtieth of an hour is one minute, so the 61 seconds below pass the end by one.
  await answer('registered/all', [{ ...registered, endDate: at(1 / 60) }]);
  expect(screen.getByText('Join Now')).toBeVisible();
  await act(async () => jest.advanceTimersByTime(61_000));
  expect(screen.getByText('Leaderboard')).toBeVisible();

  // Drops the request answered above; otherwise `answer` would find that one again instead of the
  // one sent on return.
  waiting = [];
  // Opening another screen and coming back is what makes the list load anew.
  await act(async () => navigation.push(routes.prizedQuizLobby, { data: { mcqId: 'q' } }));
  await act(async () => navigation.pop());
  await answer('registered/all', [finished]);
  expect(screen.getByText('Response')).toBeVisible();
});

test('a quiz that was called off says so, and has no board', async () => {
  await answer('registered/all', [{ ...registered, status: 'cancelled' }]);
  expect(screen.getByText('Cancelled')).toBeVisible();
  expect(screen.queryByText('Leaderboard')).toBeNull();
});

const mcqId = 'q';

// Each row names the quiz, the text to press, and the route and data expected. The board gets the
// whole quiz, while the other routes get its id alone. In 'Play Quiz (1/3)' the 3 is the league's
// `maxParticipationPerUserCount`.
test.each<[string, Partial<League>, string, string, unknown]>([
  ['the card', registered, 'Monsoon Trivia', routes.prizedQuizDetail, { mcqId }],
  ['a league', league, 'Prize pool', routes.leagueDetail, { mcqId }],
  ['a running quiz', registered, 'Join Now', routes.prizedQuizLobby, { mcqId }],
  ['a running league', league, 'Play Quiz (1/3)', routes.leaguesCategorySelection, { mcqId }],
  ['own answers', finished, 'Response', routes.responseQuizzes, { mcqId }],
  ['the board', finished, 'Leaderboard', routes.prizedQuizLeaderboard, finished],
  [
    'the winners',
    { ...league, status: 'completed' },
    'View All Winners',
    routes.prizedQuizLeaderboard,
    { ...league, status: 'completed' },
  ],
])('a press on %s leads on', async (_, quiz, text, name, data) => {
  await answer('registered/all', [quiz]);
  choose(text);
  const params = { data };
  // `toMatchObject` lets the route carry further fields, such as a key of its own.
  expect(navigation.getCurrentRoute()).toMatchObject({ name, params });
});
