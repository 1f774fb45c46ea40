import type { Id } from '@/core/services/records/common';
import { playerShelf } from '@/core/services/playerShelf';
import type { Lifeline } from '../rules/letterBoard';

export const nameHelp = (questionId: Id, lifeline: Lifeline) => `${questionId} ${lifeline}`;

/** What the player is paying or has paid for, also in a quiz that was closed since. An answer ends it. */
export function openPaidHelp() {
  const shelf = playerShelf<string[]>('paidHelp');
  return {
    get: async () => (await shelf.get()) ?? [],
    add: (questionId: Id, lifeline: Lifeline) =>
      shelf.change((known) => [...new Set([...(known ?? []), nameHelp(questionId, lifeline)])]),
    /** Some help, or all on a question. */
    drop: (...starts: string[]) =>
      shelf.change((known) =>
        (known ?? []).filter((name) => !starts.some((start) => name.startsWith(start))),
      ),
  };
}
