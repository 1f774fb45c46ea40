import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';

/**
 * How much of the time of a test has gone, in seconds, by level. The clock stands while the player is away from
 * the test, and the service only hears of the time when something is answered.
 */
export function openExamTimes() {
  const shelf = playerShelf<Record<Id, number>>('examTimes');
  return {
    get: async (quizId: Id) => (await shelf.get())?.[quizId] ?? 0,
    note: (quizId: Id, seconds: number) =>
      shelf.change((known) => ({ ...known, [quizId]: seconds })),
    forget: (quizId: Id) => shelf.change((known) => ({ ...known, [quizId]: 0 })),
  };
}
