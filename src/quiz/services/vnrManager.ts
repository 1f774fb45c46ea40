import { newestOnly } from '@/core/kit/newestOnly';
import { askAgain } from '@/core/services/askAgain';
import { logger } from '@/core/services/logger';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { compareTiers, type TierChangeResult } from '../rules/tierChange';
import { getBadgeForRating } from '../rules/vnrBadges';
import { prizedQuizService } from './prizedQuizService';

const beginAsking = newestOnly();

let newest = 0;
let shown = 0;

/** Of two ratings that one is true which was asked for later, or told by the service meanwhile. */
function beginReading() {
  const own = (newest += 1);
  const isSamePlayer = samePlayer();
  const isWanted = () => isSamePlayer() && own > shown;
  return {
    isWanted,
    show(rating: number) {
      if (!isWanted()) return;
      shown = own;
      generalSlice.updateVNRRating(rating);
    },
  };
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

  /** The end of a duel brings a new one. */
  hearRating: (rating: number) => beginReading().show(rating),

  /** Brings the player's rating up to date, however long the service is silent. */
  async getVNRating(): Promise<void> {
    const isNewest = beginAsking();
    const { isWanted, show } = beginReading();
    const reply = await askAgain(prizedQuizService.getVNR, {
      isWanted: () => isNewest() && isWanted(),
    });
    const rating = reply?.data?.vnr;
    if (typeof rating === 'number') show(rating);
  },

  /**
   * The same, and tells once whether the rating has moved into another tier. No other call takes
   * a rating for seen: a change that a duel has made must still be announced.
   */
  async checkVNRating(): Promise<TierChangeResult | null> {
    const isSamePlayer = samePlayer();
    const lastSeenVNR = await storageService.getDataFromUserActionBasedInfo('lastSeenVNR', 0);
    const { show } = beginReading();
    const { data } = await prizedQuizService.getVNR();
    const rating = typeof data?.vnr === 'number' ? data.vnr : null;
    if (!isSamePlayer()) return null;
    if (rating) {
      show(rating);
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
