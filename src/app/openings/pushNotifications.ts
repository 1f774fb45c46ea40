import { createSignal } from '@/core/kit/createSignal';
import { logger } from '@/core/services/logger';
import { defaultTheme } from '@/core/theme/defaultTheme';
import { localNotifications, type NotificationEvent } from '@/platform/localNotifications';
import { pushMessages } from '@/platform/pushMessages';
import {
  getNotificationChannel,
  isSupportedNotification,
  quizIsLive,
  type PushPayload,
} from './pushNotificationFlows';

/**
 * What the player pressed last, until somebody opens its screen: a press may come before there is
 * a screen to open it on.
 */
export const pressedNotification = createSignal<PushPayload | null>(null);

/**
 * Whether `challengeRequests` takes the messages that a quiz begins. While the app starts, and on a slow line
 * still signs the player in, nothing else would tell them.
 */
export const callsPlayer = createSignal(false);

/** Shows a message as a notification of the phone. */
export async function showNotification(payload?: PushPayload): Promise<void> {
  if (!payload) return;
  const { title, body = '', flow = '', postId = '', mcqId } = payload;
  const { channelId, channelName, priority } = getNotificationChannel(flow);
  if (priority === 'min' || !title || !isSupportedNotification(payload)) return;
  try {
    await localNotifications.display({
      title,
      body,
      data: { postId, flow, ...(mcqId ? { mcqId } : {}) },
      channel: { id: channelId, name: channelName, importance: priority },
      color: defaultTheme.systemColorAmberDark,
      icon: payload.notificationPreviewUrl,
      bigPicture: payload.bannerImageUrl,
      bigText: body,
    });
  } catch (error) {
    logger.logNotification('Error displaying notification:', error);
  }
}

function takeEvent({ type, name, data }: NotificationEvent) {
  logger.logNotification('Notification event:', name);
  if (type === 'press' && data) pressedNotification.set(data);
}

/** Called before the app is registered: a message may wake the process without any screen. */
export function installBackgroundNotificationHandler(): void {
  pushMessages.setBackgroundHandler(({ data }) => showNotification(data));
  localNotifications.setBackgroundHandler(async (event) => takeEvent(event));
}

/** Follows messages and presses for the life of the app. */
export function followNotifications(): void {
  pushMessages.onMessage(({ data }) => {
    if (data?.flow !== quizIsLive || !callsPlayer.get()) void showNotification(data);
  });
  pushMessages.onOpened(({ data }) => {
    if (!data) return;
    // The phone had drawn this one by itself; it stays among the notifications in our form.
    void showNotification(data);
    pressedNotification.set(data);
  });
  localNotifications.onEvent(takeEvent);
}
