import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';

/** Every value of a message is text. */
export interface PushMessage {
  data?: Record<string, string>;
}

type Stop = () => void;

function toPushMessage({ data }: RemoteMessage): PushMessage {
  if (!data) return {};
  const texts = Object.entries(data).filter(([, value]) => typeof value === 'string');
  return { data: Object.fromEntries(texts) as Record<string, string> };
}

export const pushMessages = {
  getToken: (): Promise<string> => getToken(getMessaging()),

  onTokenRefresh: (listener: (token: string) => void): Stop =>
    onTokenRefresh(getMessaging(), listener),

  /** A message that comes while the app is open. */
  onMessage: (listener: (message: PushMessage) => void): Stop =>
    onMessage(getMessaging(), (message) => listener(toPushMessage(message))),

  /** A press on a notification that the system had drawn by itself. */
  onOpened: (listener: (message: PushMessage) => void): Stop =>
    onNotificationOpenedApp(getMessaging(), (message) => listener(toPushMessage(message))),

  /** The same for a press that started the app. */
  async getInitial(): Promise<PushMessage | null> {
    const message = await getInitialNotification(getMessaging());
    return message && toPushMessage(message);
  },

  /** Set it before the app is registered: a message may wake the process without any screen. */
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>): void =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toPushMessage(message))),
};
