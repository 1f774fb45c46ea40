import type { Browser, Page } from '@playwright/test';
import { openSlowPhone } from './slowPhone';

type Visitor = {
  url: string;
  /** What is pressed. */
  control: string;
  /** What they did the last time that they were here. */
  lastTime?: (page: Page) => Promise<unknown>;
};

/** Opens the page and presses a control as soon as it can be seen. */
export async function measureStart(browser: Browser, { url, control, lastTime }: Visitor) {
  const { page, devtools, close } = await openSlowPhone(browser, url, lastTime);
  await devtools.send('Network.enable');
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
  const scripts = new Set<string>();
  let scriptBytes = 0;
  devtools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength;
  });

  await page.goto('/', { waitUntil: 'commit' });
  const { x, y } = await page.evaluate((id) => window.watch.findControl(id), control);
  const scriptBytesUntilPress = scriptBytes;
  await page.touchscreen.tap(x, y);
  const firstPress = await page.evaluate(() => window.watch.firstAnswer);
  const longestTask = await page.evaluate(() => Math.max(0, ...window.watch.longTasks));
  await close();
  return {
    /** As it was sent, compressed. */
    scriptBytes: scriptBytesUntilPress,
    /** From the request of the page until it has changed after the press. */
    firstPress,
    longestTask,
  };
}

export type Start = Awaited<ReturnType<typeof measureStart>>;
