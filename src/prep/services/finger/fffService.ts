import { author, doGet, doPost, doPut, withQuery, yesUnless } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { FffQuestion } from '../../rules/fingerQuestion';
import type { LevelRef } from '../kbcService';

export type FffLevel = {
  questions: FffQuestion[];
  /** Once the level has begun. */
  userParticipationInfo?: { correctAnswerCount: number; questionCount: number };
};

export type FffAnswer = LevelRef & {
  questionId: Id;
  /** In the order that the player gave them. */
  userOptionIds: readonly Id[];
  attemptedInLanguage: string;
  /** In seconds, such as "7.46"; absent when the time was up. */
  timeTaken?: string;
};

const quizType = 'fastest_finger_first';
const url = `${environment.VORNELLE_URL_V1}user/fff/level/`;

/** The calls of fastest finger first, beside its list of levels. */
export const fffService = {
  getLevelDetail: ({ quizId, quizLevel }: LevelRef) =>
    doGet<{ quiz?: Partial<FffLevel> }>(
      withQuery(`${url}detail/get`, { qt: quizType, ql: quizLevel, qid: quizId }),
    ),

  initiateLevel: (level: LevelRef, key: string) =>
    doPost(
      `${url}participate/init`,
      { ...level, quizType, createdBy: author() },
      keyHeaders(key),
    ).then(yesUnless()),

  submitAnswer: (answer: FffAnswer, key: string) =>
    doPut(
      `${url}participate/answer`,
      { ...answer, quizType, updatedBy: author() },
      keyHeaders(key),
    ).then(yesUnless('level_not_begun', 'level_not_reached')),
};
