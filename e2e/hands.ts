import type { Page } from '@playwright/test';

export const press = (page: Page, id: string) => page.getByTestId(id).click();
export const fill = (page: Page, id: string, text: string) => page.getByTestId(id).fill(text);

/** On the login page. */
export async function logIn(page: Page, player: { mobileNumber: string; password: string }) {
  await fill(page, 'login.mobileNumber', player.mobileNumber);
  await fill(page, 'login.password', player.password);
  await press(page, 'login.submit');
}

/** The player looks at the app again, after a moment away: it asks what has changed, the time as well. */
export const lookAgain = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** The answer that the page gets to a call. Now and then the first one says only that the service has failed. */
export const answerTo = (page: Page, path: RegExp) =>
  page.waitForResponse((response) => response.ok() && path.test(response.url()));
