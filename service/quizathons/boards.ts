/*
 * Works out three boards for an event: marks summed per player, prize winners, and organisers
 * ranked by a chosen column. No board is stored. A request finds the event's quizzes by their
 * quizathonId, collects registrations, marks, ratings or prizes from them, and passes the result
 * on to be cut into pages. Signed-in players and visitors have separate paths that lead to the
 * same functions, so both get the same rows. quizzesOfQuizathon also serves claims, registration
 * and seeding.
 */
import { personWithId } from '../accounts/players';
import type { World } from '../areas';
import type { Moment } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { seededRandom } from '../core/ids';
import { paged, paging, type Page } from '../core/paging';
import { id, oneOf, type Read } from '../core/readers';
import type { Id } from '../core/records';
import { entriesOf, registeredIds } from '../quizzes/entries';
import { showOrganiser } from '../quizzes/quizRecord';
import { contendersOf, standingsOf } from '../quizzes/results/standings';
import { winners } from '../quizzes/results/winners';
import type { Quiz } from '../quizzes/state';
import { organisers } from './supporters';

/**
 * Goes through every quiz held, so an event without quizzes gives an empty array, not an error.
 * The order is that in which the quizzes were stored.
 */
export const quizzesOfQuizathon = ({ quizzes }: World, quizathonId: Id): Quiz[] =>
  [...quizzes.byId.values()].filter((quiz) => quiz.quizathonId === quizathonId);

const query = { qtid: id, ...paging };

/** Everybody's marks in all quizzes of the event, the best first. */
const players = (moment: Moment, asked: Read<typeof query>) => {
  const { world } = moment;
  const totals = new Map<Id, number>();
  for (const quiz of quizzesOfQuizathon(world, asked.qtid)) {
    for (const { userId, marks } of standingsOf(moment, quiz)) {
      // A player with 40 marks in one quiz and 25 in another ends up with a single entry of 65.
      totals.set(userId, (totals.get(userId) ?? 0) + marks);
    }
  }
  // The sort is stable: players with equal totals stay in the order in which they were first met.
  return paged(
    [...totals].sort(([, one], [, other]) => other - one),
    asked,
    ([userId, originalMcqTotalScore]) => ({
      userInfo: personWithId(world, userId),
      originalMcqTotalScore,
    }),
    (quizathonLeaderboardSummary) => ({ quizathonLeaderboardSummary }),
  );
};

/** Some of the people of the world rate what they have played, mostly kindly. */
const ratingsOf = (moment: Moment, quiz: Quiz): number[] => {
  const { world } = moment;
  const given = entriesOf(world, quiz._id).flatMap(({ feedback }) => feedback?.overallRating ?? []);
  // Until the quiz is over only the ratings that were really given count.
  const people = quiz.endsAt < moment.now ? contendersOf(moment, quiz) : [];
  const theirs = people.flatMap(({ userId }) => {
    // Both ids make up the seed, so a person's rating of a quiz does not change from one request
    // to the next.
    const chance = seededRandom(`${userId} rates ${quiz._id}`);
    // The first draw decides whether the person rates at all, the second how well: 0.1 gives 3,
    // 0.5 gives 4 and 0.9 gives 5.
    return world.quizzes.people.includes(userId) && chance() < 0.4
      ? 3 + Math.round(2 * chance())
      : [];
  });
  return [...given, ...theirs];
};

/**
 * An empty list gives 0 instead of NaN, and the organiser board relies on that to leave out
 * organisers without ratings.
 */
const average = (numbers: number[]) =>
  numbers.length === 0 ? 0 : numbers.reduce((sum, number) => sum + number, 0) / numbers.length;

const organiserQuery = {
  ...query,
  lbt: oneOf('registrationCount', 'participantCount', 'avgRating'),
};

const organiserBoard = (moment: Moment, asked: Read<typeof organiserQuery>) => {
  const { world } = moment;
  const all = quizzesOfQuizathon(world, asked.qtid);
  const rows = organisers.map((organiser) => {
    // Quizzes are matched by the organiser's name, not by an id.
    const own = all.filter((quiz) => quiz.organiser?.name === organiser.name);
    const takers = own.flatMap((quiz) => contendersOf(moment, quiz));
    // The sets count people, not registrations: somebody who joined three quizzes of one organiser
    // counts once.
    return {
      organiser: showOrganiser(organiser),
      registrationCount: new Set(own.flatMap((quiz) => registeredIds(moment, quiz))).size,
      participantCount: new Set(takers.map(({ userId }) => userId)).size,
      avgRating: average(own.flatMap((quiz) => ratingsOf(moment, quiz))),
    };
  });
  // Organisers with nothing in the chosen column are dropped, so the same event can have fewer
  // rows for avgRating than for registrationCount.
  return paged(
    rows
      .filter((row) => row[asked.lbt] > 0)
      .sort((one, other) => other[asked.lbt] - one[asked.lbt]),
    asked,
    (row) => row,
    (quizathonOrganizerLeaderboard) => ({ quizathonOrganizerLeaderboard }),
  );
};

const prizes = (moment: Moment, { qtid, ...page }: Page & { qtid: Id }) =>
  winners(moment, page, quizzesOfQuizathon(moment.world, qtid));

const own = 'v1 user/mcq/quizathon';

export const quizathonBoards = [
  signedIn.get(`${own}/overall/amount/winner/all/get`, query, (call) => prizes(call, call.query)),
  anyone.get('v1 pl/quizathon/overall/amount/winner/all/get', query, (call) =>
    prizes(call, call.query),
  ),
  signedIn.get(`${own}/leaderboard/summary/get`, query, (call) => players(call, call.query)),
  anyone.get('v1 pl/quizathon/leaderboard/summary/get', query, (call) => players(call, call.query)),
  signedIn.get(`${own}/organizer/leaderboard/detail/get`, organiserQuery, (call) =>
    organiserBoard(call, call.query),
  ),
  anyone.get('v1 home/mcq/quizathon/organizer/leaderboard/detail/get', organiserQuery, (call) =>
    organiserBoard(call, call.query),
  ),
];
