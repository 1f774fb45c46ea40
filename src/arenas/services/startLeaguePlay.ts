import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { until } from '@/core/kit/until';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { getServiceTime } from '@/core/services/getServiceTime';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { League } from '@/core/services/records/mcq';
import { leaguePlays } from '@/quiz/services/leaguePlays';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';

const LONGEST_WAIT = 10_000;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Opens a play in one category of a league from the screen with this key, on which the player waits, or goes on with
 * one that is left there. Resolves once it begins, or with the refusal.
 */
export async function startLeaguePlay(
  { _id, level, participationToken }: League,
  questionCategory: string,
  screenKey: string,
): Promise<ApiResponse | undefined> {
  const isOnTop = () => navigation.getCurrentRoute().key === screenKey;
  const hasLeft = () => !navigation.getRoutes().some(({ key }) => key === screenKey);
  const isInTime = forAWhile();
  const request = { mcqId: _id, questionCategory, level };
  const key = await leaguePlays.getKey(_id, questionCategory);
  const reply = await askAgain(
    () => quizLeaguesService.createQuizLeaguesForCategory(request, key),
    { isWanted: () => isInTime() && isOnTop() },
  );
  const play = reply?.data?.dailySeriesMcq;
  if (reply && !play && hasAnswered(reply)) await leaguePlays.settle(_id, questionCategory);
  if (!play) return hasLeft() ? undefined : reply;
  // It begins moments later. By a clock that is wrong it could be hours.
  const rest = Date.parse(play.startDate) - (await getServiceTime());
  await wait(Math.min(Math.max(0, rest || 0), LONGEST_WAIT));
  // A duel or a link may have led them elsewhere. The first question has its full time also later.
  await until(() => isOnTop() || hasLeft(), navigation);
  if (hasLeft()) return undefined;
  navigation.push(routes.prizedQuizParticipation, {
    data: {
      mcqId: play.mcqId,
      dailySeriesMcqId: play._id,
      questionCategory,
      participationToken,
    },
  });
  return undefined;
}
