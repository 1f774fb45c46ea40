import type { Browser } from '@playwright/test';
import { openSlowPhone } from './slowPhone';

/** Opens the page and presses a control as soon as it can be seen. */
export async function measureStart(browser: Browser, url: string, control: string) {
  const { page, devtools, close } = await openSlowPhone(browser, url);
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
