/*
 * Hands the app its packages by name: fakes that act on the play's own clock, network line,
 * service and storage, a few real modules, and for the rest an object that accepts whatever is
 * done to it. Calls that stand for native work go through `soon`, which answers one tick of the
 * play's clock later, and through `enter`, which brings the answer back into the app. Stored
 * values live in the phone's `kept` map, while listeners for the app's state live in `life`, where
 * `look` tells them of changes. A checkout ties these together: it sends the app to the
 * background, settles the order with the service and then brings the app back.
 */
import type { Clock } from './clock';
import { requireReal } from './engine';
import type { Line } from './line';
import type { PlayedService } from './service';

/** How the player ends a payment checkout. closed: the system takes it away, and nobody hears anything. */
export type CheckoutOutcome = 'pay' | 'fail' | 'cancel' | 'payUnheard' | 'closed';

export type GoogleAccount = { email: string; name: string };

export type Life = {
  /** Whether somebody looks at the app. */
  isActive: boolean;
  changes: Set<(state: 'active' | 'background') => void>;
};

/** The player looks at the app, or at something else. */
export function look({ life, isActive }: { life: Life; isActive: boolean }) {
  life.isActive = isActive;
  // Goes over a copy, so a listener may add or remove listeners while it is being told.
  [...life.changes].forEach((hear) => hear(isActive ? 'active' : 'background'));
}

type Phone = {
  name: string;
  clock: Clock;
  line: Line;
  service: Pick<PlayedService, 'lever'>;
  life: Life;
  /** What outlives the app. */
  kept: Map<string, string>;
  enter: <Args extends unknown[]>(work: (...args: Args) => void) => (...args: Args) => void;
  connect: unknown;
  /** Draws nothing, and knows hooks: see `createHooks`. */
  react: object;
  checkout: (orderId: string) => CheckoutOutcome;
  /** The one of their Google accounts that the player chooses. */
  googleAccount: () => GoogleAccount;
};

/** Whatever is asked of it, it does nothing: for packages on which no play depends. */
const quiet: object = new Proxy(() => undefined, {
  // Without a `then` it does not pass for a promise; otherwise an `await` on it would wait for a
  // callback that never comes.
  get: (_, name) => (name === 'then' || typeof name === 'symbol' ? undefined : quiet),
  getPrototypeOf: () => quiet,
  apply: () => quiet,
  // `new` must yield an object, and a plain one is enough.
  construct: () => ({}),
});
/**
 * A member that is null or undefined falls through to `quiet`, but false, 0 and an empty string
 * stand as they are.
 */
const withQuiet = (members: object): object =>
  new Proxy(members, { get: (own, name) => Reflect.get(own, name) ?? Reflect.get(quiet, name) });

const noStop = { remove: () => undefined };
const nobodyCalls = () => () => undefined;

/**
 * `react` itself is not among them, since the phone brings its own; only its JSX runtime is real.
 */
const realOnes = /^(react\/jsx-runtime|node-forge.*)$/;

