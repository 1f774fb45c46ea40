/*
 * Keeps a list of notifications for each player, counts the unseen ones and sends push messages.
 * `notify` stores the entry before it counts, so the number sent to the app includes the new one;
 * `pushTo` stores nothing.
 */
import type { World } from '../areas';
import { picture } from '../core/addresses';
import type { Moment } from '../core/area';
import type { PushMessage } from '../core/outside';
import type { Id } from '../core/records';
import { iso } from '../core/times';
import { serviceAccount } from '../accounts/players';
import type { Notification } from './state';

/**
 * With a full list, the next notification pushes out the oldest, seen or not.
 */
const kept = 300;

const fromService = {
  _id: serviceAccount.userId,
  profilePhoto: { imageId: 'vornelle', imageUrl: picture('vornelle/logo/vornelle.png') },
};

export const unseenCount = (world: World, userId: Id) =>
  (world.notifications.lists.get(userId) ?? []).filter(({ isSeen }) => !isSeen).length;

/** Puts a notification under the player's bell and tells the app the new count at once. */
export const notify = (
  moment: Moment,
  userId: Id,
  fact: Omit<Notification, 'updatedAt'> & Partial<Notification>,
) => {
  const { lists } = moment.world.notifications;
  // `fact` is spread last, so a caller's own `userInfo` or `updatedAt` wins over these defaults.
  const notification = { userInfo: fromService, updatedAt: iso(moment.now), ...fact };
  const earlier = lists.get(userId) ?? [];
  lists.set(userId, [{ notification, isSeen: false }, ...earlier].slice(0, kept));
  moment.outside.toUser(userId, 'new_notifications_count', {
    count: unseenCount(moment.world, userId),
  });
};

/** Sends a push message to every device of a player. */
export const pushTo = (moment: Moment, userId: Id, message: PushMessage) => {
  const player = moment.world.accounts.players.get(userId);
  // An unknown player or one without tokens gets nothing, and that is no error.
  for (const { token } of player?.pushTokens ?? []) moment.outside.push(token, message);
};

export const forgetNotifications = ({ world }: Moment, { userId }: { userId: Id }) => {
  world.notifications.lists.delete(userId);
};
