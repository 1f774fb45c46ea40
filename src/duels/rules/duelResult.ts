import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { getSides } from './duelSides';

export type ShownResult = Omit<DuelResult, 'opponentNewVnr'> & {
  /** Known only from the service's own word. */
  opponentNewVnr?: number;
  opponentPhoto?: string;
};

/** The result as the duel's record tells it, once it does. */
export function readResult(duel: Duel, userId: string): ShownResult | undefined {
  const { vnr, newVnr, position } = duel.userMcqResponse ?? {};
  if (newVnr === undefined) return undefined;
  const { own, other } = getSides(duel, userId);
  return {
    isUserWinner: position?.split('_')[0] === '1',
    oldVnr: vnr ?? own.rating,
    newVnr,
    opponentOldVnr: other.rating,
    opponentUserName: other.name,
    questionCategory: duel.questionCategory ?? '',
    backgroundUrl: duel.backgroundUrl,
  };
}
