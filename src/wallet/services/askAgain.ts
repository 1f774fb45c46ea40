import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';

/** How long a request that gets lost is sent again, before the player has to. */
export const PERSISTENCE = 3_000;

/** Asks for so many milliseconds, until the service has answered; at least once. */
export async function askAgain<Reply extends ApiResponse>(
  ask: () => Promise<Reply>,
  ms = PERSISTENCE,
): Promise<Reply> {
  const since = serverClock.elapsed();
  let reply = await ask();
  while (!hasAnswered(reply) && serverClock.elapsed() - since < ms) {
    await nextChance(1_000);
    reply = await ask();
  }
  return reply;
}
