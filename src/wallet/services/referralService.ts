import { statusString } from '@/core/config/statusString';
import {
  author,
  doGet,
  isUserLoggedIn,
  withData,
  withQuery,
  type ApiResponse,
} from '@/core/services/http';
import type { Person } from '@/core/services/records/common';
import { environment } from '@/platform/environment';

const url = `${environment.SOCIAL_URL}user/zelk/referral/earned/all/get`;

const nobody = { code: 200, status: statusString.success, data: [], total: 0 };

export const referralService = {
  /** Friends who have signed up with the player's code; `total` counts them all. A visitor has none. */
  async getReferralsList(page = 1, limit = 20): Promise<ApiResponse<readonly Person[]>> {
    if (!isUserLoggedIn()) return nobody;
    const query = { uid: author().userId, page, limit };
    const reply = await doGet<{ profileDetails?: Person[] }>(withQuery(url, query));
    return withData(reply, ({ profileDetails }) => profileDetails);
  },
};
