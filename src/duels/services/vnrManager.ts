import { prizedQuizService } from '@/core/services/prizedQuizService';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { getBadgeForRating } from '../rules/vnrBadges';

export const vnrManager = {
  getBadgeForRating,

  /** Brings the player's rating up to date; null, and nothing changes, when it does not come. */
  async getVNRating(): Promise<number | null> {
    const { data } = await prizedQuizService.getVNR();
    if (typeof data?.vnr !== 'number') return null;
    generalSlice.updateVNRRating(data.vnr);
    void storageService.setDataInUserActionBasedInfo('lastSeenVNR', data.vnr);
    return data.vnr;
  },
};

/** The manager, and the rating as it is now: the caller is drawn again when it changes. */
export function useVNRManager() {
  const vnrRating = useSlice(generalSlice, (state) => state.vnrRating);
  return { ...vnrManager, vnrRating };
}
