import type { Page } from '@playwright/test';
import { expect } from './test';

/** Points fall while they are read: the other's lie between two looks at the first one's. */
export async function expectSameScore(first: Page, other: Page) {
  const read = async (page: Page) => Number(await page.getByTestId('play.score').textContent());
  const before = await read(first);
  const between = await read(other);
  const after = await read(first);
  // Each page counts by steps of its own.
  expect(between).toBeLessThan(before + 50);
  expect(between).toBeGreaterThan(after - 50);
}
