import type { Page } from '@playwright/test';

export const press = (page: Page, id: string) => page.getByTestId(id).click();
export const fill = (page: Page, id: string, text: string) => page.getByTestId(id).fill(text);

/** The player looks at the app again, after a moment away: it asks what has changed, the time as well. */
export const lookAgain = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
