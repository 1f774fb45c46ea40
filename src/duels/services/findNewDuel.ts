import { serverClock } from '@/core/kit/serverClock';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import type { Duel } from '@/core/services/records/mcq';
import { getDuelPhase } from '../rules/duelCard';
import { duelService } from './duelService';

/** So long there is something left of a duel. */
export const DUEL = 2 * 60_000;

/** It begins in a few seconds: after so long a silence it is asked for once more. */
const PATIENCE = 2_000;

/** The player's duel, if it begins after the given moment: the news of it may have got lost. */
export async function findNewDuel(
  since: number,
  isWanted = forAWhile(),
): Promise<Duel | undefined> {
  const reply = await askAgain(duelService.getUserAllChallenges, { isWanted, patience: PATIENCE });
  return reply?.data?.duels?.find(
    (duel) =>
      Date.parse(duel.startDate) > since && getDuelPhase(duel, serverClock.now()) !== 'finished',
  );
}
