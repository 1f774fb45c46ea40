/*
 * Sends the moves of a running quiz as plain requests: fetching the current question, answering
 * it, redeeming a lifeline, and starting or cancelling an arena. Leagues have routes of their own
 * beside those of other quizzes, and their requests name the play by `dailySeriesMcqId` as well.
 * Nothing is kept between calls, so the caller brings the ids, the tokens and the request keys
 * each time.
 */
import { statusString } from '@/core/config/statusString';
import {
  author,
  authorNow,
  doGet,
  doPost,
  doPut,
  withQuery,
  yesUnless,
  yesWithData,
} from '@/core/services/http';
import type { Person } from '@/core/services/records/common';
import type { Answer, Lifeline, QuestionReply } from '@/core/services/records/question';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;

type QuestionWanted = {
  mcqId: string;
  participationToken?: string;
  language: string;
  isKnockoutFinishedInfoRequired?: boolean;
};
type LeagueQuestionWanted = QuestionWanted & { dailySeriesMcqId: string; questionIndex: number };
type LifelineRequest = { mcqId: string; lifelineOptionToRedeem: Lifeline };

const { insufficient_balance, lifeline_not_allowed, question_not_ongoing } = statusString;

/**
 * Both kinds of lifeline request end here and differ only in path and body. `createdBy` is spread
 * last, so it replaces a field of that name in the request.
 */
const redeem = (path: string, request: LifelineRequest, key: string) =>
  doPut(
    `${SOCIAL_URL_V2}user/${path}`,
    { ...request, createdBy: authorNow() },
    keyHeaders(key),
  ).then(yesUnless(insufficient_balance, lifeline_not_allowed, question_not_ongoing));

/** Live play while its socket is down, lifelines, and the host's calls of an arena. */
export const quizPlay = {
  // A PUT, since the wishes travel in the body. `undefined` holds the place of the headers, where
  // `redeem` passes its key, so that 'read' arrives as the fourth argument.
  getMcqV2Question: (wanted: QuestionWanted) =>
    doPut<QuestionReply>(
      `${SOCIAL_URL_V2}user/mcq/ongoing/question/get`,
      wanted,
      undefined,
      'read',
    ).then(yesWithData),

  getDailySeriesMcqQuestion: (wanted: LeagueQuestionWanted) =>
    doPut<QuestionReply>(
      `${SOCIAL_URL}user/mcq/daily_series/ongoing/question/get`,
      wanted,
      undefined,
      'read',
    ).then(yesWithData),

  // The answer is the whole body and no author is added, so the caller must have filled in
  // everything that `Answer` asks for.
  postMcqV2ParticipationResponse: (answer: Answer) =>
    doPost(`${SOCIAL_URL_V2}user/mcq/ongoing/question/participate`, answer),

  postDailySeriesMcqParticipationResponse: (answer: Answer) =>
    doPost(`${SOCIAL_URL}user/mcq/daily_series/ongoing/question/participate`, answer),

  postKnockoutMcqParticipationResponse: (answer: Answer) =>
    doPost(`${SOCIAL_URL_V2}user/mcq/knockout/ongoing/question/participate`, answer),

  mcqRedeemLifelineV2: (request: LifelineRequest, key: string) =>
    redeem('mcq/lifeline/redeem', request, key),

  // `redeem` names only the fields of `LifelineRequest` but spreads the whole object, so
  // `dailySeriesMcqId` reaches the body too.
  dailySeriesRedeemLifelineV2: (
    request: LifelineRequest & { dailySeriesMcqId: string },
    key: string,
  ) => redeem('mcq/daily_series/lifeline/redeem', request, key),

  // Unlike the lists of quizzes, this has no usual page or limit; the caller must give both.
  getArenaRegisteredUsers: (wanted: { mcqId: string; page: number; limit: number }) =>
    doGet<{ registrations?: { userInfo?: Person }[] }>(
      withQuery(`${SOCIAL_URL}user/mcq/registered/users/all/get`, wanted),
    ),

  // Starting names the arena by `mcqQuestionnaireId`, cancelling by `mcqId`; the one cannot stand
  // in for the other.
  startMcqArena: (request: { mcqQuestionnaireId: string }) =>
    doPut(`${SOCIAL_URL}user/mcq/arena/quiz/starttime/update`, {
      ...request,
      updatedBy: author(),
    }).then(yesUnless(statusString.arena_start_not_allowed, statusString.arena_cancelled)),

  cancelMcqArena: (request: { mcqId: string }) =>
    doPut(`${SOCIAL_URL}user/mcq/arena/quiz/cancel`, { ...request, updatedBy: authorNow() }),
};
