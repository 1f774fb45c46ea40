import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import type { PlayRoom } from './playRoom';

/** Between two readings of the quiz. */
const READ_AGAIN = 5000;
/** How long the end of a play waits for one. */
const PATIENCE = 8000;
/** So shortly before the start the player waits in the play. */
const AHEAD = 5000;

/** Finds out why there is no question: operators may have moved the quiz, or called it off. */
export function watchSchedule({ get, latest, quiz, source }: PlayRoom) {
  /** A duel and a play of a league are nobody's but their players'. */
  const isFixed = source.isOwnPace || quiz.mcqType === 'duel';
  let reading: Promise<unknown> | undefined;
  let readAt = 0;

  return {
    /** The play can go on while it is read. */
    read(): Promise<unknown> {
      const now = serverClock.elapsed();
      if (!isFixed && (!reading || now - readAt > READ_AGAIN)) {
        reading = latest.refresh();
        readAt = now;
      }
      return reading ? within(PATIENCE, reading) : Promise.resolve();
    },

    isCalledOff(): boolean {
      const { status, startDate } = latest.get();
      const isLater = Date.parse(startDate) - AHEAD > serverClock.now();
      return !isFixed && (status === 'cancelled' || (isLater && !get().question));
    },
  };
}
