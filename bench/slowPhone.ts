import type { Browser, Locator, Page } from '@playwright/test';
import { visit } from '../e2e/visit';
import { watchPage } from './watchPage';

const SLOWER = 4;
/** How long a finger rests on the glass when it taps, in milliseconds. */
const TAP = 80;

/**
 * A page on a phone with a slow processor, of somebody who knows the app. What they did the last time is
 * done at full speed, in a page that is closed again.
 */
export async function openSlowPhone(
  browser: Browser,
  baseURL: string,
  lastTime?: (page: Page) => Promise<unknown>,
) {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  if (lastTime) {
    const page = await context.newPage();
    await lastTime(page);
    await page.close();
  }
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  // tsx marks functions with a helper of its own, which the page does not have.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(watchPage);
  await visit(page);

  /**
   * Taps like a person. `locator.tap()` lifts the finger in the instant in which it comes down, and looks
   * at the page in between: both would count as time that the page takes to answer.
   */
  async function tap(control: Locator) {
    const box = await control.boundingBox();
    if (!box) throw new Error('There is nothing to tap.');
    const finger = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
    await page.waitForTimeout(TAP);
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }
  return { page, devtools, tap, close: () => context.close() };
}

export type SlowPhone = Awaited<ReturnType<typeof openSlowPhone>>;
