/*
 * Runs the real leaderboard controllers against a made-up service and checks that place and player
 * still match after the ranking has moved. The service is a fetch mock that cuts its pages from
 * the shared ranking, so a test changes the truth by changing that array. The list is replaced by
 * one that draws all rows and hands its props to the test, which then scrolls by calling them.
 * Time is fake, and the return to the app is played by calling the collected listeners.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';
import { LeagueDetailController } from '@/arenas/screens/leagueDetail/LeagueDetailController';
import { routes, type RouteName } from '@/core/config/routes';
import { navigation, type Target } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { connection } from '@/platform/connection';
import { PracticeQuizLeaderboardController } from '@/practice/screens/leaderboard/PracticeQuizLeaderboardController';
import { PrizeQuizLeaderboardController } from '@/prized/screens/leaderboard/PrizeQuizLeaderboardController';
import { QuizathonLeaderboardController } from '@/quizathons/screens/leaderboard/QuizathonLeaderboardController';
import { QuizathonOrganiserLeaderboardController } from '@/quizathons/screens/leaderboard/QuizathonOrganiserLeaderboardController';
import type { GrowingList } from '@/widgets/GrowingList';

type ListProps = ComponentProps<typeof GrowingList>;

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
let mockList = {} as ListProps;
const MockView = View;
jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));
// All rows exist, and the test scrolls.
jest.mock('@/widgets/GrowingList', () => ({
  GrowingList(props: ListProps) {
    // Kept at each render, so that the test calls the callbacks of the latest one and not outdated
    // ones.
    mockList = props;
    return props.items.map((item) => (
      <MockView key={item._id} testID="row">
        {props.renderItem(item)}
      </MockView>
    ));
  },
}));

/**
 * Whoever waits for the return to the app is collected here, and the tests call them directly.
 * Leaving the set on unsubscribe keeps boards of earlier tests from being called.
 */
const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

/** Some have the same name. */
const nameOf = (player: number) => `Player ${player % 50}`;
/** Those who play, the best first. */
let ranking: number[] = [];

const quiz = { _id: 'quiz', title: 'Monsoon', allowedCategories: [] };
/** A page that the service does not find time for. */
let missing = '';

/**
 * Answers a leaderboard or summary path with a page of the ranking, and other paths with the quiz.
 * A page named in missing fails before either is considered.
 */
function answer(address: string) {
  const { pathname, searchParams } = new URL(address);
  if (searchParams.get('page') === missing) return { code: 503, status: 'failure' };
  if (!/leaderboard|summary/.test(pathname)) return { data: quiz };
  const [page, limit] = ['page', 'limit'].map((name) => Number(searchParams.get(name)));
  // Page 2 with a limit of 20 is slice(20, 40), the places 21 to 40. The rows carry no place, so
  // the board has to work it out from where a row stood.
  const rows = ranking.slice((page - 1) * limit, page * limit).map((player) => ({
    userInfo: { _id: `p${player}`, name: nameOf(player) },
  }));
  // The same rows under the field name that each board reads. Organisers have a name but no id.
  const data = {
    leaderboard: rows,
    quizathonLeaderboardSummary: rows,
    quizathonOrganizerLeaderboard: rows.map(({ userInfo: { name } }) => ({ organiser: { name } })),
  };
  // The total counts the whole ranking and not the page, so a board can tell that more is to come.
  return { data: /mcq\/summary/.test(pathname) ? rows : data, total: ranking.length };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Players 1 to 200 share 50 names: 1, 51, 101 and 151 are all "Player 1", so a name alone does
  // not tell who is who.
  ranking = Array.from({ length: 200 }, (_, at) => at + 1);
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  // The answer is spread last, so its 503 replaces the 200 in the body. The HTTP status stays 200
  // even then.
  global.fetch = jest.fn(
    async (address) =>
      new Response(JSON.stringify({ code: 200, status: 'success', ...answer(String(address)) })),
  );
});
afterEach(() => jest.useRealTimers());

/**
 * The route is set before drawing, because the board gets it from the context at its first render.
 * The second that passes lets the first requests be answered.
 */
function open(name: RouteName, data: object, Board: () => ReactElement) {
  navigation.reset([{ name, params: { data } } as Target]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <Board />
    </RouteContext>,
  );
  return pass(1000);
}

