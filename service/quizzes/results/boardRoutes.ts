/*
 * Serves the leaderboard of a quiz to players and to visitors. Standings arrive already sorted and
 * become numbered rows, which are paged together with the asker's own row and, for a single
 * question, its answer counts. The plain and the knockout paths share one function, since the kind
 * of the quiz decides what a row holds.
 */
import { personWithId } from '../../accounts/players';
import type { Player } from '../../accounts/state';
import { refuse, type Answer } from '../../core/answers';
import type { Moment } from '../../core/area';
import { anyone, signedIn } from '../../core/calls';
import { paged, paging, type Page } from '../../core/paging';
import { id, optional } from '../../core/readers';
import type { Id } from '../../core/records';
import { kindOf } from '../kinds';
import type { Standing } from '../rules/ranking';
import type { Quiz } from '../state';
import { questionMetrics } from './analytics';
import { contendersOf, standingsOf } from './standings';

export const boardQuery = { mcqid: id, qid: optional(id), ...paging };

type Query = Page & { mcqid: Id; qid?: Id };

const rowOf = (moment: Moment, quiz: Quiz) => (standing: Standing, index: number) => {
  const { userId, marks, isOut } = standing;
  return {
    _id: userId,
    userInfo: personWithId(moment.world, userId),
    rank: index + 1,
    marksScored: marks,
    ...(kindOf(moment, quiz).endsWithMistake && {
      isUserKnockedOut: isOut,
      userMcqResponse: { isUserKnockedOut: isOut },
    }),
  };
};

/** The board of a quiz as it is now, or with `qid` as it was after that question. */
export const board = (moment: Moment, query: Query, user?: Player): Answer => {
  const quiz = moment.world.quizzes.byId.get(query.mcqid);
  if (!quiz) return refuse('not_found');
  // A `qid` that is not in this quiz gives -1 and so the present board, not a refusal. The first
  // question is index 0, which is why later checks compare with undefined.
  const asked = quiz.questionIds.indexOf(query.qid ?? '');
  const upTo = asked < 0 ? undefined : asked;
  const rows = standingsOf(moment, quiz, upTo).map(rowOf(moment, quiz));
  // The player's own row is sought before paging, so somebody at rank 40 gets it along with page 1
  // too. Visitors have no such row.
  const more = {
    userParticipationInfo: rows.find(({ _id }) => _id === user?._id),
    participationMetricsInfo:
      upTo === undefined ? undefined : questionMetrics(contendersOf(moment, quiz), upTo),
  };
  return paged(
    rows,
    query,
    (row) => row,
    (leaderboard) => ({ leaderboard, ...more }),
  );
};

const paths = ['v2 user/mcq/leaderboard/get', 'v2 user/mcq/knockout/leaderboard/get'] as const;
const visitorPaths = ['v1 pl/mcq/leaderboard/get', 'v1 pl/mcq/knockout/leaderboard/get'] as const;

export const boardCalls = [
  ...paths.map((path) =>
    signedIn.get(path, boardQuery, (call) => board(call, call.query, call.user)),
  ),
  ...visitorPaths.map((path) => anyone.get(path, boardQuery, (call) => board(call, call.query))),
];
