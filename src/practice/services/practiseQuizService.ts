/*
 * Posts a new quiz to the service and then opens it to players. Creating comes first, because the
 * opening needs the `_id` that creating gives back. Without a signed-in player both methods send
 * nothing and give `lapsed`.
 */
import { author, doPost, isUserLoggedIn, lapsed, yesUnless } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { PracticeQuizBody } from '../rules/quizDraft';

const { SOCIAL_URL } = environment;

/** For those who write quizzes. */
export const practiseQuizService = {
  /** The same `key` makes one quiz, however often it is sent. */
  createPractiseQuiz: async (quiz: PracticeQuizBody, key: string) =>
    isUserLoggedIn()
      ? doPost<{ _id: Id }>(
          `${SOCIAL_URL}user/mcq/create`,
          { ...quiz, createdBy: author() },
          keyHeaders(key),
        )
      : lapsed,

  // The caller compares the status with success, and `yesUnless` lets a bare 204 or an unfamiliar
  // status pass as one.
  makeQuizActive: async (mcqQuestionnaireId: Id) =>
    isUserLoggedIn()
      ? doPost(`${SOCIAL_URL}user/mcq/active`, { mcqQuestionnaireId, updatedBy: author() }).then(
          yesUnless('not_found'),
        )
      : lapsed,
};
