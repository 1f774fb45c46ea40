import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { getSides } from './duelSides';

export type ShownResult = Omit<DuelResult, 'opponentNewVnr'> & {
  /** Only the news of the result brings it, not the duel's record. */
  opponentNewVnr?: number;
  opponentPhoto?: string;
};

/** The result from the duel's record; nothing until the service has settled it. */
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

type Ratings = Pick<
  ShownResult,
  'isUserWinner' | 'oldVnr' | 'newVnr' | 'opponentOldVnr' | 'opponentNewVnr'
>;

/** The service names no winner when nobody has scored: then both ratings stay as they were. */
export function getOutcome(result: Ratings): 'won' | 'lost' | 'undecided' {
  const { isUserWinner, oldVnr, newVnr, opponentOldVnr, opponentNewVnr = opponentOldVnr } = result;
  if (isUserWinner) return 'won';
  return newVnr === oldVnr && opponentNewVnr === opponentOldVnr ? 'undecided' : 'lost';
}
