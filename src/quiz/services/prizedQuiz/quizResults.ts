/*
 * Fetches leaderboards, the player's own answers and rating, and exchanges feedback about a quiz.
 * The boards share `queryOf` for quiz and page; the two that differ only in path also share
 * `getBoard`, which picks the route by whether somebody is signed in. The requests for answers and
 * feedback take the player from `author()` or `authorNow()` when they are called, so they make
 * sense only after signing in.
 */
import { statusString } from '@/core/config/statusString';
import {
  author,
  authorNow,
  doGet,
  doPost,
  isUserLoggedIn,
  withQuery,
  yesUnless,
  yesWithData,
} from '@/core/services/http';
import type { Board, Feedback, ResponseDetail } from '@/core/services/records/board';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;

type BoardWanted = { mcqId: string; page?: number; limit?: number };
/** With `qid` the board comes as it stood at that question. */
type BoardAtQuestionWanted = BoardWanted & { qid?: string };

export type ReviewRequest = {
  postId: string;
  flowId: string;
  postType: string;
  flowType: string;
  overallRating: number;
  categories: { _id: string; rating: number }[];
  /**
   * The type admits nothing but an empty list.
   */
  images: never[];
  comment?: string;
};

/**
 * `||` also replaces 0, so `{ mcqId: 'm', limit: 0 }` asks for `mcqid=m&page=1&limit=20`. The
 * usual 20 is that of boards; lists of quizzes have their own.
 */
const queryOf = ({ mcqId, page, limit }: BoardWanted) => ({
  mcqid: mcqId,
  page: page || 1,
  limit: limit || 20,
});

/**
 * Players and visitors differ in version as well as in path: `mcq/leaderboard/get` is asked of V2
 * under `user`, but of the first version under `pl`. An empty `qid` is left out, which asks for
 * the board without naming a question.
 */
function getBoard(path: string, wanted: BoardAtQuestionWanted) {
  const base = isUserLoggedIn() ? `${SOCIAL_URL_V2}user` : `${SOCIAL_URL}pl`;
  const query = { ...queryOf(wanted), qid: wanted.qid || undefined };
  return doGet<Board>(withQuery(`${base}/${path}`, query)).then(yesWithData);
}

/** Boards, what the player has answered, and what they thought of the quiz. */
export const quizResults = {
  getPrizedQuizLeaderboard: (wanted: BoardAtQuestionWanted) =>
    getBoard('mcq/leaderboard/get', wanted),

  getKnockoutPrizedMcqV2Leaderboard: (wanted: BoardAtQuestionWanted) =>
    getBoard('mcq/knockout/leaderboard/get', wanted),

  // Stays on the first version for players too, so it cannot go through `getBoard`, and it takes
  // no `qid`.
  getDailySeriesPrizedMcqV2Leaderboard: (wanted: BoardWanted) =>
    doGet<Board>(
      withQuery(
        `${SOCIAL_URL}${isUserLoggedIn() ? 'user' : 'pl'}/mcq/daily_series/leaderboard/get`,
        queryOf(wanted),
      ),
    ).then(yesWithData),

  // Has no route for visitors, unlike the other boards.
  getChallengeLeaderboard: (wanted: BoardAtQuestionWanted) =>
    doGet<Board>(
      withQuery(`${SOCIAL_URL}user/mcq/duel/leaderboard/get`, {
        ...queryOf(wanted),
        qid: wanted.qid || undefined,
      }),
    ).then(yesWithData),

  getMCQUserResponseDetails: (mcqId: string) =>
    doGet<ResponseDetail>(
      withQuery(`${SOCIAL_URL}user/mcq/response/detail/get`, {
        mcqid: mcqId,
        uid: author().userId,
      }),
    ),

  getVNR: () => doGet<{ vnr?: number }>(`${SOCIAL_URL}user/profile/vnr/get`),

  // `createdBy` is added here, so the review itself need not name its author. The caller supplies
  // the key and can pass the same one when it tries again.
  postReviewAndRating: (review: ReviewRequest, key: string) =>
    doPost(
      `${SOCIAL_URL}user/feedback/flow/add/new`,
      { ...review, createdBy: authorNow() },
      keyHeaders(key),
    ).then(yesUnless(statusString.not_participated)),

  getFeedbackCategories: (postType: string) =>
    doGet<{ categories?: { _id: string; title: string }[] }>(
      withQuery(`${SOCIAL_URL}user/feedback/flow/info/get`, {
        uid: author().userId,
        pt: postType,
      }),
    ),

  // The quiz goes into the query as `fid`, the id of the flow that the feedback is about.
  getUserFeedback: (mcqId: string) =>
    doGet<Feedback>(
      withQuery(`${SOCIAL_URL}user/feedback/flow/edetails/get`, {
        fid: mcqId,
        uid: author().userId,
      }),
    ),
};
