import { askServer } from '../askServer';
import { emit } from '../callables';
import { host, isIOS, nothing, soon } from '../host';
import { keep } from '../keep';
import { constants, listeners, unmade, type PackageFake } from '../modules';
import { life } from './reactNative/life';

// --- Events wait until somebody listens

const heard = new Set<string>();
let waiting: [string, object][] = [];

function tell(event: string, body: object) {
  if (heard.has(event)) emit(`rnfb_${event}`, body);
  else waiting.push([event, body]);
}

function hear(event: string) {
  heard.add(event);
  const events = waiting;
  waiting = [];
  events.forEach(([name, body]) => tell(name, body));
}

/** A message from the service, which the app gets whether it is in sight or not. */
export function receiveMessage(data: Record<string, string>): void {
  const message = { messageId: String(Date.now()), data };
  if (life.isActive()) tell('messaging_message_received', message);
  else if (isIOS) tell('messaging_message_received_background', message);
  else life.runTask('ReactNativeFirebaseMessagingHeadlessTask', message);
}

/** What opened the app, until the app asks. */
let opening: object | null = null;

/** The player presses a message that the phone has drawn by itself: the operators have written it in Firebase. */
export function pressDrawnMessage(data: Record<string, string>, isRunning: boolean): void {
  const message = { messageId: String(Date.now()), data };
  if (isRunning) tell('messaging_notification_opened', message);
  else opening = message;
}

function takeOpening() {
  const message = opening;
  opening = null;
  return soon(message);
}

// --- Remote configuration: values are fetched, then activated, and stay on the phone

type Values = Record<string, string>;
const config = keep('remoteConfig', {
  fetched: {} as Values,
  active: {} as Values,
  timeout: 60,
  language: 'en',
});

const answer = (result: unknown) => {
  const { active, timeout } = config.read();
  const values = Object.entries(active).map(([name, value]) => [name, { value, source: 'remote' }]);
  return {
    result,
    constants: {
      values: Object.fromEntries(values),
      lastFetchTime: Date.now(),
      lastFetchStatus: 'success',
      // An iPhone keeps these to itself.
      ...(!isIOS && { fetchTimeout: timeout, minimumFetchInterval: 0 }),
    },
  };
};

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

async function fetchValues() {
  if (!host.settings.isFirebaseReachable) {
    await soon(null, config.read().timeout * 1000);
    throw new Error('The server is unavailable.');
  }
  const answered = await askServer('/dev/remote-config', undefined, config.read().language);
  const values = Object.entries(answered as object);
  const fetched = Object.fromEntries(values.map(([name, value]) => [name, toText(value)]));
  config.change({ fetched });
}

async function activate() {
  const { fetched, active } = config.read();
  const isNew =
    Object.keys(fetched).length > 0 && JSON.stringify(fetched) !== JSON.stringify(active);
  if (isNew) config.change({ active: fetched });
  return soon(answer(isNew));
}

const fetchAndActivate = () => fetchValues().then(activate);

const remoteConfig = {
  activate,
  fetchAndActivate,
  setCustomSignals(_app: string, { language }: { language: string }) {
    config.change({ language });
    return soon(answer(undefined));
  },
  // Android fetches as well, and waits for it.
  ensureInitialized: async () => {
    if (!isIOS) await fetchAndActivate().catch(nothing);
    return soon(answer(undefined));
  },
  setConfigSettings(_app: string, { fetchTimeout }: { fetchTimeout: number }) {
    config.change({ timeout: fetchTimeout });
    return soon(answer(undefined));
  },
};

const app = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { apiKey: 'key', appId: '1:1:phone:1', projectId: 'vornelle', messagingSenderId: '1' },
};

export const firebase: PackageFake = {
  modules: {
    NativeRNFBTurboApp: {
      ...constants({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: '{}' }),
      ...listeners,
      eventsNotifyReady: nothing,
      eventsAddListener: hear,
      eventsRemoveListener: nothing,
    },
    NativeRNFBTurboMessaging: {
      ...constants({ isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true }),
      getToken: () => soon(`token of this ${host.os}`),
      signalBackgroundMessageHandlerSet: nothing,
      completeNotificationProcessing: nothing,
      getInitialNotification: takeOpening,
      ...unmade('Messaging', 'deleteToken', 'requestPermission'),
      ...unmade('Messaging', 'hasPermission', 'getIsHeadless', 'getAPNSToken', 'subscribeToTopic'),
    },
    NativeRNFBTurboConfig: {
      ...constants({}),
      ...remoteConfig,
      ...unmade('Config', 'fetch', 'reset', 'setDefaults', 'onConfigUpdated'),
    },
    NativeRNFBTurboCrashlytics: {
      ...constants({ isCrashlyticsCollectionEnabled: true }),
      log: nothing,
      recordError: nothing,
      ...unmade('Crashlytics', 'setUserId', 'setAttribute', 'setAttributes', 'crash'),
    },
  },
};
