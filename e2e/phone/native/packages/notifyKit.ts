import { emit } from '../callables';
import { isIOS, soon } from '../host';
import { keep } from '../keep';
import { constants, listeners, type PackageFake } from '../modules';
import { activity } from './reactNative/activity';
import { life } from './reactNative/life';

interface Notification {
  id?: string;
  title: string;
  data?: Record<string, string>;
}

const PRESS = 1;
const EVENT = 'app.notifee.notification-event';

const shown = keep('notifications', [] as Notification[]);

/** What opened the app, until the app asks. */
let opening: object | null = null;

function takeOpening() {
  const pressed = opening ?? activity.getIntent().notification ?? null;
  opening = null;
  return soon(pressed);
}

function tell(event: object) {
  if (life.isActive()) emit(EVENT, event);
  else if (isIOS) emit(`${EVENT}-background`, event);
  else life.runTask(EVENT, { ...event, headless: true });
}

/** The phone brings the app into sight right afterwards. */
export function pressNotification(title: string): void {
  const notification = shown.read().find((one) => one.title === title);
  opening = { notification, pressAction: { id: 'default' } };
  if (!isIOS) activity.open({ notification: opening });
  tell({ type: PRESS, detail: opening });
}

export const notifyKit: PackageFake = {
  modules: {
    NotifeeApiModule: {
      ...constants({ ANDROID_API_LEVEL: isIOS ? 0 : 36 }),
      ...listeners,
      createChannel: () => soon(undefined),
      displayNotification(notification: Notification) {
        shown.write([...shown.read(), notification]);
        return soon(undefined);
      },
      getInitialNotification: takeOpening,
      requestPermission: () => soon({ authorizationStatus: 1 }),
    },
  },
};
