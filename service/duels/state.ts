import type { Id } from '../core/records';
import type { Category } from '../questions/bank';

/** An open invitation to a duel. */
export type DuelRequest = {
  _id: Id;
  from: Id;
  /** Whoever accepts first plays. */
  to: Id[];
  category: Category;
  endsAt: number;
  /** Its sender waits for anybody, and is matched with the next who looks for this category. */
  isSearch: boolean;
};

export const emptyDuels = () => ({
  requests: new Map<Id, DuelRequest>(),
  /** Players who want to be asked. */
  online: new Map<Id, true>(),
  /** The names of the characters that players have chosen. */
  characters: new Map<Id, string>(),
});
