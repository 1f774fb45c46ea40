import { startStopwatch } from '@/platform/stopwatch';
import { getAsker } from './asker';
import { countWrites } from './http';

let registrations = 0;

/** The player has got or lost a place in a quiz: what was asked for before says otherwise. */
export const noteRegistration = () => void (registrations += 1);

const getSituation = () => `${getAsker()} ${registrations}`;

/**
 * An answer may be older than what has happened since it was asked for: with another player, another language
 * or a new registration the same is asked for once more, as long as somebody wants it.
 */
export async function upToDate<Reply>(
  ask: () => Promise<Reply>,
  isWanted = () => true,
): Promise<Reply> {
  const situation = getSituation();
  const reply = await ask();
  return situation === getSituation() || !isWanted() ? reply : upToDate(ask, isWanted);
}

/** For so many milliseconds nobody else is likely to have changed something. */
const MOMENT = 2_000;

/** What changes over days is as good as new for so long, as long as the player does nothing. */
export const WHILE = 2 * 60_000;

/** Started with a request, it tells whether its answer is as new as that to another one would be. */
export function startFreshness(lasts = MOMENT): () => boolean {
  const getAge = startStopwatch();
  const getChanges = () => `${getSituation()} ${countWrites()}`;
  const changes = getChanges();
  return () => getAge() < lasts && changes === getChanges();
}
