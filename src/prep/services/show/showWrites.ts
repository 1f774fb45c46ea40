import { statusString } from '@/core/config/statusString';
import { samePlayer } from '@/core/services/samePlayer';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { openWish } from '@/wallet/services/openWish';
import type { ShowLifeline } from '../../rules/showQuestion';
import { kbcService, type About } from '../kbcService';
import { changeLevelInfo, getLevelInfo } from '../levelInfo';
import type { ShowRoom } from './showRoom';

const SHOW = 'kaun_banega_crorepati';

/** The store knows what the service has taken: the ladder and the levels go by it. */
function countAnswer({ quizLevel }: About, questionIndex: number, isRight: boolean) {
  const { currentQuizLevel, userCurrentLevelInfo: run } = getLevelInfo(SHOW);
  if (currentQuizLevel !== quizLevel) return;
  // The service's own list may have come meanwhile, and have it already.
  const count = isRight ? Math.max(run.responseLength ?? 0, questionIndex + 1) : 0;
  changeLevelInfo(SHOW, {
    userCurrentLevelInfo: { ...run, responseLength: count, correctAnswerCount: count },
  });
}

/**
 * What the service hears of a question, one after the other. The first question of a level opens the
 * run, without which nothing else counts. What stays without an answer is sent again as the same wish.
 */
export function createShowWrites({ level, question: { questionId }, questionIndex }: ShowRoom) {
  const queue = playersQueue();
  const about = { ...level, questionId };
  let hasBegun = questionIndex > 0;

  async function begin(): Promise<ApiResponse | undefined> {
    if (hasBegun) return undefined;
    const wish = openWish('show', level.quizId);
    const reply = await wish.ask((key) => kbcService.initParticipation(level, key));
    // What stands against it, the answers will hear too.
    hasBegun = hasAnswered(reply);
    return hasBegun ? undefined : reply;
  }

  const inRun = (send: () => Promise<ApiResponse>) =>
    queue(async () => (await begin()) ?? (await send()));

  return {
    begin: () => queue(begin),

    redeem: (lifelineName: ShowLifeline) =>
      inRun(() =>
        openWish('show lifeline', questionId, lifelineName).ask((key) =>
          kbcService.redeemLifelineInfo({ ...about, lifelineName }, key),
        ),
      ),

    async submit(userOptionIds: readonly Id[], timeTaken: number, isRight: boolean) {
      const isSamePlayer = samePlayer();
      const answer = { ...about, userOptionIds, timeTaken };
      const reply = await inRun(() =>
        openWish('show answer', answer).ask((key) =>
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
