import { expect, test as base, type Page } from '@playwright/test';
import { startService } from '../service/startService';
import { takePhone, type Phone } from './takePhone';

type Service = Awaited<ReturnType<typeof startService>>;

/** `PAGE_SLOWED=6 npm test journeys` plays on a processor that is six times slower. */
const slowed = Number(process.env.PAGE_SLOWED ?? 1);
/** `LINE_SLOWED=3500 npm test journeys` plays on a line that brings each answer 3.5 s later. */
const lineSlowed = Number(process.env.LINE_SLOWED ?? 0);

const NAMELESS = 'A dialog without a name: ';
/** Until what comes late stands in it. */
const SOON = 300;

/** A screen reader says the name of the dialog that the keyboard comes to. The result are those without one. */
async function listenToDialogs(page: Page) {
  const faults = new Set<string>();
  page.on('console', (message) => {
    if (message.text().startsWith(NAMELESS)) faults.add(message.text());
  });
  const watch = ([complaint, soon]: [string, number]) =>
    addEventListener('focusin', ({ target }) => {
      if (!(target instanceof HTMLElement) || target.role !== 'dialog') return;
      setTimeout(() => {
        if (target.isConnected && !target.ariaLabel)
          console.error(complaint, target.dataset.testid);
      }, soon);
    });
  await page.addInitScript(watch, [NAMELESS, SOON] as [string, number]);
  return faults;
}

/** Journeys play the exported page against a service of their own, one for each worker. */
export const test = base.extend<{ phone: Phone; line: void }, { service: Service }>({
  service: [
    async ({}, provide) => {
      const service = await startService({
        port: 0,
        world: 'everyday',
        file: null,
        controls: true,
        // What works only with friendly answers is a fault of the app. `npm start` and phones hear them.
        terse: true,
        webRoot: process.env.WEB_ROOT ?? 'dist/web',
        // A journey that moves the page's clock must not look like a silent service.
        pingTimeout: 24 * 3_600_000,
      });
      await provide(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  line: [
    async ({ service }, provide) => {
      service.slowDown(lineSlowed);
      await provide();
    },
    { auto: true },
  ],
  page: async ({ page }, provide) => {
    if (slowed > 1) {
      const devtools = await page.context().newCDPSession(page);
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
    }
    const faults = await listenToDialogs(page);
    await provide(page);
    expect([...faults]).toEqual([]);
  },
  phone: async ({ browser, service }, provide) => {
    const phone = await takePhone(browser, service);
    await provide(phone);
    await phone.close();
  },
  baseURL: ({ service }, provide) => provide(service.url),
});

export { expect } from '@playwright/test';
