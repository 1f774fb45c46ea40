import { author, doGet, withQuery } from '@/core/services/http';
import { environment } from '@/platform/environment';
import type { BellNotification } from '../rules/notifications';

export const bellNotificationService = {
  /** Reading the first page tells the service that the player has seen them. */
  getAllNotifications: (page: number, limit = 10) =>
    doGet<{ notifications: BellNotification[] }>(
      withQuery(`${environment.SOCIAL_URL}user/notification/mcq/all/get`, {
        uid: author().userId,
        hc: page === 1,
        page,
        limit,
      }),
    ),
};
