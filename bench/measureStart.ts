import type { Browser } from '@playwright/test';

export type Start = {
  scriptBytes: number;
  firstPaint: number;
  /** From the request of the page until the page has changed after a press on the control. */
  firstPress: number;
  longestTask: number;
};

const SLOWER = 4;

/** Opens the page on a slow phone with an empty cache and presses the first control. */
export async function measureStart(browser: Browser, url: string, control: string): Promise<Start> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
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
  await page.addInitScript(() => {
    const watched = window as unknown as { longestTask: number };
    watched.longestTask = 0;
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) {
        watched.longestTask = Math.max(watched.longestTask, duration);
      }
    }).observe({ type: 'longtask', buffered: true });
  });

  await page.goto(url, { waitUntil: 'commit' });
  const pressed = page.getByTestId(control);
  await pressed.waitFor();
  const answered = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const changes = { subtree: true, childList: true, characterData: true, attributes: true };
        addEventListener(
          'click',
          () => {
            new MutationObserver(() => resolve(performance.now())).observe(document.body, changes);
          },
          { capture: true },
        );
      }),
  );
  await pressed.click();
  const firstPress = await answered;
  const { firstPaint, longestTask } = await page.evaluate(() => ({
    firstPaint: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
    longestTask: (window as unknown as { longestTask: number }).longestTask,
  }));
  await context.close();
  return { scriptBytes, firstPaint, firstPress, longestTask };
}
