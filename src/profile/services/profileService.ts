import type { HubReward } from '../rules/achievements';
import type { QuizStatistics } from '../rules/statistics';
import type { Photo } from '@/core/services/appState';
import { doGet, withQuery, yesWithData } from '@/core/services/http';
import { environment } from '@/platform/environment';

/** What a player has told of themselves. */
export type ProfileInfo = {
  name?: string;
  email?: string;
  gender?: 'male' | 'female';
  dob?: string;
  /** Tags, separated by commas. */
  interest?: string;
  profilePhoto?: Photo;
  profileThumbnailPhoto?: Photo;
};

/** Always resolves; the reply's status says what came of it. */
export const profileService = {
  getProfileDetail: (uid: string) =>
    doGet<ProfileInfo>(withQuery(`${environment.SVC_URL}parent`, { uid })).then(yesWithData),

  getAllZelksHubRewardsCollectedByUser: (aid: string) =>
    doGet<{ rewards?: HubReward[] }>(
      withQuery(`${environment.SOCIAL_URL}user/zelk/hub/rewards/achieved/get`, { aid }),
    ),

  getUserProfileAnalytics: () =>
    doGet<QuizStatistics>(`${environment.SOCIAL_URL_V2}user/mcq/analytics/get`),
};
