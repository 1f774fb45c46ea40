import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { getSides } from './duelSides';

export type ShownResult = Omit<DuelResult, 'oldVnr' | 'opponentOldVnr' | 'opponentNewVnr'> & {
  oldVnr: number;
  opponentOldVnr: number;
  /** Only the news of the result brings it, not the duel's record. */
  opponentNewVnr?: number;
  opponentPhoto?: string;
  /** Whether either player has points, as far as the phone has seen. */
  hasScores?: boolean;
};

/** The result from the news of it, which may leave out what the duel tells. */
export function readNews(news: DuelResult, duel: Duel, userId: string): ShownResult {
  const { own, other } = getSides(duel, userId);
  return {
    oldVnr: own.rating,
    opponentOldVnr: other.rating,
    ...news,
    opponentPhoto: other.photo,
  };
}

/** The result from the duel's record; nothing until the service has settled it. */
export function readResult(duel: Duel, userId: string): ShownResult | undefined {
  const { vnr, newVnr, position } = duel.userMcqResponse ?? {};
  if (newVnr === undefined) return undefined;
  const { own, other } = getSides(duel, userId);
  const oldVnr = vnr ?? own.rating;
  return {
    isUserWinner: position ? position.split('_')[0] === '1' : newVnr > oldVnr,
    oldVnr,
    newVnr,
    opponentOldVnr: other.rating,
    opponentUserName: other.name,
    questionCategory: duel.questionCategory ?? '',
    backgroundUrl: duel.backgroundUrl,
    opponentPhoto: other.photo,
  };
}

type Ratings = Pick<
  ShownResult,
  'isUserWinner' | 'oldVnr' | 'newVnr' | 'opponentOldVnr' | 'opponentNewVnr' | 'hasScores'
>;

/**
 * The service names no winner when nobody has scored: then both ratings stay as they were. So they do when
 * somebody loses to a much better player.
 */
export function getOutcome(result: Ratings): 'won' | 'lost' | 'undecided' {
  const { isUserWinner, oldVnr, newVnr, opponentOldVnr, opponentNewVnr = opponentOldVnr } = result;
  if (isUserWinner) return 'won';
  if (result.hasScores) return 'lost';
  return newVnr === oldVnr && opponentNewVnr === opponentOldVnr ? 'undecided' : 'lost';
}
