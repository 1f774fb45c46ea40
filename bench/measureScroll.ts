/*
 * Scrolls by DevTools gestures and finds missing frames from the gaps between the frame times that
 * the page recorded.
 */
import type { Browser } from '@playwright/test';
import { openSlowPhone } from './slowPhone';

const FRAME = 1000 / 60;
const WAY = 1500;

/** Scrolls down and up again, twice; the result is how many frames were left out. */
export async function measureScroll(browser: Browser, url: string): Promise<number> {
  const { page, devtools, close } = await openSlowPhone(browser, url);
  await page.goto('/', { waitUntil: 'networkidle' });
  await page.evaluate(() => window.watch.followFrames());
  for (const yDistance of [-WAY, WAY, -WAY, WAY]) {
    const middle = { x: 195, y: 420 };
    const gesture = { ...middle, yDistance, speed: 1500, gestureSourceType: 'mouse' } as const;
    await devtools.send('Input.synthesizeScrollGesture', gesture);
  }
  const frames = await page.evaluate(() => window.watch.frames);
  await close();
  const steps = frames.slice(1).map((time, at) => time - frames[at]);
  // A step of 50 ms spans three frames of 16.7 ms, so two were dropped. The `max` keeps a very
  // short step from counting as minus one.
  return steps.reduce((dropped, step) => dropped + Math.max(0, Math.round(step / FRAME) - 1), 0);
}
