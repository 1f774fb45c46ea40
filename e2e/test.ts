import { test as base } from '@playwright/test';
import { startService } from '../service/startService';

type Service = Awaited<ReturnType<typeof startService>>;

/** Journeys play the exported page against a service of their own, one for each worker. */
export const test = base.extend<object, { service: Service }>({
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
  baseURL: async ({ service }, provide) => provide(service.url),
});

export { expect } from '@playwright/test';
