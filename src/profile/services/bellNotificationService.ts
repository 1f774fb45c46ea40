import { author, doGet, withData, withQuery } from '@/core/services/http';
import { environment } from '@/platform/environment';
import type { BellNotification } from '../rules/notifications';

type Sent = Omit<BellNotification, '_id' | 'action'> & Partial<BellNotification>;
export type NamedNotification = BellNotification & { _id: string };

/**
 * Each has a name of its own: what has arrived above pushes others onto the next page, and there they must be
 * known again.
 */
const complete = (sent: Sent): NamedNotification => ({
  _id: JSON.stringify(sent),
  action: '',
  ...sent,
});

export const bellNotificationService = {
  /** Reading the first page tells the service that the player has seen them. */
  async getAllNotifications(page: number, limit = 10) {
    const reply = await doGet<{ notifications?: Sent[] }>(
      withQuery(`${environment.SOCIAL_URL}user/notification/mcq/all/get`, {
        uid: author().userId,
        hc: page === 1,
        page,
        limit,
      }),
    );
    return withData(reply, ({ notifications }) => notifications?.map(complete));
  },
};
