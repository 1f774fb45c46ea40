/*
 * Shows notifications through the library and reports what happens to them in the app's own terms.
 * Displaying one prepares its channel first; its data travels along and comes back with later
 * events, or with the press that started the app. Foreground and background events pass through
 * the same translation, so both kinds of listener see one shape.
 */
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';
import notifications, {
  AndroidImportance,
  AndroidStyle,
  AuthorizationStatus,
  EventType,
  type Event,
  type Notification,
} from 'react-native-notify-kit';

export interface LocalNotification {
  title: string;
  body: string;
  /** Comes back with a press. */
  data: Record<string, string>;
  channel: { id: string; name: string; importance: 'high' | 'default' };
  color: string;
  /** Addresses of pictures. */
  icon?: string;
  bigPicture?: string;
  bigText?: string;
}

export interface NotificationEvent {
  type: 'press' | 'other';
  /** The platform's own name of the event. */
  name: string;
  data?: Record<string, string>;
}

/**
 * The cast holds for what `display` sends, as LocalNotification allows only texts as values.
 */
const dataOf = (notification?: Notification) =>
  notification?.data as Record<string, string> | undefined;

/**
 * EventType is a numeric enum, so indexing it with a value gives the name: a press arrives as type
 * 'press' and name 'PRESS'.
 */
const toEvent = ({ type, detail }: Event): NotificationEvent => ({
  type: type === EventType.PRESS ? 'press' : 'other',
  name: EventType[type],
  data: dataOf(detail.notification),
});

/**
 * A notification has one style, so a picture wins over a long text when both are given; with
 * neither, Android draws its plain form.
 */
function styleOf({ bigPicture, bigText }: LocalNotification) {
  if (bigPicture) return { type: AndroidStyle.BIGPICTURE, picture: bigPicture } as const;
  if (bigText) return { type: AndroidStyle.BIGTEXT, text: bigText } as const;
  return undefined;
}

export const localNotifications = {
  async display(notification: LocalNotification): Promise<void> {
    const { title, body, data, channel, color, icon } = notification;
    const importance =
      channel.importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT;
    // Android 8 and later show nothing on a channel that does not exist, so this must come before
    // displaying. Creating it again does not undo the importance that the user has chosen.
    await notifications.createChannel({ ...channel, importance, vibration: true });
    await notifications.displayNotification({
      title,
      body,
      data,
      android: {
        channelId: channel.id,
        importance,
        smallIcon: 'ic_notification',
        color,
        pressAction: { id: 'default' },
        ...(icon ? { largeIcon: icon } : {}),
        style: styleOf(notification),
      },
    });
  },

  /** What happens to a notification while the app is open. */
  onEvent: (listener: (event: NotificationEvent) => void): (() => void) =>
    notifications.onForegroundEvent((event) => listener(toEvent(event))),

  /** Set it before the app is registered. */
  setBackgroundHandler: (handler: (event: NotificationEvent) => Promise<void>): void =>
    notifications.onBackgroundEvent((event) => handler(toEvent(event))),

  /** The data of the notification whose press started the app. */
  async getInitial(): Promise<Record<string, string> | null> {
    const initial = await notifications.getInitialNotification();
    return dataOf(initial?.notification) ?? null;
  },

  /** Asks the player only while the answer is open. `rationale` is shown by Android alone. */
  async requestPermission(rationale: Rationale): Promise<boolean> {
    // From Android 13, API level 33, notifications need a permission granted at run time. Older
    // versions and iOS go through the library instead.
    if (Platform.OS === 'android' && Platform.Version >= 33) {
      const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
      return (await PermissionsAndroid.request(permission, rationale)) === 'granted';
    }
    const settings = await notifications.requestPermission();
    // The comparison also takes statuses that rank above AUTHORIZED, such as provisional, as a
    // yes.
    return settings.authorizationStatus >= AuthorizationStatus.AUTHORIZED;
  },
};
