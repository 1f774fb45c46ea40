import type { Page } from '@playwright/test';
import { lookAgain } from './hands';
import { goPastNews, remember } from './signIn';
import { expect } from './test';

export type Place = {
  /** How the player comes there: by a link, or from Home. */
  link?: string;
  /** What they press after that. */
  way?: readonly string[];
  /** What they do on screens above it; without it they only read something there. */
  above?: (page: Page) => Promise<unknown>;
  /** What others do while they are there: operators, friends, their own other phone. */
  meanwhile?: (page: Page) => unknown;
};

/** The screen that the player sees, without what lies over it. */
const screenOf = (page: Page) =>
  page.locator('[tabindex="-1"]:not([role], [aria-hidden="true"], [aria-hidden="true"] *)').first();

/** What is there to read and to press, in order, without countdowns. */
async function read(page: Page) {
  const shown = await screenOf(page).ariaSnapshot();
  return shown.replace(/\b\d+(:\d\d)+\b(?! [AP]M)/g, '0:00').split('\n');
}

/** Reads the place once all of it is there: nothing is under way, and nothing moves any more. */
function watch(page: Page) {
  const underWay = new Set<object>();
  page.on('request', (request) => {
    if (['script', 'fetch', 'xhr'].includes(request.resourceType())) underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  return async () => {
    let last: string[] = [];
    await expect(async () => {
      const before = last;
      last = await read(page);
      expect(underWay.size).toBe(0);
      // A screen that is about to be drawn is empty; the splash and others have a loader.
      expect(last.join('\n')).toMatch(/./);
      expect(last.join('\n')).not.toMatch(/- progressbar:?$/m);
      expect(last).toEqual(before);
    }).toPass({ intervals: [200] });
    return last;
  };
}

/** Leads the player to the place, and reads it. */
async function open(page: Page, { link = '/', way = [] }: Place) {
  const readWhole = watch(page);
  await goPastNews(page);
  // Whoever comes to the levels of a show for the first time is told what they are.
  await page.addLocatorHandler(page.getByTestId('show.banner.close'), (close) => close.click());
  await page.goto(link);
  // The parts of a detail come one after the other, and the way leads on from the last ones.
  if (link !== '/' && way.length > 0) await readWhole();
  for (const id of way) await page.getByTestId(id).click();
  return readWhole();
}

/** Another screen, of which the service knows nothing. */
async function lookElsewhere(page: Page) {
  await page.evaluate(() => {
    const detail = `${location.origin}/x?action=knockout_detail`;
    dispatchEvent(new CustomEvent('vornelle:link', { detail }));
  });
  await page.getByTestId('knockout').waitFor();
}

/** The place stays open, and the app goes out of sight. */
export const inAnotherApp = async () => undefined;

const mark = 'data-place';

/** Back from all screens above the place. */
async function goBackToPlace(page: Page) {
  const isThere = () => screenOf(page).evaluate((screen, name) => screen.hasAttribute(name), mark);
  while (!(await isThere())) {
    const above = await screenOf(page).elementHandle();
    await page.goBack();
    await above?.waitForElementState('hidden');
  }
}

/**
 * The player opens a place and goes on to other screens, things change, and the player comes back. Then the place
 * shows what a fresh start shows there, and that is not what it showed before.
 */
export async function expectAsRestart(page: Page, place: Place) {
  const { above = lookElsewhere, meanwhile } = place;
  await page.clock.install();
  await remember(page);
  const before = await open(page, place);
  await screenOf(page).evaluate((screen, name) => screen.setAttribute(name, ''), mark);
  await above(page);
  await meanwhile?.(page);
  // What has only just been read may still be taken for new.
  await page.clock.fastForward(3_000);
  if (above === inAnotherApp) await lookAgain(page);
  else await goBackToPlace(page);

  const restarted = await page.context().newPage();
  await open(restarted, place);
  await expect(async () => {
    const after = await read(restarted);
    expect(after, 'Nothing has changed at this place').not.toEqual(before);
    expect(await read(page)).toEqual(after);
  }).toPass({ timeout: 4_000 });
}
