import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { visit } from './visit';

/** What follows a sign-in may come late, and lie over what the journey presses. */
export async function goPastNews(page: Page): Promise<void> {
  // On a busy machine the player's first tier is announced only after the next start.
  await page.addLocatorHandler(page.getByTestId('tierChange.close'), (close) => close.click());
  // On a slow line the free week is offered only once Home is there.
  await page.addLocatorHandler(page.getByTestId('passTrial.explore'), (go) => go.click());
}

/** Opens the app for a player who has seen what greets newcomers; the result is the player's id. */
export async function signIn(
  page: Page,
  player = demoPlayers[0],
  language?: 'hi',
): Promise<string> {
  await visit(page, language);
  await page.goto('/');
  await page.getByTestId('home.login').click();
  await page.getByTestId('login.mobileNumber').fill(player.mobileNumber);
  await page.getByTestId('login.password').fill(player.password);
  await page.getByTestId('login.submit').click();
  await page.getByTestId('login').waitFor({ state: 'detached' });
  await goPastNews(page);
  const userId = await page.evaluate(() => JSON.parse(localStorage.vorNelle).userId);
  // Leads to Home from whatever was offered after the sign-in. The free week would be offered again.
  await page.evaluate((key) => localStorage.removeItem(key), `trialOffer.${userId}`);
  await page.reload();
  return userId;
}
