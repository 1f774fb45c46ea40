import type { SnackbarMessage } from '@/core/services/snackbarRef';
import type { Clock } from './clock';
import type { pack } from './engine';
import type { Line } from './line';
import {
  createPackages,
  look,
  type CheckoutOutcome,
  type GoogleAccount,
  type Life,
} from './packages';
import type { Random } from './random';
import { createHooks } from './hooks';
import type { PlayedService } from './service';
import { createSocketClient } from './socketClient';
import type { Sockets } from './sockets';

export type App = typeof import('./app');

type Parts = {
  name: string;
  clock: Clock;
  random: Random;
  line: Line;
  sockets: Sockets;
  service: PlayedService;
  run: Awaited<ReturnType<typeof pack<App>>>;
  tell: (words: string) => void;
};

/** Between two times that the player puts it away, and how long it sleeps then. */
const AWAKE = 60_000;
const ASLEEP = 600_000;

/** Until the first screen stands. */
const START = 5_000;

export type Phone = ReturnType<typeof createPhone>;

/** A phone with the app on it. What the app has kept outlives it; all else ends when it is closed. */
export function createPhone(parts: Parts) {
  const { name, clock, random, line, sockets, service, run, tell } = parts;
  const kept = new Map<string, string>();
  let running: ReturnType<typeof run> | undefined;
  let connections: ReturnType<typeof createSocketClient> | undefined;
  const life: Life = { isActive: true, changes: new Set() };
  let checkout: CheckoutOutcome = 'pay';
  let ahead = 0;
  let hear = (_message: SnackbarMessage) => undefined as void;
  let lookAtCheckout = (_orderId: string) => undefined as void;
  let googleAccount: GoogleAccount = { email: `${name}@example.com`, name };
  const messages: string[] = [];
  const { react, look: lookAt } = createHooks();

  const getApp = (): App => {
    if (!running) throw new Error(`${name}: the app is closed.`);
    return running.exports;
  };

  let wakesAt = 0;
  const isAsleep = () => clock.now() < wakesAt;
  /** Nobody does anything with a phone that sleeps. */
  async function pass(ms: number) {
    await clock.pass(ms);
    while (isAsleep()) await clock.pass(wakesAt - clock.now());
  }

  function setClock(ms: number) {
    ahead = ms;
    tell(`its clock is ${ms / 60_000} minutes ahead`);
  }

  function sleep(ms: number) {
    tell(`is put away for ${Math.round(ms / 1000)} s`);
    look({ life, isActive: false });
    line.breakConnections();
    running?.sleep(ms);
    wakesAt = clock.now() + ms;
    const app = running;
    clock.after(ms, () => running === app && look({ life, isActive: true }));
  }

  /** Where phones are put away, somebody sets their clocks, too. */
  function liveOn() {
    clock.after(line.random() * AWAKE, () => {
      if (running && life.isActive && line.isPutAway()) {
        if (line.random() < 0.2) setClock((line.random() - 0.5) * 3_600_000);
        else sleep(1_000 + line.random() ** 3 * ASLEEP);
      }
      liveOn();
    });
  }
  liveOn();

  /** Opens the app, as far as its first screen. */
  async function open() {
    tell('opens the app');
    life.changes.clear();
    life.isActive = true;
    line.forgetListeners();
    connections = createSocketClient({
      ...{ clock, line, sockets },
      enter: (work) => app.enter(work)(),
    });
    const packages = createPackages({
      ...{ name, clock, line, service, life, kept, react },
      enter:
        (work) =>
        (...args) =>
          app.enter(work)(...args),
      connect: connections.io,
      checkout(orderId) {
        lookAtCheckout(orderId);
        return checkout;
      },
      googleAccount: () => googleAccount,
    });
    /** A closed app hears no answer. */
    const fetch = (...request: Parameters<typeof line.carry>) =>
      new Promise((resolve, reject) => {
        line.carry(...request).then(app.enter(resolve), app.enter(reject));
      });
    const app = run({ clock, random, load: packages, fetch, getAhead: () => ahead });
    running = app;
    const { start, followPlayer, snackbarMessage, logger, appState } = app.exports;
    snackbarMessage.subscribe(() => {
      const said = snackbarMessage.get();
      if (!said) return;
      messages.push(said.message);
      tell(`reads "${said.message}"`);
      hear(said);
    });
    logger.error = (...lines) => tell(`logs ${lines.map(String).join(' ')}`);
    start();
    const stop = appState.subscribe(() => {
      if (!appState.getUser()) return;
      stop();
      followPlayer();
    });
    await pass(START);
  }

  /** Lets time pass until the app has an end; nothing when it has none. */
  async function wait<Result>(work: Promise<Result>, most = 120_000): Promise<Result | undefined> {
    let end: { result: Result } | undefined;
    work.then(
      (result) => void (end = { result }),
      () => undefined,
    );
    for (let waited = 0; !end && waited < most; waited += 250) await pass(250);
    return end?.result;
  }

  return {
    name,
    line,
    kept,
    open,
    wait,
    /** Opens a screen. */
    look: lookAt,
    get app() {
      return getApp();
    },
    isOpen: () => running !== undefined,
    pass,
    /** Whether the player looks at the app, and not at a checkout. */
    isInFront: () => life.isActive,

    /** The system ends the app, on the spot. */
    close() {
      tell('closes the app');
      running?.stop();
      running = undefined;
      connections?.hangUp();
    },

    /** Whoever is signed in. */
    player() {
      const user = getApp().appState.getUser();
      if (!user) throw new Error(`${name}: nobody is signed in.`);
      return user;
    },

    /** What a screen shows, for a player who presses "Try again" until it does. */
    async read<Data>(load: () => Promise<{ data?: Data }>): Promise<Data> {
      for (let tries = 0; tries < 60; tries += 1) {
        const reply = await wait(load());
        if (reply?.data !== undefined) return reply.data;
        await pass(10_000);
      }
      throw new Error(`${name}: what it asks for never comes.`);
    },

    /** Whoever asks hears each short message that the player reads. */
    onMessage: (listener: (message: SnackbarMessage) => void) => void (hear = listener),

    /** Whoever asks hears of each checkout that opens. */
    onCheckout: (listener: (orderId: string) => void) => void (lookAtCheckout = listener),

    /** Its own clock goes so many milliseconds before the right time, or behind it. */
    setClock,

    /** How the next checkouts end. */
    willPay: (outcome: CheckoutOutcome) => void (checkout = outcome),
    /** With whom the next sign-in through Google is. */
    willChoose: (account: GoogleAccount) => void (googleAccount = account),

    /** All that the app has told the player in a word, the newest last. */
    messages,

    /** Whoever is in goes out first. The player presses until they are in. */
    async signIn(username: string, password = 'quiz1234') {
      const { appState, authManager, signIn, completeSignIn } = getApp();
      if (appState.getUser()) await wait(authManager.logout());
      while (!appState.getUser()) {
        const accepted = await wait(signIn.withPassword({ username, password }));
        if (accepted) await wait(completeSignIn(accepted));
        else await pass(10_000);
        tell(`is ${appState.getUser()?.name ?? 'nobody'}`);
      }
    },

    /** After a start the app signs its player in by itself, as soon as the line lets it. */
    async untilIn() {
      while (!getApp().appState.getUser()) await pass(1_000);
    },

    async signOut() {
      await wait(getApp().authManager.logout());
      tell('signs out');
    },
  };
}
