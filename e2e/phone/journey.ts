/*
 * Journeys on phones. The app's bundles for Android and iOS run as they are, against the local quiz
 * service; only what a phone brings along is played, by `native/`.
 *
 * What is true here, by the rules of React Native's and the phones' own code:
 * - where each view stands, in two sizes of phone, with the app's fonts (`layout.ts`, `texts.ts`)
 * - what lies on what (`stacking.ts`), and so who gets a finger; who takes it away. It trembles, and waits
 *   until nothing moves (`finger.ts`)
 * - the keyboard: what it covers, and what is told of it when (`keyboard.ts`)
 * - how lists slide, and what they hold on to when something above grows (`scrolling.ts`)
 * - what a screen reader reaches and says (`ear.ts`), links, pushes, the back key, and how the app is left
 *
 * What is not: looks and colours, the phone's own fonts, what turns or grows, speed. Only lists slide:
 * whatever else the app moves gets there in one step.
 *
 * React draws with `painter.ts`, `screen.ts` puts that onto the screen, and `views.ts` knows what is there. The
 * journey reaches it through `hand.ts` and `ear.ts`.
 *
 * Before each press the whole screen is judged: what a finger or a screen reader does not reach, or has
 * no name for, fails the journey. So does a list that moves by itself. `byEar.journey.ts` is played with
 * the screen reader alone.
 *
 * A new journey is one more `….journey.ts` beside this file. The browser's journeys are in `e2e/`: write
 * one here for what phones do differently.
 *
 * A new package with native code: a journey that comes across it fails and names what the app asked for
 * in vain. The fake is a file of its own in `native/packages/`, listed in `native/packages.ts`. It takes
 * what the package's own native code takes, and answers as that does. Most views need none.
 *
 * `npm test` makes the bundles first. Then this runs a single journey:
 * node --import tsx --test e2e/phone/firstStart.journey.ts
 */
import { describe, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { loadYoga } from 'yoga-layout/load';
import { startService, type Service } from '../../service/startService';
import { createPhone, type Phone } from './createPhone';
import type { OS } from './host';

const systems: OS[] = ['android', 'ios'];

/** What has come onto the screen last may still fail. */
const LAST_MOMENT = 300;

type Play = (phone: Phone, service: Service) => Promise<void>;

const phones: Phone[] = [];
// The test runner ends a journey at once when the app loses an error. This names what led to it.
process.on('unhandledRejection', () => phones.forEach(({ faults }) => console.error(...faults)));

async function playOn(os: OS, play: Play) {
  const service = await startService({ controls: true, log: () => undefined });
  const phone = createPhone(os, service, await loadYoga());
  phones.push(phone);
  const trouble = await play(phone, service).then(
    () => [],
    (error: Error) => [error.message],
  );
  await sleep(LAST_MOMENT);
  phone.close();
  await service.stop();
  const faults = [...trouble, ...phone.faults];
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

/** Plays on both systems at once, each with a service of its own. */
export function journey(name: string, play: Play): void {
  describe(name, { concurrency: true }, () =>
    systems.forEach((os) => test(os, () => playOn(os, play))),
  );
}
