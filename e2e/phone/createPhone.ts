import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { createNetwork } from './createNetwork';
import type { Yoga } from 'yoga-layout/load';
import type { OS, Settings } from './host';
import { runApp } from './runApp';

/** A busy machine is slow, not wrong: only what never comes has failed. */
const PATIENCE = 15_000;
const LOOK_EVERY = 20;
/** Until the player has taken the phone out. */
const NOTICE = 1000;

const { expo } = JSON.parse(readFileSync('app.json', 'utf8'));
const build = {
  schemes: String(expo.ios.infoPlist.LSApplicationQueriesSchemes),
  takesEachIntentOnce: expo.plugins.includes('./scripts/withEachIntentOnce'),
};

/** A small one and a usual one, in points. */
const screens = {
  android: { width: 360, height: 640, scale: 2 },
  ios: { width: 390, height: 844, scale: 3 },
};

export type Phone = ReturnType<typeof createPhone>;

/** A phone with the app on it, in the hand of a player. */
export function createPhone(os: OS, service: { port: number }, yoga: Yoga) {
  const settings: Settings = {
    isOnline: true,
    isFirebaseReachable: true,
    isLocked: false,
    checkout: 'pay',
  };
  const kept = new Map<string, string>();
  const faults = new Set<string>();
  const { drop, ...network } = createNetwork(service, settings);
  let running: ReturnType<typeof runApp> | undefined;

  const complain = (fault: string) => void faults.add(fault);
  const run = (opening: { isOpened: boolean; link?: string } = { isOpened: false }) =>
    (running ??= runApp({
      os,
      yoga,
      ...screens[os],
      settings,
      kept,
      complain,
      ...build,
      ...opening,
      ...network,
    })).app;

  /** Ends the app. The phone keeps what it has to. */
  function close() {
    running?.stop();
    running = undefined;
    drop();
  }

  async function until(what: string, isSo: () => unknown) {
    const end = Date.now() + PATIENCE;
    while (!isSo()) {
      if (Date.now() > end) {
        const { survey, tellAll, getThief } = run();
        const finger = getThief() && `The finger got ${getThief()}.`;
        throw new Error(
          `${what}: never. ${finger} On the screen: ${survey()}\nTo hear: ${tellAll()}`,
        );
      }
      await sleep(LOOK_EVERY);
    }
  }

  return {
    os,
    settings,
    /** What must not happen on a phone, and did. */
    faults,
    /** What a fake keeps, by the name that it has given. */
    keeps: (name: string) => JSON.parse(kept.get(name) ?? '{}'),

    /** Opens the app, or comes back to it, by its icon or by a link. */
    open(link?: string) {
      settings.isLocked = false;
      if (running) running.app.comeIntoSight(link);
      else run({ isOpened: true, link });
    },
    leave: () => run().leaveSight(),
    lock() {
      settings.isLocked = true;
      running?.app.leaveSight();
    },
    close,
    /** The player ends the app: the system forgets its window. */
    removeFromRecent() {
      close();
      kept.delete('task');
    },
    /** A message of the service comes in, whether the app runs or not. */
    receive: (data: Record<string, string>) => run().receiveMessage(data),
    async pressNotification(title: string) {
      await until(`notification "${title}"`, () => kept.get('notifications')?.includes(title));
      await sleep(NOTICE);
      settings.isLocked = false;
      run().pressNotification(title);
      run().comeIntoSight();
    },
    /** The same for a message that the phone has drawn by itself. */
    pressDrawnMessage(data: Record<string, string>) {
      const isRunning = running !== undefined;
      run().pressDrawnMessage(data, isRunning);
      run().comeIntoSight();
    },
    setOnline(isOnline: boolean) {
      settings.isOnline = isOnline;
      if (!isOnline) drop();
      running?.app.tellNetwork();
    },

    until,
    see: (id: string, text?: string) => until(`${id} ${text ?? ''}`, () => run().sees(id, text)),
    topOf: (id: string) => run().topOf(id),
    /** A tap, or a finger that lies there for so many milliseconds. */
    async press(id: string, text?: string, time?: number) {
      run().judge();
      await until(`${id} ${text ?? ''} to press`, () => run().press(id, text, time));
      await until('the finger to leave', () => run().hasLeft());
    },
    /** A finger takes it along to the foot of the screen, if it can be moved. */
    pullDown: (id: string) => until(`${id} to pull down`, () => run().pullDown(id)),
    type: (id: string, text: string) => until(`${id} to fill`, () => run().type(id, text)),
    /** Goes on where the keyboard is. */
    write: (text: string) => until('a field to write in', () => run().write(text)),

    // --- By ear: what a screen reader makes of the same screen

    /** What is there to be heard, by role and name. */
    hear: (role: string, name: string) =>
      until(`${role} "${name}" to hear`, () => run().hears(role, name)),
    valueOf: (role: string, name: string) => run().valueOf(role, name),
    /** What the app says by itself. */
    hasSaid: (text: string) => run().hasSaid(text),
    hearSaid: (text: string) => until(`"${text}" to be said`, () => run().hasSaid(text)),
    /** `after` is what the player hears before they go on to it. */
    async choose(role: string, name: string, after?: string) {
      run().judge();
      await until(`${role} "${name}" to choose`, () => run().choose(role, name, after));
      await until('the finger to leave', () => run().hasLeft());
    },
    /** One of the further things that a screen reader offers for it. */
    act: (role: string, name: string, action: string) =>
      until(`${action} of ${role} "${name}"`, () => run().act(role, name, action)),

    /** Out of what has opened over the screen, without a choice. */
    escape: () => (os === 'ios' ? run().escape() : run().pressBack()),

    /** A finger goes over the middle of the screen, to the right. */
    swipe: () => run().swipe('middle'),
    /** As players of that system do. */
    goBack: () => (os === 'ios' ? run().swipe('edge') : run().pressBack()),
  };
}
