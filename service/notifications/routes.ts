/*
 * Gives the signed-in player the notifications, page by page, and the number of unseen ones. Both
 * calls read the same stored entries, so marking them in the first lowers the second.
 */
import { ok } from '../core/answers';
import { signedIn } from '../core/calls';
import { paged, paging } from '../core/paging';
import { flag } from '../core/readers';
import { titleIn } from '../core/titleIn';
import { unseenCount } from './notify';

const list = signedIn.get(
  'v1 user/notification/mcq/all/get',
  { hc: flag, ...paging },
  ({ world, user, query, language }) => {
    const held = world.notifications.lists.get(user._id) ?? [];
    // Marks the whole list as seen, not just the page asked for, by changing the stored entries
    // themselves.
    if (query.hc) for (const item of held) item.isSeen = true;
    return paged(
      held,
      query,
      ({ notification: { postTitle, ...fact } }) => ({
        ...fact,
        postTitle: postTitle && titleIn(postTitle, language),
      }),
      (notifications) => ({ notifications }),
    );
  },
);

const count = signedIn.get('v1 user/notification/mcq/unseen/count', {}, ({ world, user }) =>
  ok({ newNotificationsCount: unseenCount(world, user._id) }),
);

export const notificationCalls = [list, count];
