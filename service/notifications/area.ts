/*
 * Joins the notifications' state, calls and clean-up into one area; a deleted account takes its
 * list along.
 */
import type { AreaWith } from '../core/area';
import { forgetNotifications } from './notify';
import { notificationCalls } from './routes';
import { emptyNotifications } from './state';

export const notificationArea: AreaWith<typeof emptyNotifications> = {
  state: emptyNotifications,
  calls: notificationCalls,
  hears: { accountDeleted: forgetNotifications },
};
