import { logger } from '@/core/services/logger';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { compareTiers, type TierChangeResult } from '../rules/tierChange';
import { getBadgeForRating } from '../rules/vnrBadges';
import { prizedQuizService } from './prizedQuizService';

/** Null when the service does not answer, or another player has signed in meanwhile. */
async function fetchRating(): Promise<number | null> {
  const isWanted = samePlayer();
  const { data } = await prizedQuizService.getVNR();
  return typeof data?.vnr === 'number' && isWanted() ? data.vnr : null;
}

export const vnrManager = {
  getBadgeForRating,

  /**
   * Whether the rating that the player has now lies between both, the ends included. Nobody knows a visitor's,
   * and a player's may not have come: then the service decides whom to let in.
   */
  isVnrInRange(minimum: number, maximum: number): boolean {
    const { vnrRating, isVnrRatingKnown } = generalSlice.get();
    return !isVnrRatingKnown || (vnrRating >= minimum && vnrRating <= maximum);
  },

  /** Brings the player's rating up to date; null, and nothing changes, when it does not come. */
  async getVNRating(): Promise<number | null> {
    const rating = await fetchRating();
    if (rating !== null) generalSlice.updateVNRRating(rating);
    return rating;
  },

  /**
   * The same, and tells once whether the rating has moved into another tier. No other call takes
   * a rating for seen: a change that a duel has made must still be announced.
   */
  async checkVNRating(): Promise<TierChangeResult | null> {
    const isWanted = samePlayer();
    const lastSeenVNR = await storageService.getDataFromUserActionBasedInfo('lastSeenVNR', 0);
    const rating = await fetchRating();
    if (!isWanted()) return null;
    if (rating) {
      generalSlice.updateVNRRating(rating);
      void storageService.setDataInUserActionBasedInfo('lastSeenVNR', rating);
    } else if (!generalSlice.get().vnrRating && (rating === 0 || lastSeenVNR)) {
      // Without an answer the rating of last time is better than none.
      generalSlice.updateVNRRating(lastSeenVNR);
    }
    const result = compareTiers(lastSeenVNR, rating || lastSeenVNR);
    if (!result) logger.logAPI('ERROR ::: found in useVNRManager in method checkVNRating');
    return result;
  },
};

/** The manager, and the rating as it is now: the caller is drawn again when it changes. */
export function useVNRManager() {
  const { vnrRating } = useSlice(generalSlice, (state) => ({
    vnrRating: state.vnrRating,
    isVnrRatingKnown: state.isVnrRatingKnown,
  }));
  return { ...vnrManager, vnrRating };
}
