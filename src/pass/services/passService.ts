import { environment } from '@/core/config/environment';
import { doGet, isUserLoggedIn } from '@/core/services/http';
import type { Pass } from '@/core/services/records/pass';

/** The app uses the first pass. */
export type ActivePasses = { passes: Pass[]; hasUserPurchasedPass?: boolean };

/** Always resolves; the reply's status says what came of it. */
export const passService = {
  getAllActivePasses: () =>
    doGet<ActivePasses>(
      `${environment.SOCIAL_URL}${isUserLoggedIn() ? 'user' : 'pl'}/pass/active/all/get`,
    ),
};

export const usePassService = () => passService;
