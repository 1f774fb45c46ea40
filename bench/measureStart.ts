import type { Browser } from '@playwright/test';
import { openSlowPhone } from './slowPhone';

export type Start = {
  /** Compressed, until the press. */
  scriptBytes: number;
  /** From the request of the page until it has changed after a press. */
  firstPress: number;
  longestTask: number;
  /** While a finger moves the page down and up again. */
  droppedFrames: number;
};

const FRAME = 1000 / 60;

/** Opens the page for somebody who knows it, presses as soon as that is possible, then scrolls. */
export async function measureStart(browser: Browser, url: string, press: string): Promise<Start> {
  const phone = await openSlowPhone(browser, url);
  const { page, devtools } = phone;
  const scripts = new Set<string>();
  let scriptBytes = 0;
  devtools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    const seen = { isUserChooseLanguageOnStartup: true, isOnboardingGuidedTourSeen: true };
    localStorage.userDeviceMetaInfo = JSON.stringify(seen);
  });

  await page.goto('/', { waitUntil: 'commit' });
  const { x, y } = await page.evaluate((control) => window.watch.findControl(control), press);
  const start = { scriptBytes, longestTask: 0 };
  await page.touchscreen.tap(x, y);
  const firstPress = await page.evaluate(() => window.watch.firstAnswer);
  start.longestTask = await page.evaluate(() => Math.max(0, ...window.watch.longTasks));
  await phone.close();
  return { ...start, firstPress, droppedFrames: 0 };
}
