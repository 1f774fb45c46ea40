import type { Rationale } from 'react-native';

import type { LocalNotification, NotificationEvent } from './localNotifications';

const listeners = new Set<(event: NotificationEvent) => void>();

export const localNotifications = {
  /** A banner at the top of the page, as soon as somebody looks at it. */
  async display({ title, body, data, icon, bigPicture }: LocalNotification): Promise<void> {
    const { showBanner } = await import('./browserDialog');
    if (document.hidden) {
      await new Promise((resolve) =>
        document.addEventListener('visibilitychange', resolve, { once: true }),
      );
    }
    const tell = (event: NotificationEvent) => listeners.forEach((listener) => listener(event));
    showBanner({
      testID: 'notification',
      title,
      text: body,
      picture: bigPicture ?? icon,
      onPress: () => tell({ type: 'press', name: 'PRESS', data }),
    });
    tell({ type: 'other', name: 'DELIVERED', data });
  },

  onEvent(listener: (event: NotificationEvent) => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  // A page that is not open cannot receive a press.
  setBackgroundHandler(_handler: (event: NotificationEvent) => Promise<void>): void {},
  getInitial: async (): Promise<Record<string, string> | null> => null,

  // The banner is a part of the page, so nobody needs to allow it.
  requestPermission: async (_rationale: Rationale): Promise<boolean> => true,
};
