/*
 * Loads the player's notifications page by page, groups them into recent and older ones and hands
 * the rows to `BellNotificationUI`. `load` fetches a page and resets the notification count,
 * `usePages` holds what has been loaded, and `toRows` groups all of it again when the items
 * change. A press opens the screen that the notification leads to, if it has one, and is then
 * tracked.
 */
import { useMemo } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { serverClock } from '@/core/kit/serverClock';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { listIn } from '@/core/services/listIn';
import { openScreen } from '@/core/services/openScreen';
import { generalSlice } from '@/core/store/general';
import { isRecent, type BellNotification } from '../../rules/notifications';
import { getNotificationTarget } from '../../rules/notificationTarget';
import {
  bellNotificationService,
  type NamedNotification,
} from '../../services/bellNotificationService';
import { BellNotificationUI, type BellRow } from './BellNotificationUI';

async function load(page: number) {
  const reply = await bellNotificationService.getAllNotifications(page);
  // The service counts them as seen once the first page has been read.
  if (listIn(reply)) generalSlice.updateBellNotificationCount(0);
  // The reply goes back as it came, even without a list; in that case the count has been left
  // alone.
  return reply;
}

/** Today's notifications, then the older ones. */
function toRows(notifications: readonly NamedNotification[]): BellRow[] {
  // The clock is read once, so that all rows are judged against the same moment.
  const now = serverClock.now();
  const rows = notifications.map((notification) => ({
    _id: notification._id,
    notification,
    isRecent: isRecent(notification, now),
  }));
  // `filter` keeps the incoming order within both groups, so nothing is sorted here.
  const recent = rows.filter((row) => row.isRecent);
  const older = rows.filter((row) => !row.isRecent);
  // A group without rows gets no heading, so no notifications at all give an empty list and not
  // two lonely headings.
  return [
    ...(recent.length > 0 ? [{ _id: 'recent', heading: 'recent' } as const, ...recent] : []),
    ...(older.length > 0 ? [{ _id: 'older', heading: 'older' } as const, ...older] : []),
  ];
}

/** What has happened to the player while they were away. */
export function BellNotificationsController() {
  const route = useRoute();
  const pages = usePages({ key: 'bell', load });
  // The grouping covers all loaded items together, not page by page, so each heading appears at
  // most once.
  const rows = useMemo(() => toRows(pages.items), [pages.items]);

  function open(notification: BellNotification) {
    const { flowType, action } = notification;
    const target = getNotificationTarget(notification);
    // A notification may lead nowhere; the press is tracked all the same.
    if (target) openScreen(target);
    analytics.trackEvent(mixpanelEvents.bellNotifications.BELL_NOTIFICATIONS_NAVIGATE_TO_DETAILS, {
      flow: route.name,
      flowType,
      action,
    });
  }

  return (
    <BellNotificationUI
      pages={{ ...pages, items: rows }}
      onNotificationPress={open}
      onBackPress={() => navigation.pop()}
    />
  );
}
