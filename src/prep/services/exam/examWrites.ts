import { serverClock } from '@/core/kit/serverClock';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered, lapsed, type ApiResponse } from '@/core/services/http';
import { idempotentRequest, type IdempotentRequest } from '@/core/services/idempotentRequest';
import type { Id } from '@/core/services/records/common';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { createBeginning } from '@/quiz/services/createBeginning';
import type { ExamResult } from '../../rules/examRecords';
import { getExamTalk } from './examTalk';
import { loadResult } from './loadResult';
import { sscService, type ExamLevel } from './sscService';

type HandIn = {
  /** In milliseconds. */
  totalTimeTaken: number;
  /** What the player sees as saved. */
  getOption: (questionId: Id) => Id | undefined;
  /** Told of each try that gets no answer. */
  onSilence: (reply: ApiResponse) => void;
};

/**
 * Sends what the player does in one sitting of a test. The level is begun first: without that the service counts
 * nothing. Not so one that `isBegun`: its answers must stay, or it has been submitted before and begins anew with
 * its first answer.
 */
export function createExamWrites(level: ExamLevel, isBegun: boolean) {
  const talk = getExamTalk(level.quizId);
  /** Keeps the requests of an earlier sitting apart from those of this one. */
  const sitting = serverClock.now();
  const requestFor = (...terms: unknown[]) =>
    idempotentRequest('exam', level.quizId, sitting, ...terms);
  const begin = createBeginning(
    () => requestFor('begin').send((key) => sscService.initiateLevel(level, key)),
    isBegun,
  );
  /** By question, the last request without an answer: whether the service has done it is open. */
  const doubts = new Map<Id, IdempotentRequest>();

  async function write(questionId: Id, optionId?: Id): Promise<ApiResponse> {
    const silence = await begin();
    if (silence) return silence;
    const request = requestFor(questionId, optionId);
    const earlier = doubts.get(questionId);
    // Who has wanted something else meanwhile does not repeat the request before that.
    if (earlier?.key !== request.key) earlier?.forgetKey();
    doubts.set(questionId, request);
    const question = { ...level, questionId };
    const attemptedInLanguage = storageService.getLanguage();
    const reply = await request.send((key) =>
      optionId
        ? sscService.submitAnswer(
            { ...question, userOptionIds: [optionId], attemptedInLanguage },
            key,
          )
        : sscService.clearAnswer(question, key),
    );
    if (hasAnswered(reply)) doubts.delete(questionId);
    return reply;
  }

  async function handIn({ totalTimeTaken, getOption }: HandIn): Promise<ApiResponse<ExamResult>> {
    const silence = await begin();
    if (silence) return silence;
    for (const questionId of doubts.keys()) {
      const reply = await write(questionId, getOption(questionId));
      if (!hasAnswered(reply)) return reply as ApiResponse<never>;
    }
    return requestFor('end').send((key) =>
      sscService.submitLevel({ ...level, totalTimeTaken }, key),
    );
  }

  return {
    begin: () => talk.queue(begin),

    /** Whether there may be something to take back although no answer has been confirmed. */
    isUnsure: (questionId: Id) => doubts.has(questionId),

    /** Saves an answer; without an option it takes it back. */
    write: (questionId: Id, optionId?: Id) => talk.queue(() => write(questionId, optionId)),

    /**
     * Until the service has answered, also for a player who has left. What they see as saved is what counts: where
     * that is in doubt, the service hears it once more.
     */
    submit: (test: HandIn) =>
      talk.queue(async (): Promise<ApiResponse<ExamResult>> => {
        talk.isHandedIn = true;
        const isWanted = samePlayer();
        const reply = await askAgain(
          async () => {
            const answer = await handIn(test);
            if (!hasAnswered(answer)) test.onSilence(answer);
            return answer;
          },
          { isWanted },
        );
        if (!reply || !hasAnswered(reply)) return lapsed;
        // What the service does not say here stands in the level.
        const known = reply.data ? reply : await askAgain(() => loadResult(level), { isWanted });
        return known?.data ? known : reply;
      }),
  };
}
