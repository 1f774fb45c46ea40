import { statusString } from '@/core/config/statusString';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import { samePlayer } from '@/core/services/samePlayer';
import type { ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { createBeginning } from '@/quiz/services/createBeginning';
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

/** Counts the runs since the app started: what is sent in one is no repeat of what was sent in the last. */
let latestRun = 0;

/**
 * Sends what the player does to the service, one call after the other. The first question of a level begins
 * the run, without which nothing else counts. A call that got no reply may be sent again, and counts once.
 */
export function createShowWrites(room: ShowRoom) {
  const { level, question, questionIndex, lifetime, change } = room;
  const { questionId } = question;
  const queue = playersQueue();
  const about = { ...level, questionId };
  if (questionIndex === 0) latestRun += 1;
  const run = latestRun;

  /** Whoever has left the question may have begun the next run since, which must not begin again. */
  function whileHere() {
    const isInTime = forAWhile();
    return () => isInTime() && !lifetime.isOver();
  }

  const begin = createBeginning(
    () =>
      idempotentRequest('show', level.quizId).send(
        (key) => kbcService.initParticipation(level, key),
        whileHere(),
      ),
    questionIndex > 0,
  );

  const inRun = (send: () => Promise<ApiResponse>) =>
    queue(async () => (await begin()) ?? (await send()));

  /** Sends it again at once. */
  let wake = () => {};

  /** Until the service has answered, for as long as the player is at the question. */
  const whileAtQuestion = (send: () => Promise<ApiResponse>) =>
    askAgain(() => inRun(send), {
      isWanted: () => !lifetime.isOver(),
      onPause(askNow) {
        wake = askNow;
        change({ phase: 'unsent' });
      },
    });

  return {
    begin: () => queue(begin),
    sendAgain: () => wake(),

    redeem: (lifelineName: ShowLifeline) =>
      whileAtQuestion(() =>
        idempotentRequest('show lifeline', run, questionId, lifelineName).send(
          (key) => kbcService.redeemLifelineInfo({ ...about, lifelineName }, key),
          whileHere(),
        ),
      ),

    async submit(userOptionIds: readonly Id[], timeTaken: number, isRight: boolean) {
      const isSamePlayer = samePlayer();
      const answer = { ...about, userOptionIds, timeTaken };
      const reply = await whileAtQuestion(() =>
        idempotentRequest('show answer', run, answer).send((key) =>
          kbcService.postParticipationResponse(answer, key),
        ),
      );
      if (reply?.status === statusString.success && isSamePlayer() && run === latestRun) {
        countAnswer(level, questionIndex, isRight);
      }
      return reply;
    },
  };
}

export type ShowWrites = ReturnType<typeof createShowWrites>;
