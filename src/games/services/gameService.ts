import { author, doGet, doPost, doPut, withQuery, yesUnless } from '@/core/services/http';
import type { Id, Media } from '@/core/services/records/common';
import { keyHeaders } from '@/core/services/requestKey';
import { storageService } from '@/core/services/storage';
import { environment } from '@/platform/environment';
import type { Lifeline } from '../rules/letterBoard';

/** A kind of game, as the service names it. */
export type GameType =
  | 'guess_the_logo'
  | 'true_and_false'
  | 'guess_the_country'
  | 'guess_the_movie'
  | 'guess_the_synonym'
  | 'guess_the_antonym';

export type Level = { _id: Id; quizLevel: number; questionCount: number };

export type CurrentLevel = {
  quizLevel: number;
  correctAnswerCount: number;
  responseLength: number;
  questionCount: number;
};

export type GameQuestion = {
  questionId: Id;
  questionString?: string;
  questionTranslation?: { hi?: string };
  hint?: string;
  hintTranslation?: { hi?: string };
  /** What is to be spelt; "TRUE" or "FALSE" for a statement. */
  answer?: string;
  supportingMedias?: Media[];
  userResponse?: {
    /** Present once the service has an answer. */
    questionId?: Id;
    isAnswerCorrect?: boolean;
    /** A visitor's statement, which stays on the phone. */
    isAttempted?: boolean;
  };
};

export const isSolved = ({ userResponse }: GameQuestion) => userResponse?.isAnswerCorrect === true;

export type Counts = { correctAnswerCount: number; questionCount: number };

type LevelDetail = {
  quiz?: {
    questions?: GameQuestion[];
    /** Present once the player has begun the level. */
    userParticipationInfo?: Counts;
  };
};

/** In Zelks. The service names the price of `remove_letters` differently. */
export type LifelineCosts = Record<Exclude<Lifeline, 'remove_letters'> | 'remove_letter', number>;

export type LevelRef = { quizId: Id; quizLevel: number };
type QuestionRef = LevelRef & { questionId: Id };

/** The calls of one kind of game. All kinds have the same, under a word of their own. */
export function createGameService(segment: string, quizType: GameType) {
  const path = `user/${segment}/level`;
  const url = `${environment.VORNELLE_URL_V1}${path}`;
  return {
    getAllLevels: () =>
      doGet<{ quizzes?: Level[]; userCurrentLevelInfo?: CurrentLevel }>(
        withQuery(`${url}/active/all`, { qt: quizType, limit: 100 }),
      ),

    getLevelDetail: (quizLevel: number, quizId: Id) =>
      doGet<LevelDetail>(
        withQuery(`${url}/detail/get`, { qt: quizType, ql: quizLevel, qid: quizId }),
      ),

    getLevelDetailPrelogin: (quizLevel: number) =>
      doGet<LevelDetail>(
        withQuery(`${environment.VORNELLE_URL_V1}pl/${path}/detail/get`, { ql: quizLevel }),
      ),

    getLifeLinesDetail: () => doGet<{ lifelines?: LifelineCosts }>(`${url}/lifeline/detail/get?`),

    redeemLifeline: (use: QuestionRef & { lifelineName: Lifeline }, key: string) =>
      doPut(
        `${url}/lifeline/redeem`,
        { ...use, quizType, updatedBy: author() },
        keyHeaders(key),
      ).then(yesUnless('insufficient_balance')),

    initiateLevel: (level: LevelRef) =>
      doPost(`${url}/participate/init`, { ...level, quizType, createdBy: author() }).then(
        yesUnless(),
      ),

    /** A right answer may earn Zelks. */
    submitAnswer: (answer: QuestionRef & { answer: string }, key: string) =>
      doPut<Counts>(
        `${url}/participate/answer`,
        {
          ...answer,
          quizType,
          attemptedInLanguage: storageService.getLanguage(),
          updatedBy: author(),
        },
        keyHeaders(key),
      ).then(yesUnless('level_not_begun', 'level_not_reached')),
  };
}
