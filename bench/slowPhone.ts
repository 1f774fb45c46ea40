import type { Browser } from '@playwright/test';
import { watchPage } from './watchPage';

const SLOWER = 4;

/** A page on a phone with a slow processor and an empty cache, of somebody who knows the app. */
export async function openSlowPhone(browser: Browser, baseURL: string) {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await devtools.send('Network.enable');
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
  // tsx marks functions with a helper of its own, which the page does not have.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(watchPage);
  await page.addInitScript(() => {
    const seen = { isUserChooseLanguageOnStartup: true, isOnboardingGuidedTourSeen: true };
    localStorage.userDeviceMetaInfo ??= JSON.stringify(seen);
  });
  return { page, devtools, close: () => context.close() };
}

export type SlowPhone = Awaited<ReturnType<typeof openSlowPhone>>;
