import { ear } from './ear';
import { engine, takeAway } from './engine';
import { getThief } from './finger';
import { eye, hand } from './hand';
import { createRegistry, type PackageFake } from './modules';
import { packages } from './packages';
import { createExpo } from './packages/expo/createExpo';
import { tellNetwork } from './packages/expo/network';
import { pressDrawnMessage, receiveMessage } from './packages/firebase';
import { pressNotification } from './packages/notifyKit';
import { life } from './packages/reactNative/life';
import { swipe } from './packages/screens';
import { drawing } from './painter';
import { viewFakes } from './views';

/** The entries of all packages together. */
const join = <Entry>(read: (fake: PackageFake) => Record<string, Entry> | undefined) =>
  Object.assign({}, ...packages.map(read)) as Record<string, Entry>;

const absent = packages.flatMap((fake) => fake.absent ?? []);
const registry = (kind: 'modules' | 'expoModules') =>
  createRegistry(
    join((it) => it[kind]),
    absent,
  );

takeAway();
Object.entries(join((fake) => fake.views)).forEach(([name, fake]) => viewFakes.set(name, fake));
Object.assign(globalThis, engine, drawing, {
  nativeModuleProxy: registry('modules'),
  expo: createExpo(registry('expoModules')),
});

/** What the phone and its player do with the running app. */
export const app = {
  ...ear,
  ...eye,
  ...hand,
  ...life,
  getThief,
  pressDrawnMessage,
  pressNotification,
  receiveMessage,
  swipe,
  tellNetwork,
};

export type App = typeof app;
