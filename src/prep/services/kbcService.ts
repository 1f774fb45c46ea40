/*
 * Builds the requests for the levels of the show: reading a level, opening a run, answering, and
 * looking up or redeeming lifelines. The quiz type is added here, so callers pass only the level,
 * the question and what was done. Reading a level also works without a login, through an address
 * of its own. Writes carry the user's name in the body and the caller's key in the headers.
 */
import {
  author,
  doGet,
  doPost,
  doPut,
  isUserLoggedIn,
  withQuery,
  yesUnless,
} from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { KbcQuestion, ShowLifeline } from '../rules/showQuestion';

/**
 * Holds no quiz type, because `fffService` uses it too and adds its own.
 */
export type LevelRef = { quizId: Id; quizLevel: number };
type QuestionRef = LevelRef & { questionId: Id };

export type KbcLevel = {
  questions: KbcQuestion[];
  questionCount?: number;
  /** Comes in place of another question. */
  flipQuestion?: KbcQuestion;
  /** The lifelines that have been used in this run. */
  userParticipationInfo?: { lifelines?: ShowLifeline[] };
};

/** In Zelks, and in which order they are offered. */
export type LifelineOffers = { allowedValues?: ShowLifeline[] } & Partial<
  Record<ShowLifeline, number>
>;

const quizType = 'kaun_banega_crorepati';
const { VORNELLE_URL_V1 } = environment;
/**
 * Kept apart from the base address because the request without a login puts `pl/` between the two.
 */
const path = 'user/kbc/level/';
const url = `${VORNELLE_URL_V1}${path}`;

/** The calls of the show, beside its list of levels. */
export const kbcService = {
  // Without a login the level number sent is 1, whatever `quizLevel` says; the quiz id is still
  // the caller's.
  getLevelDetail: (quizId: Id, quizLevel: number) =>
    doGet<{ quiz?: Partial<KbcLevel> }>(
      isUserLoggedIn()
        ? withQuery(`${url}detail/get`, { qid: quizId, ql: quizLevel, qt: quizType })
        : withQuery(`${VORNELLE_URL_V1}pl/${path}detail/get`, { qid: quizId, qt: quizType, ql: 1 }),
    ),

  /** Opens a new run of the level. */
  initParticipation: (level: LevelRef, key: string) =>
    doPost(`${url}participate/init`, { ...level, quizType, createdBy: author() }, keyHeaders(key)),

  // `timeTaken` is a required number here, unlike in `FffAnswer`, where it is text and may be
  // absent.
  postParticipationResponse: (
    answer: QuestionRef & { timeTaken: number; userOptionIds: readonly Id[] },
    key: string,
  ) =>
    doPut(
      `${url}participate/answer`,
      { ...answer, quizType, updatedBy: author() },
      keyHeaders(key),
    ).then(yesUnless('question_not_open', 'question_already_answered')),

  // Asks by quiz id alone, without a level number or question, while redeeming names the question
  // as well.
  getLifelineInfo: (quizId: Id) =>
    doGet<{ lifelines?: LifelineOffers }>(
      withQuery(`${url}lifeline/detail/get`, { qid: quizId, qt: quizType }),
    ),

  redeemLifelineInfo: (use: QuestionRef & { lifelineName: ShowLifeline }, key: string) =>
    doPut(`${url}lifeline/redeem`, { ...use, quizType, updatedBy: author() }, keyHeaders(key)).then(
      yesUnless('insufficient_balance', 'lifeline_not_allowed', 'question_not_open'),
    ),
};
