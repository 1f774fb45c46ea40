import { nextChance } from './nextChance';

const SHORTEST = 1_000;
const LONGEST = 60_000;
/** Of all the pauses before it. */
const SHARE = 0.4;

/**
 * The pauses between tries, as long as there is no answer. The longer it takes, the longer they are: nobody waits for
 * much longer than the service was away, and one that stays down is asked more and more rarely. They begin anew when
 * the player or the network is back.
 */
export function startPauses(longest = LONGEST) {
  let waited = 0;
  return {
    /** Resolves when it is time for another try. */
    async next(): Promise<void> {
      const pause = Math.min(Math.max(SHORTEST, SHARE * waited), longest);
      const isBack = await nextChance(pause);
      waited = isBack ? 0 : waited + pause;
    },
  };
}
