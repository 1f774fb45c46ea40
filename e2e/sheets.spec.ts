/*
 * Tests how bottom sheets react to the mouse: when a pull closes them, and where presses land
 * while they are closing. The gestures use raw screen coordinates, because a press through a
 * locator would wait or scroll and so hide the timing that is tested.
 */
import type { Page } from '@playwright/test';
import { press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());

/** Pulls by so many points downwards, from wherever the mouse is. */
async function pull(page: Page, x: number, y: number, down: number) {
  // The distance counts from the starting point: a pull of 240 from 150 ends at 390, just inside
  // the 400 points of height set below.
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + 10);
  await page.mouse.move(x, y + down, { steps: 5 });
  await page.mouse.up();
}

/**
 * The position is read once and does not follow an element that moves afterwards.
 */
async function middleOf(page: Page, id: string) {
  const box = await page.getByTestId(id).boundingBox();
  if (!box) throw new Error(`${id} is on the screen.`);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
}

test('a sheet is pulled down by its content, unless that has been scrolled', async ({ page }) => {
  await signIn(page);
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.edit');
  await page.setViewportSize({ width: 360, height: 400 });
  const sheet = page.getByTestId('bottomSheet');
  const title = sheet.getByRole('heading');
  await page.getByTestId('settings.editSheet.interests').scrollIntoViewIfNeeded();
  await expect(title).not.toBeInViewport();
  // The content is scrolled away from its top, so the same pull that closes the sheet later must
  // leave it open here.
  await pull(page, 180, 150, 240);
  await expect(sheet).toBeVisible();

  await title.scrollIntoViewIfNeeded();
  await pull(page, 180, 150, 240);
  await expect(sheet).toHaveCount(0);
});

test('what is pressed while a sheet leaves has been pressed', async ({ page }) => {
  await signIn(page);
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.theme');
  await expect(page.getByTestId('settings.choice.dark')).toBeVisible();
  const next = await middleOf(page, 'settings.language');
  // While the clock stands, the sheet is on its way.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  // The first click lands above the sheet and closes it; the second hits the row behind it before
  // the sheet has gone.
  await page.mouse.click(180, 20);
  await page.mouse.click(...next);
  await page.clock.resume();
  await expect(page.getByTestId('settings.choice.hi')).toBeVisible();
});

test('a double press that closes a sheet presses nothing below it', async ({ page }) => {
  await signIn(page);
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await expect(page.getByTestId('settings.edit')).toBeInViewport({ ratio: 1 });
  const [x, y] = await middleOf(page, 'settings.edit');
  const sheet = page.getByTestId('bottomSheet');
  // The screen still slides in: `click` would scroll it.
  await page.mouse.click(...(await middleOf(page, 'settings.theme')));
  await expect(page.getByTestId('settings.choice.dark')).toBeVisible();
  // The first press closes the sheet. The second falls on the edit row, which must not open.
  await page.mouse.dblclick(x, y);
  await expect(sheet).toHaveCount(0);
  // A third press is one of its own only a moment later.
  await expect(async () => {
    // Repeated until the sheet opens, since a press that comes too early may still be ignored.
    await page.mouse.click(x, y);
    await expect(sheet).toBeVisible({ timeout: 1000 });
  }).toPass();
});
