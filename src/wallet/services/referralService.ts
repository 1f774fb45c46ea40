import { author, doGet, withData, withQuery } from '@/core/services/http';
import type { Person } from '@/core/services/records/common';
import { environment } from '@/platform/environment';

const url = `${environment.SOCIAL_URL}user/zelk/referral/earned/all/get`;

export const referralService = {
  /** Friends who have signed up with the player's code; `total` counts them all. */
  getReferralsList: async (page = 1, limit = 20) =>
    withData(
      await doGet<{ profileDetails: Person[] }>(
        withQuery(url, { uid: author().userId, page, limit }),
      ),
      ({ profileDetails }) => profileDetails,
    ),
};
