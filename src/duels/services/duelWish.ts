import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import type { Duel } from '@/core/services/records/mcq';

/** Whom the player has asked on this phone, and for which categories they have looked for somebody. */
const wishes = () => playerShelf<string[]>('duelWishes');
const MOST = 20;

/**
 * The news of a duel reaches all phones of a player; only the one on which they have asked for it leads
 * there. A request may be accepted after a long time, and the app may have been closed meanwhile.
 */
export const duelWish = {
  note: (opponentOrCategory: Id | string) =>
    wishes().change((earlier) =>
      [opponentOrCategory, ...(earlier ?? []).filter((one) => one !== opponentOrCategory)].slice(
        0,
        MOST,
      ),
    ),

  /** Whether a duel that was asked for here may still come. */
  isOpen: async () => ((await wishes().get()) ?? []).length > 0,

  /** For a search that was given up: what the player then plays on another phone stays there. */
  forget: (opponentOrCategory: Id | string) =>
    wishes().change((earlier) => (earlier ?? []).filter((one) => one !== opponentOrCategory)),

  /** Strikes off what the duel brings. The result says whether that was asked for here. */
  async fulfil({ createdBy, opponentUser, questionCategory = '' }: Duel): Promise<boolean> {
    const met = [createdBy?.userId, opponentUser?.userId, questionCategory];
    let isMet = false;
    await wishes().change((earlier) => {
      const left = (earlier ?? []).filter((one) => !met.includes(one));
      isMet = left.length < (earlier?.length ?? 0);
      return left;
    });
    return isMet;
  },
};
