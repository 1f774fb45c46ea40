import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { storageService } from '@/core/services/storage';
import { createBeginning } from '@/quiz/services/createBeginning';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';
import { sscService, type ExamLevel } from './sscService';

/**
 * Sends what the player does in a test to the service, one call after the other. The level is begun first:
 * without that the service counts nothing. Not so one that `isBegun`: its answers must stay, or it has been
 * submitted before and begins anew with its first answer.
 */
export function createExamWrites(level: ExamLevel, isBegun: boolean) {
  const queue = playersQueue();
  /** Keeps the requests of an earlier test of this level apart from those of this one. */
  const sitting = serverClock.now();
  const begin = createBeginning(
    () =>
      idempotentRequest('exam', level, sitting).send((key) => sscService.initiateLevel(level, key)),
    isBegun,
  );
  /** Questions whose answer was sent, and the service has not said whether it counts. */
  const unsure = new Set<Id>();

  async function takeBack(questionId: Id) {
    const request = idempotentRequest('exam answer back', level, sitting, questionId);
    const reply = await request.send((key) =>
      sscService.clearAnswer({ ...level, questionId }, key),
    );
    if (hasAnswered(reply)) unsure.delete(questionId);
    return reply;
  }

  return {
    begin: () => queue(begin),

    /** Whether there may be something to take back although no answer has been confirmed. */
    isUnsure: (questionId: Id) => unsure.has(questionId),

    answer: (questionId: Id, optionId: Id): Promise<ApiResponse> =>
      queue(async () => {
        const silence = await begin();
        if (silence) return silence;
        const answer = { ...level, questionId, userOptionIds: [optionId] };
        const attemptedInLanguage = storageService.getLanguage();
        unsure.add(questionId);
        const reply = await idempotentRequest('exam answer', answer, sitting).send((key) =>
          sscService.submitAnswer({ ...answer, attemptedInLanguage }, key),
        );
        if (hasAnswered(reply)) unsure.delete(questionId);
        return reply;
      }),

    clear: (questionId: Id): Promise<ApiResponse> => queue(() => takeBack(questionId)),

    /** Answers that seemed to fail are taken back first: the player has been told that they do not count. */
    submit: (totalTimeTaken: number) =>
      queue(async () => {
        const silence = await begin();
        if (silence) return silence;
        for (const questionId of unsure) await takeBack(questionId);
        return idempotentRequest('exam end', level, sitting).send((key) =>
          sscService.submitLevel({ ...level, totalTimeTaken }, key),
        );
      }),
  };
}