/**
 * The async form also lets promises settle between timers, which the answers of fetch need.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** What stands on the board. */
const read = () =>
  screen
    .getAllByTestId('row')
    .map((row) =>
      [/^#\d+$/, /^Player/].map((text) => within(row).getByText(text).props.children).join(' '),
    );
/**
 * Built from the ranking as it is now, so a call before a change and one after it differ.
 */
const truth = () => ranking.map((player, at) => `#${at + 1} ${nameOf(player)}`);

test.each<[string, RouteName, object, () => ReactElement]>([
  ['a quiz', routes.prizedQuizLeaderboard, quiz, PrizeQuizLeaderboardController],
  [
    'a league',
    routes.leagueDetail,
    { mcqId: 'quiz', calledFor: 'leaderboard' },
    LeagueDetailController,
  ],
  [
    'a practice quiz',
    routes.practiceQuizLeaderboard,
    { mcqId: 'quiz' },
    PracticeQuizLeaderboardController,
  ],
  ['an event', routes.quizathonLeaderboard, quiz, QuizathonLeaderboardController],
  [
    'the organisers',
    routes.quizathonOrganiserLeaderboard,
    { quizathonId: 'quiz', leaderboardType: 'registrationCount' },
    QuizathonOrganiserLeaderboardController,
  ],
])(
  'a place on the board of %s is that of its player, however old the pages are',
  async (_, name, data, Board) => {
    await open(name, data, Board);
    // Reads on until well over a hundred rows are there, one call for each further page.
    for (let page = 2; page <= 12; page += 1) await act(async () => mockList.onEndNear?.());
    expect(read().slice(0, 120)).toEqual(truth().slice(0, 120));

    // Somebody comes first while the player looks at another app: all others are one place further down.
    const before = truth();
    // Player 999 is drawn as "Player 49". Place 61 now belongs to player 60, "Player 10", where
    // "Player 11" stood before.
    ranking.unshift(999);
    // Tells the board that the player is looking at row 70, so the rows around it matter first.
    await act(async () => mockList.onSee?.(70));
    await pass(3_000);
    await act(async () => listeners.forEach((listener) => listener('long')));
    await pass(100);
    // Old and new pages may stand side by side for now, but each row must be true of one of the
    // two rankings. A place counted wrongly across pages would match neither.
    const known = [...before, ...truth()];
    expect(read().filter((row) => !known.includes(row))).toEqual([]);
    // The places 61 to 80, around the row in sight, must already be the new ones, complete and in
    // order.
    const near = truth().slice(60, 80);
    expect(read().filter((row) => near.includes(row))).toEqual(near);

    // Scrolling past every tenth row gives the older pages their turn, after which no old place
    // may be left.
    for (let row = 0; row < 120; row += 10) {
      await act(async () => mockList.onSee?.(row));
      await pass(100);
    }
    expect(read().slice(0, 120)).toEqual(truth().slice(0, 120));
  },
);

test('a place that was read before the end of a league wins nothing yet', async () => {
  // Ends one minute from now by the fake clock, with prizes for the first 30 places.
  const league = {
    ...quiz,
    mcqType: 'daily_prized_quiz_series',
    endDate: new Date(Date.now() + 60_000).toISOString(),
    overallPrizePoolInInr: 1000,
    prizePoolDistributionInfo: { '1-30': 3 },
  };
  const countPrizes = () => screen.queryAllByText(/₹/).length;
  await open(routes.prizedQuizLeaderboard, league, PrizeQuizLeaderboardController);
  await act(async () => mockList.onEndNear?.());
  // Two pages of 20 rows are there, and no prize shows while the league runs.
  expect([read().length, countPrizes()]).toEqual([40, 0]);
  // From here the second page cannot be read again, so its rows stay as they were before the end.
  missing = '2';
  await pass(120_000);
  await act(async () => listeners.forEach((listener) => listener('long')));
  await pass(1000);
  // Places 1 to 20 were read anew and show their prizes. Places 21 to 30 would win too, but they
  // were last read before the end.
  expect([read().length, countPrizes()]).toEqual([40, 20]);
  missing = '';
  // Nobody returns to the app this time: the board must ask again by itself. The prizes stop at 30
  // of the 40 rows.
  await pass(10_000);
  expect(countPrizes()).toBe(30);
});
