import { serverClock } from '@/core/kit/serverClock';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import type { Duel } from '@/core/services/records/mcq';
import { duelService } from './duelService';

/** The player's duel, if it begins after the given moment: the news of it may have got lost. */
export async function findNewDuel(
  since: number,
  isWanted = forAWhile(),
): Promise<Duel | undefined> {
  const reply = await askAgain(duelService.getUserAllChallenges, { isWanted });
  return reply?.data?.duels?.find(
    ({ startDate, endDate }) =>
      Date.parse(startDate) > since && Date.parse(endDate) > serverClock.now(),
  );
}