/** What the phone's own packages do for the app. */
export function createPackages(phone: Phone): (name: string) => unknown {
  const { clock, line, service, life, kept, enter, connect, react, checkout, googleAccount } =
    phone;
  /** Native work takes a moment; an app that is closed does not hear of its end. */
  const soon = <Value>(read: () => Value | Promise<Value>) =>
    new Promise<Value>((resolve, reject) => {
      // `read` runs when the time has come, not at the call, so a write lands a millisecond later.
      // Starting it inside `then` turns whatever it throws into a rejection.
      clock.after(1, () => Promise.resolve().then(read).then(enter(resolve), enter(reject)));
    });
  // Both stores share the one map and differ by prefix alone: the key `token` is kept as `token`
  // in the storage and as `secret token` among the secrets.
  const keeper = (prefix: string) => ({
    read: (key: string) => soon(() => kept.get(prefix + key) ?? null),
    write: (key: string, value: string) => soon(() => void kept.set(prefix + key, value)),
    remove: (key: string) => soon(() => void kept.delete(prefix + key)),
  });
  const storage = keeper('');
  const secrets = keeper('secret ');

  /** The gateway's checkout is a screen of its own, before the app. */
  const pay = ({ order_id: orderId }: { order_id: string }) =>
    new Promise((resolve, reject) => {
      // The player's choice is made as the checkout opens, and carried out three seconds later.
      const outcome = checkout(orderId);
      look({ life, isActive: false });
      clock.after(3_000, async () => {
        // Asked only now, because the order may have been paid while this checkout was open.
        const { state } = await service.lever<{ state: string }>(
          `/dev/gateway/order?orderId=${orderId}`,
        );
        // It takes the money once, and says so.
        if (state === 'paid' || state === 'delivered' || state === 'returned') {
          const error = { description: 'The payment for this order has already been done' };
          return enter(() => {
            look({ life, isActive: true });
            reject({ error });
          })();
        }
        // `payUnheard` takes the money like `pay`, but below neither resolves nor rejects.
        // `closed` is settled with the service as a cancel, and leaves the promise open too.
        const isPaid = outcome === 'pay' || outcome === 'payUnheard';
        const answer = await service.lever('/dev/gateway/pay', {
          orderId,
          outcome: isPaid ? 'pay' : outcome === 'fail' ? 'fail' : 'cancel',
        });
        // The app is active again before it hears the outcome, and its listeners are told first.
        enter(() => {
          look({ life, isActive: true });
          if (outcome === 'pay') resolve(answer);
          else if (outcome === 'fail' || outcome === 'cancel') reject(answer);
        })();
      });
    });

  // Stays empty until `fetchAndActivate` has run, and is then replaced as a whole.
  let configuration: Record<string, unknown> = {};
  const fakes: Record<string, object> = {
    react,
    'react-native': withQuiet({
      Platform: {
        OS: 'android',
        Version: 36,
        // Takes the first branch that is neither null nor undefined, from the most specific to the
        // least: `{ native: 1, default: 2 }` gives 1.
        select: ({ android, native, default: other }: Record<string, unknown>) =>
          android ?? native ?? other,
      },
      AppState: {
        get currentState() {
          return life.isActive ? 'active' : 'background';
        },
        addEventListener(_event: string, listener: (state: string) => void) {
          life.changes.add(listener);
          return { remove: () => void life.changes.delete(listener) };
        },
      },
      Appearance: { getColorScheme: () => 'light', addChangeListener: () => noStop },
      Linking: { getInitialURL: () => soon(() => null), addEventListener: () => noStop },
      Image: withQuiet({ prefetch: () => soon(() => true) }),
    }),
    '@react-native-async-storage/async-storage': {
      __esModule: true,
      default: { getItem: storage.read, setItem: storage.write, removeItem: storage.remove },
    },
    'expo-secure-store': {
      getItemAsync: secrets.read,
      setItemAsync: secrets.write,
      deleteItemAsync: secrets.remove,
    },
    'expo-network': {
      addNetworkStateListener(listener: (state: { isInternetReachable: boolean }) => void) {
        // The returned `remove` does nothing: the listener stays with the line until
        // `forgetListeners` clears them all.
        line.onNetwork(enter((isInternetReachable) => listener({ isInternetReachable })));
        return noStop;
      },
      getNetworkStateAsync: () => soon(() => ({ isInternetReachable: true })),
    },
    'expo-application': { getAndroidId: () => phone.name, nativeApplicationVersion: '1.0.0' },
    'expo-device': { modelId: null, designName: phone.name },
    'expo-constants': {
      __esModule: true,
      default: { getWebViewUserAgentAsync: () => soon(() => 'a phone') },
    },
    'expo-tracking-transparency': {
      requestTrackingPermissionsAsync: () => soon(() => ({ granted: true })),
    },
    'react-native-razorpay': { __esModule: true, default: { open: pay } },
    'socket.io-client': { io: connect },
    '@react-native-firebase/remote-config': {
      getRemoteConfig: () => ({ settings: {} }),
      activate: () => soon(() => false),
      setCustomSignals: () => soon(() => undefined),
      fetchAndActivate: () =>
        soon(async () => {
          configuration = await service.lever('/dev/remote-config');
          return true;
        }),
      getString: (_: unknown, name: string) => {
        // An unknown name reads as an empty string, and what is not a string comes as JSON: `{ a:
        // 1 }` reads as `{"a":1}`.
        const value = configuration[name] ?? '';
        return typeof value === 'string' ? value : JSON.stringify(value);
      },
    },
    '@react-native-firebase/messaging': {
      getMessaging: () => ({}),
      getToken: () => soon(() => `token of ${phone.name}`),
      getInitialNotification: () => soon(() => null),
      onTokenRefresh: nobodyCalls,
      onMessage: nobodyCalls,
      onNotificationOpenedApp: nobodyCalls,
      setBackgroundMessageHandler: nobodyCalls,
    },
    'react-native-notify-kit': withQuiet({
      __esModule: true,
      default: withQuiet({ getInitialNotification: () => soon(() => null) }),
    }),
    '@react-native-google-signin/google-signin': {
      GoogleSignin: withQuiet({
        hasPlayServices: () => soon(() => true),
        signIn: () =>
          soon(() => {
            // Has the three parts of a JSON Web Token, divided by dots, but only the middle one,
            // with the account's email and name, is filled.
            const speaksOf = Buffer.from(JSON.stringify(googleAccount())).toString('base64url');
            return { type: 'success', data: { idToken: `.${speaksOf}.` } };
          }),
      }),
    },
  };
  // The fakes come first, so a name found there never reaches the real module. A package that
  // nobody listed still loads, as `quiet`.
  return (name) => fakes[name] ?? (realOnes.test(name) ? requireReal(name) : quiet);
}
