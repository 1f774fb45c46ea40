import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { ModuleKind, ScriptTarget, transpile } from 'typescript';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { logIn, press } from './hands';
import { visit } from './visit';

/** What follows a sign-in may come late, and lie over what the journey presses. */
export async function goPastNews(page: Page): Promise<void> {
  // On a busy machine the player's first tier is announced only after the next start.
  await page.addLocatorHandler(page.getByTestId('tierChange.close'), (close) => close.click());
  // On a slow line the free week is offered only once Home is there.
  await page.addLocatorHandler(page.getByTestId('passTrial.explore'), (go) => go.click());
}

/** The app's own code, so that it can read what is written here. */
const store = transpile(readFileSync('src/platform/credentialStore.web.ts', 'utf8'), {
  module: ModuleKind.ESNext,
  target: ScriptTarget.ES2022,
});
const STORE_URL = `data:text/javascript,${encodeURIComponent(store)}`;

/** At the app's address, but not the app. */
const PICTURE = '/media/vornelle/avatars/vn_male_avatar_1.png';

/**
 * The browser remembers a player who has signed in earlier, and seen what greets newcomers: the app opens with them
 * in. The result is the player's id.
 */
export async function remember(
  page: Page,
  player = demoPlayers[0],
  language?: 'hi',
): Promise<string> {
  const credential = { username: player.mobileNumber, password: player.password };
  const answer = await page.request.post('/v1/api/parent/in', { data: credential });
  const { userId } = (await answer.json()).data;
  await visit(page, language);
  await page.goto(PICTURE);
  await page.evaluate(
    async ([storeUrl, id, secret]) => {
      const { credentialStore } = await import(storeUrl);
      await credentialStore.write(`credential.${id}`, secret);
      const device = { ...JSON.parse(localStorage.userDeviceMetaInfo), userId: id };
      localStorage.userDeviceMetaInfo = JSON.stringify(device);
    },
    [STORE_URL, userId, JSON.stringify(credential)],
  );
  await goPastNews(page);
  return userId;
}

/** Opens the app with a player signed in. */
export async function signIn(...who: Parameters<typeof remember>): Promise<string> {
  const userId = await remember(...who);
  const [page] = who;
  await page.goto('/');
  await page.getByTestId('home.wallet').waitFor();
  return userId;
}

/** For journeys in which it counts what the app does at a sign-in, and what it then keeps. */
export async function signInByHand(page: Page, player = demoPlayers[0]): Promise<void> {
  await visit(page);
  await page.goto('/');
  await press(page, 'home.login');
  await logIn(page, player);
  await page.getByTestId('login').waitFor({ state: 'detached' });
  await goPastNews(page);
  // Leads to Home from whatever was offered after the sign-in.
  await page.goto('/');
}
