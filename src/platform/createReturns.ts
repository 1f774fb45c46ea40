import { startStopwatch } from './stopwatch';

/**
 * short: the player has looked away for a moment. long: the phone may have slept, or the network was gone.
 * What looks connected after that may be dead without a word.
 */
export type Absence = 'short' | 'long';

type Listener = (absence: Absence) => void;

/** Systems keep connections alive for so many milliseconds at least. */
const SHORT = 5_000;

type Watch = (tell: { isInFront: (isInFront: boolean) => void; networkIsBack: () => void }) => void;

/** Follows the player and the network from the first listener on. */
export function createReturns(watch: Watch) {
  const listeners = new Set<Listener>();
  let getAbsence: (() => number) | undefined;
  let getTimeBack: (() => number) | undefined;
  let isFollowing = false;

  function tell(absence: Absence) {
    if (absence === 'long') getTimeBack = startStopwatch();
    [...listeners].forEach((listener) => listener(absence));
  }

  function isInFront(isInFrontNow: boolean) {
    if (!isInFrontNow) {
      getAbsence ??= startStopwatch();
      return;
    }
    const absence = getAbsence?.() ?? 0;
    getAbsence = undefined;
    tell(absence > SHORT ? 'long' : 'short');
  }

  return {
    /** A good moment to try again what found no answer: the player or the network is back. */
    onReturn(listener: Listener): () => void {
      if (!isFollowing) watch({ isInFront, networkIsBack: () => tell('long') });
      isFollowing = true;
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Whether a long absence has ended less than so many milliseconds ago. */
    isJustBack: (ms: number): boolean => (getTimeBack?.() ?? Infinity) < ms,
  };
}
