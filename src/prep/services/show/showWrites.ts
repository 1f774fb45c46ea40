import { statusString } from '@/core/config/statusString';
import { forAWhile } from '@/core/services/askAgain';
import { samePlayer } from '@/core/services/samePlayer';
import type { ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { createBeginning } from '@/quiz/services/createBeginning';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';
import type { ShowLifeline } from '../../rules/showQuestion';
import { kbcService, type LevelRef } from '../kbcService';
import { changeLevelInfo, getLevelInfo } from '../levelInfo';
import type { ShowRoom } from './showRoom';

const SHOW = 'kaun_banega_crorepati';

/** Keeps count in the store, from which the money ladder and the levels are drawn. */
function countAnswer({ quizLevel }: LevelRef, questionIndex: number, isRight: boolean) {
  const { currentQuizLevel, userCurrentLevelInfo: run } = getLevelInfo(SHOW);
  if (currentQuizLevel !== quizLevel) return;
  // A list that came from the service meanwhile may have counted this answer already.
  const count = isRight ? Math.max(run.responseLength ?? 0, questionIndex + 1) : 0;
  changeLevelInfo(SHOW, {
    userCurrentLevelInfo: { ...run, responseLength: count, correctAnswerCount: count },
  });
}

/**
 * Sends what the player does to the service, one call after the other. The first question of a level begins
 * the run, without which nothing else counts. A call that got no reply may be sent again, and counts once.
 */
export function createShowWrites(room: ShowRoom) {
  const { level, question, questionIndex, lifetime } = room;
  const { questionId } = question;
  const queue = playersQueue();
  const about = { ...level, questionId };
  const begin = createBeginning(
    () =>
      idempotentRequest('show', level.quizId).send((key) =>
        kbcService.initParticipation(level, key),
      ),
    questionIndex > 0,
  );

  const inRun = (send: () => Promise<ApiResponse>) =>
    queue(async () => (await begin()) ?? (await send()));

  return {
    begin: () => queue(begin),

    /** Whoever has left the question has no use for it any more. */
    redeem: (lifelineName: ShowLifeline) =>
      inRun(() => {
        const isInTime = forAWhile();
        return idempotentRequest('show lifeline', questionId, lifelineName).send(
          (key) => kbcService.redeemLifelineInfo({ ...about, lifelineName }, key),
          () => isInTime() && !lifetime.isOver(),
        );
      }),

    async submit(userOptionIds: readonly Id[], timeTaken: number, isRight: boolean) {
      const isSamePlayer = samePlayer();
      const answer = { ...about, userOptionIds, timeTaken };
      const reply = await inRun(() =>
        idempotentRequest('show answer', answer).send((key) =>
          kbcService.postParticipationResponse(answer, key),
        ),
      );
      if (reply.status === statusString.success && isSamePlayer()) {
        countAnswer(level, questionIndex, isRight);
      }
      return reply;
    },
  };
}

export type ShowWrites = ReturnType<typeof createShowWrites>;
