import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import type { ApiResponse } from '@/core/services/http';
import type { League } from '@/core/services/records/mcq';
import { samePlayer } from '@/core/services/samePlayer';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Opens a play in one category of a league. It counts from then on, so it begins at its time wherever
 * the player is. Resolves once it begins, or with the refusal.
 */
export async function startLeaguePlay(
  { _id, level, participationToken }: League,
  questionCategory: string,
): Promise<ApiResponse | undefined> {
  const isSamePlayer = samePlayer();
  const request = { mcqId: _id, questionCategory, level };
  const reply = await idempotentRequest('leaguePlay', _id, questionCategory).send((key) =>
    quizLeaguesService.createQuizLeaguesForCategory(request, key),
  );
  const play = reply.data?.dailySeriesMcq;
  if (!play) return reply;
  await wait(Math.max(0, Date.parse(play.startDate) - serverClock.now()) || 0);
  if (isSamePlayer()) {
    navigation.push(routes.prizedQuizParticipation, {
      openedBy: routes.leaguesCategorySelection,
      data: {
        mcqId: play.mcqId,
        dailySeriesMcqId: play._id,
        questionCategory,
        participationToken,
      },
    });
  }
  return undefined;
}
