import { nextChance } from './nextChance';

const SHORTEST = 1_000;
/** While it is away for a minute or less. */
const USUAL = 5_000;
const LONGEST = 60_000;

/**
 * The pauses between tries, as long as there is no answer. A service that stays down is asked more and more rarely, but
 * nobody waits much longer than it was away. They begin anew when the player or the network is back.
 */
export function startPauses(longest = LONGEST, shortest = SHORTEST) {
  let waited = 0;
  return {
    /** Resolves when it is time for another try. */
    async next(): Promise<void> {
      const wanted = Math.max(shortest, Math.min(0.4 * waited, USUAL), 0.1 * waited);
      const pause = Math.min(wanted, longest);
      const isBack = await nextChance(pause);
      waited = isBack ? 0 : waited + pause;
    },
  };
}
