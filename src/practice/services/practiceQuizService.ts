/*
 * Holds the requests for practice quizzes: reading one or many, sending answers and time, and
 * reading the leaderboard. Reads choose their path, or whether to ask at all, by whether somebody
 * is signed in; the encrypted detail is answered with the lapsed reply without a request when
 * nobody is. Whatever is posted carries the author of that moment.
 */
import { conditionalString } from '@/core/config/conditionalString';
import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  lapsed,
  withData,
  withQuery,
} from '@/core/services/http';
import type { Board, BoardRow } from '@/core/services/records/board';
import type { Id } from '@/core/services/records/common';
import type { PracticeQuiz, PracticeResponse } from '@/core/services/records/practiceQuiz';
import { environment } from '@/platform/environment';

const { SOCIAL_URL } = environment;

/** Which quiz; one of a club needs its channel, one behind a code the code. */
export type PracticeQuizRequest = { mcqId: Id; channelId?: Id; lobbyJoiningCode?: string };

type Channel = { channelId?: Id; channelType?: string };

/**
 * The time taken is counted from the clock of the run: with 120 seconds allotted and 61 left it is
 * 59.
 */
export type PracticeTime = Channel & {
  mcqQuestionnaireId: Id;
  fullMarks: number;
  allottedTimeInSeconds: number;
  totalTimeTakenInSeconds: number;
};

/**
 * Each one holds the whole state and not just the latest answer, so a newer one can replace an
 * older one that has not been sent.
 */
export type PracticeParticipation = PracticeTime & {
  totalQuestions: number;
  marksScored: number;
  /** All so far. */
  userResponses: PracticeResponse[];
  /**
   * True only if the clock ended the quiz, not if the player did.
   */
  hasTimeExceeded: boolean;
};

export const practiceQuizService = {
  /** With the questions, which only players get. */
  getMcqDetail: ({ mcqId, channelId, lobbyJoiningCode }: PracticeQuizRequest) =>
    isUserLoggedIn()
      ? doGet<PracticeQuiz>(
          withQuery(`${SOCIAL_URL}user/mcq/encrypted/detail/get`, {
            mcqid: mcqId,
            chid: channelId || undefined,
            chtyp: channelId ? conditionalString.club : undefined,
            ljc: lobbyJoiningCode || undefined,
          }),
        )
      : Promise.resolve(lapsed),

  // Works without signing in too, through the home path, which is given no user id.
  getPracticeMcqDetail: ({ mcqId }: Pick<PracticeQuizRequest, 'mcqId'>) =>
    isUserLoggedIn()
      ? doGet<PracticeQuiz>(
          withQuery(`${SOCIAL_URL}user/feed/details/get?ft=mcq`, {
            poid: mcqId,
            uid: author().userId,
          }),
        )
      : doGet<PracticeQuiz>(
          withQuery(`${SOCIAL_URL}home/feed/details/get?ft=mcq`, { poid: mcqId }),
        ),

  updateTotalTimeQuizParticipation: (time: PracticeTime) =>
    doPost(`${SOCIAL_URL}user/mcq/response/timetaken/update`, { ...time, createdBy: author() }),

  // createdBy is read when the request is made, not when the answers were given. Whoever sends
  // kept answers must first check that their own player is signed in, as practiceAnswers does.
  addPartialQuizParticipation: (participation: PracticeParticipation) =>
    doPost(`${SOCIAL_URL}user/mcq/partial/participate`, { ...participation, createdBy: author() }),

  getAllVerifiedPracticeQuizzes: ({ page = 1, limit = 10, ctg = '' } = {}) =>
    doGet<PracticeQuiz[]>(
      withQuery(`${SOCIAL_URL}${isUserLoggedIn() ? 'user/mcq/encrypted' : 'home/mcq'}/all/get`, {
        limit,
        page,
        ctg: ctg || undefined,
      }),
    ),

  /** The rows and, beside them, the player's own. */
  async getPracticeQuizLeaderboard({ page = 1, limit = 20, mcqId = '1' } = {}) {
    const reply = await doGet<BoardRow[], Pick<Board, 'userParticipationInfo'>>(
      withQuery(`${SOCIAL_URL}user/mcq/summary/get`, {
        limit,
        page,
        mcqid: mcqId,
        uid: author().userId,
      }),
    );
    // The player's own row stands beside data in the reply, and withData maps only data, so it is
    // taken out here and put into the board.
    const { userParticipationInfo } = reply;
    return withData(reply, (leaderboard): Board => ({ leaderboard, userParticipationInfo }));
  },
};
