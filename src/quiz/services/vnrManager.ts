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

const ask = newestOnly();
const hear = newestOnly();
let isLatestNews = hear();

/** For an answer: whether it is still the same player's, and no news of the rating has come since. */
function stillCounts() {
  const isSamePlayer = samePlayer();
  const isLatest = isLatestNews;
  return () => isSamePlayer() && isLatest();
}

/** Null when the service does not answer, or when the answer counts no longer. */
async function fetchRating(): Promise<number | null> {
  const isWanted = stillCounts();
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

  /** The end of a duel brings a new one. */
  hearRating(rating: number): void {
    isLatestNews = hear();
    generalSlice.updateVNRRating(rating);
  },

  /** Brings the player's rating up to date, however long the service is silent. */
  async getVNRating(): Promise<void> {
    const isNewest = ask();
    const counts = stillCounts();
    const isWanted = () => isNewest() && counts();
    const reply = await askAgain(prizedQuizService.getVNR, {
      isWanted,
      pause: 2_000,
      longestPause: 60_000,
    });
    const rating = reply?.data?.vnr;
    if (typeof rating === 'number' && isWanted()) generalSlice.updateVNRRating(rating);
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
