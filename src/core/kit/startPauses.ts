import { nextChance } from './nextChance';

/** Of all the pauses before it. */
const SHARE = 0.4;

/** The longest pause, while somebody waits for the answer. */
const AWAITED = 5_000;
/** The longest pause for what the app does by itself, and nobody looks at. */
export const UNSEEN = 60_000;

/**
 * The pauses between tries, as long as there is no answer. The longer it takes, the longer they are: one that stays
 * down is asked more and more rarely. They begin anew when the player or the network is back.
 */
export function startPauses(longest = AWAITED, shortest = 1_000) {
  let waited = 0;
  return {
    /** Resolves when it is time for another try. */
    async next(): Promise<void> {
      const pause = Math.min(Math.max(shortest, SHARE * waited), longest);
      const isBack = await nextChance(pause);
      waited = isBack ? 0 : waited + pause;
    },
  };
}
