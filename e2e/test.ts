import { test as base } from '@playwright/test';
import { startService } from '../service/startService';

type Service = Awaited<ReturnType<typeof startService>>;

/** `PAGE_SLOWED=6 npm test journeys` plays on a processor that is six times slower. */
const slowed = Number(process.env.PAGE_SLOWED ?? 1);

/** `TERSE=1 npm test journeys`: the service answers with no more than it has promised. */
const isTerse = process.env.TERSE === '1';

/** Journeys play the exported page against a service of their own, one for each worker. */
export const test = base.extend<{ terse: boolean }, { service: Service }>({
  /** One journey can choose for itself: `test.use({ terse: true })`. */
  terse: [isTerse, { option: true }],
  service: [
    async ({}, provide) => {
      const service = await startService({
        port: 0,
        world: 'everyday',
        file: null,
        controls: true,
        webRoot: process.env.WEB_ROOT ?? 'dist/web',
        // A journey that moves the page's clock must not look like a silent service.
        pingTimeout: 24 * 3_600_000,
      });
      await provide(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  page: async ({ page, service, terse }, provide) => {
    service.speakTersely(terse);
    if (slowed > 1) {
      const devtools = await page.context().newCDPSession(page);
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
    }
    await provide(page);
  },
  baseURL: async ({ service }, provide) => provide(service.url),
});

export { expect } from '@playwright/test';
