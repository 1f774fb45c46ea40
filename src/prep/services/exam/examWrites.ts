import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { storageService } from '@/core/services/storage';
import { openWish } from '@/wallet/services/openWish';
import { sscService, type ExamLevel } from './sscService';

/**
 * What the service hears of a test, one after the other. The level is begun first: without that nothing
 * counts. `isOver` is a level that has been submitted before, which begins anew with its first answer.
 */
export function createExamWrites(level: ExamLevel, isOver: boolean) {
  const queue = playersQueue();
  /** Wishes of an earlier test of this level are others. */
  const sitting = Date.now();
  let hasBegun = isOver;
  /** Sent, and nobody knows whether they count. */
  const unsure = new Set<Id>();

  async function begin(): Promise<ApiResponse | undefined> {
    if (hasBegun) return undefined;
    const wish = openWish('exam', level, sitting);
    const reply = await wish.ask((key) => sscService.initiateLevel(level, key));
    // What stands against it, the answers will hear too.
    hasBegun = hasAnswered(reply);
    return hasBegun ? undefined : reply;
  }

  async function takeBack(questionId: Id) {
    const wish = openWish('exam answer back', level, sitting, questionId);
    const reply = await wish.ask((key) => sscService.clearAnswer({ ...level, questionId }, key));
    if (hasAnswered(reply)) unsure.delete(questionId);
    return reply;
  }

  return {
    begin: () => queue(begin),

    /** Whether there may be something to take back although no answer has been confirmed. */
    isUnsure: (questionId: Id) => unsure.has(questionId),

    answer: (questionId: Id, optionId: Id): Promise<ApiResponse> =>
      queue(async () => {
        const refusal = await begin();
        if (refusal) return refusal;
        const answer = { ...level, questionId, userOptionIds: [optionId] };
        const attemptedInLanguage = storageService.getLanguage();
        unsure.add(questionId);
        const reply = await openWish('exam answer', answer, sitting).ask((key) =>
          sscService.submitAnswer({ ...answer, attemptedInLanguage }, key),
        );
        if (hasAnswered(reply)) unsure.delete(questionId);
        return reply;
      }),

    clear: (questionId: Id): Promise<ApiResponse> => queue(() => takeBack(questionId)),

    /** What the player has seen fail must not count after all. */
    submit: (totalTimeTaken: number) =>
      queue(async () => {
        const refusal = await begin();
        if (refusal) return refusal as ApiResponse<never>;
        for (const questionId of unsure) await takeBack(questionId);
        return openWish('exam end', level, sitting).ask((key) =>
          sscService.submitLevel({ ...level, totalTimeTaken }, key),
        );
      }),
  };
}
