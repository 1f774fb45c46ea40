/*
 * Serves the lists of leagues and their leaderboards, to players and to visitors. Lists are
 * filtered from the world's quizzes, ordered, and only then cut into pages of records. Boards are
 * built anew from the standings on each request. `leagueCalls` joins these calls with those that
 * open and play a category.
 */
import { personWithId } from '../accounts/players';
import type { Player } from '../accounts/state';
import { refuse, type Answer } from '../core/answers';
import type { Moment, Viewer } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { paged, paging, type Page } from '../core/paging';
import { id, oneOf, optional, text, withDefault, type Read } from '../core/readers';
import type { Id } from '../core/records';
import { entryOf, quizzesOf } from '../quizzes/entries';
import { inOrder } from '../quizzes/lists';
import { isOver, quizRecord } from '../quizzes/quizRecord';
import { standingsOf } from '../quizzes/results/standings';
import { isLeague, leagueWithId, playsIn } from './league';
import { categoryScores } from './leagueFields';
import { openPlay } from './openPlay';
import { leaguePlayCalls } from './play';

const listQuery = {
  st: optional(oneOf('active', 'completed')),
  sort: withDefault(text, '-startDate'),
  ...paging,
};

const listLeagues = (viewer: Viewer, query: Read<typeof listQuery>) => {
  // `active` keeps each league that is not over, and `completed` each that is, cancelled ones
  // included. Without `st` both stay.
  const chosen = [...viewer.world.quizzes.byId.values()]
    .filter(isLeague)
    .filter((league) => !query.st || (query.st === 'completed') === isOver(league, viewer.now));
  return paged(
    inOrder(chosen, query.sort),
    query,
    (league) => quizRecord(viewer, league),
    // The app reads this name as it is.
    (dailSeriesMcqs) => ({ dailSeriesMcqs }),
  );
};

const all = signedIn.get('v2 user/mcq/daily_series/all/get', listQuery, (call) =>
  listLeagues(call, call.query),
);

/**
 * The user is dropped on purpose, so a signed-in player gets the same records here as a visitor.
 */
const allForVisitors = anyone.get('v1 pl/daily_series/all/get', listQuery, (call) =>
  listLeagues({ ...call, user: undefined }, call.query),
);

/** Where the player has nothing more to do: the league is over, or all plays are used. */
const participated = signedIn.get(
  'v1 user/mcq/daily_series/participated/all/get',
  paging,
  (call) => {
    const chosen = quizzesOf(call.world, call.user._id)
      .filter(({ quiz, entry }) => {
        const plays = playsIn(entry).length;
        // The player's quizzes can be of other kinds, and a league that was joined but never
        // played does not count as taken part in.
        if (!isLeague(quiz) || plays === 0) return false;
        return isOver(quiz, call.now) || plays === quiz.league.playsAllowed;
      })
      .map(({ quiz }) => quiz);
    return paged(
      inOrder(chosen, '-startDate'),
      call.query,
      (league) => quizRecord(call, league),
      (dailySeriesMcqs) => ({ dailySeriesMcqs }),
    );
  },
);

const boardQuery = { mcqid: id, ...paging };

/**
 * Without `user` the board is that of a visitor and has no `userParticipationInfo`.
 */
const board = (moment: Moment, query: Page & { mcqid: Id }, user?: Player): Answer => {
  const { world } = moment;
  const league = leagueWithId(world, query.mcqid);
  if (!league) return refuse('not_found');
  // Ranks are given before the rows are cut into pages, so with a limit of 10 the second page
  // begins at rank 11.
  const rows = standingsOf(moment, league).map(({ userId, marks }, index) => ({
    _id: userId,
    userInfo: personWithId(world, userId),
    rank: index + 1,
    overallScore: marks,
    score: marks,
  }));
  const entry = entryOf(world, league._id, user?._id);
  // Searches all rows and not just the page asked for, so players see their place wherever it is.
  // For a visitor the id is undefined and matches no row.
  const own = rows.find(({ _id }) => _id === user?._id);
  const userParticipationInfo = own &&
    entry && { ...own, categoriesParticipatedScores: categoryScores(entry) };
  return paged(
    rows,
    query,
    (row) => row,
    (leaderboard) => ({ leaderboard, userParticipationInfo }),
  );
};

/**
 * Both paths lead to the same board. `as const` keeps them as literal types instead of plain
 * strings.
 */
const visitorBoards = [
  'v1 pl/daily_series/leaderboard/get',
  'v1 pl/mcq/daily_series/leaderboard/get',
] as const;

export const leagueCalls = [
  all,
  allForVisitors,
  participated,
  openPlay,
  ...leaguePlayCalls,
  signedIn.get('v1 user/mcq/daily_series/leaderboard/get', boardQuery, (call) =>
    board(call, call.query, call.user),
  ),
  ...visitorBoards.map((path) => anyone.get(path, boardQuery, (call) => board(call, call.query))),
];
