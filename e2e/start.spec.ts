/*
 * Checks how the app starts for a newcomer, with a service that stays silent, and with storage
 * filled by an earlier version, and then what a sign-in leaves in the browser. Each test gets a
 * page with empty storage, so whatever a start should find has to be put there first. The tests
 * look at the screen and at `localStorage` alike, because a player must be remembered there
 * without their secrets.
 */
import { demoPlayers } from '../service/accounts/demoPlayers';
import { signInByHand } from './signIn';
import { expect, test } from './test';

const hindi = 'chooseLanguage.hi';
const proceed = 'chooseLanguage.continue';

test.beforeEach(({ service }) => service.reset());

test('a newcomer chooses Hindi once, and the app remembers it', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId(hindi).click();
  await page.getByTestId(proceed).click();
  // The reload must not overtake the choice, so the dialog has to be gone first.
  await expect(page.getByTestId(proceed)).toBeHidden();
  await page.reload();
  await expect(page.getByTestId(hindi)).toBeHidden();
});

test('a service that never answers does not keep the app from starting', async ({ page }) => {
  // The handler neither continues nor aborts, so requests hang without failing. The app gets no
  // error that could help it on.
  await page.route('**/v*/api/**', () => {});
  await page.goto('/');
  await expect(page.getByTestId(hindi)).toBeVisible();
});

test('after an update from an earlier version the player is in, as they had left it, and is asked nothing', async ({
  page,
}) => {
  const { mobileNumber: username, password } = demoPlayers[0];
  const answer = await page.request.post('/v1/api/parent/in', { data: { username, password } });
  const { data: user } = await answer.json();
  // Runs before the app's own code at every load of the page, so the first start already finds the
  // storage filled.
  await page.addInitScript((player) => {
    // While the key is there, nothing is written again, so the second start reads what the app
    // itself left after the first.
    if (localStorage.vorNelle) return;
    const device = { language: 'hi', isUserChooseLanguageOnStartup: true, darkMode: true };
    const remembered = { userId: player.userId, hasUserSignInWithGoogle: false };
    const flags = { isUserOnline: false, lastSeenVNR: 1150, isPromotionZelkClaimed: true };
    const kept = {
      vorNelle: player,
      userDeviceMetaInfo: { ...device, ...remembered, isOnboardingGuidedTourSeen: true },
      userActionBasedInfo: flags,
      passInfo: { passBannerInfo: {}, passPurchasedInfo: {} },
      activeAppIcon: 'default',
    };
    Object.entries(kept).forEach(([key, value]) => (localStorage[key] = JSON.stringify(value)));
  }, user);

  // Collects over both starts. The stored `isUserOnline: false` must hold, so that the app never
  // marks the player as online.
  const marks: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/duel/online/mark')) marks.push(request.url());
  });
  for (const start of ['the first', 'the second']) {
    await page.goto('/');
    await expect(page.getByTestId('home.wallet'), start).toBeVisible();
    await expect(page.getByTestId('landing.tab.profile')).toContainText('प्रोफाइल');
    await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');
    await expect(page.getByTestId('login')).toHaveCount(0);
    await expect(page.getByTestId('tour')).toHaveCount(0);
    const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    expect(kept).toContain(user.userId);
    // The token was put into storage as part of `vorNelle`, so the app must have taken it out,
    // while the id stays.
    expect(kept).not.toContain(user.token);
  }
  expect(marks, 'others may not ask for a duel').toEqual([]);
});

test('what the browser keeps in the clear holds no secret', async ({ page }) => {
  // Listening begins before the sign-in, since the first request with a token may go out during
  // it.
  const called = page.waitForRequest((request) => 'x-access-token' in request.headers());
  await signInByHand(page);
  // Without this wait the storage could be read before the configuration is in it, and a secret
  // kept there would go unnoticed.
  await page.waitForFunction(() => 'remoteConfig' in localStorage);
  const { data } = await (await page.request.get('/dev/remote-config')).json();
  const token = (await called).headers()['x-access-token'];

  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  // Shows that the player's data has really been stored. In an empty storage the check for secrets
  // would pass without proving anything.
  expect(kept).toContain(demoPlayers[0].name);
  const secrets = [demoPlayers[0].password, data.aesDecryptionSecretKey, token];
  expect(secrets.filter((secret) => kept.includes(secret))).toEqual([]);
});
