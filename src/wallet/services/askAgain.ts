import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';

/** How long a request that gets lost is sent again, before the player has to. */
export const PERSISTENCE = 3_000;

/**
 * Asks for so many milliseconds, until the service has answered; at least once. Whoever signs in meanwhile
 * has not asked for it.
 */
export async function askAgain<Reply extends ApiResponse>(
  ask: () => Promise<Reply>,
  ms = PERSISTENCE,
): Promise<Reply> {
  const isSamePlayer = samePlayer();
  const since = serverClock.elapsed();
  let reply = await ask();
  while (!hasAnswered(reply) && serverClock.elapsed() - since < ms) {
    await nextChance(1_000);
    if (!isSamePlayer()) break;
    reply = await ask();
  }
  return reply;
}
