import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import type { Duel } from '@/core/services/records/mcq';

/** Whom the player has asked on this phone, and for which categories they have looked for somebody. */
const wishes = () => playerShelf<string[]>('duelWishes');
const MOST = 20;

/** The duel that the player is in: the app may be closed before its end. There is never more than one. */
const begun = () => playerShelf<Id | null>('duelBegun');

/** Duels to which the player was led or called since the app was opened. */
const known = new Set<Id>();

const brings = ({ createdBy, opponentUser, questionCategory = '' }: Duel, wish: string) =>
  [createdBy?.userId, opponentUser?.userId, questionCategory].includes(wish);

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

  /** Whether there may be a duel that the player has to be called to. */
  async isOpen(): Promise<boolean> {
    const duelId = await begun().get();
    return (duelId !== null && !known.has(duelId)) || ((await wishes().get()) ?? []).length > 0;
  },

  /** For a search that was given up: what the player then plays on another phone stays there. */
  forget: (opponentOrCategory: Id | string) =>
    wishes().change((earlier) => (earlier ?? []).filter((one) => one !== opponentOrCategory)),

  /** Strikes off what the duel brings. Until it is over, this phone leads back to it. */
  async begin(duel: Duel): Promise<void> {
    known.add(duel._id);
    await begun().set(duel._id);
    await wishes().change((earlier) => (earlier ?? []).filter((one) => !brings(duel, one)));
  },

  /** The same for a duel that was asked for here, or begun. The result says whether the player learns of it now. */
  async fulfil(duel: Duel): Promise<boolean> {
    const isBegun = (await begun().get()) === duel._id;
    const isMet = isBegun || ((await wishes().get()) ?? []).some((one) => brings(duel, one));
    if (!isMet || known.has(duel._id)) return false;
    await duelWish.begin(duel);
    return true;
  },

  /** The one that an earlier run of the app has left is over. */
  clear: () => begun().change((duelId) => (duelId && known.has(duelId) ? duelId : null)),
};
