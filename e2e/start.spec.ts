import { demoPlayers } from '../service/accounts/demoPlayers';
import { signIn } from './signIn';
import { expect, test } from './test';

const hindi = 'chooseLanguage.hi';
const proceed = 'chooseLanguage.continue';

test('a newcomer chooses Hindi once, and the app remembers it', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId(hindi).click();
  await page.getByTestId(proceed).click();
  await expect(page.getByTestId(proceed)).toBeHidden();
  await page.reload();
  await expect(page.getByTestId(hindi)).toBeHidden();
});

test('a service that never answers does not keep the app from starting', async ({ page }) => {
  await page.route('**/v*/api/**', () => {});
  await page.goto('/');
  await expect(page.getByTestId(hindi)).toBeVisible();
});

test('what the browser keeps in the clear holds no secret', async ({ page }) => {
  const called = page.waitForRequest((request) => 'x-access-token' in request.headers());
  const userId = await signIn(page);
  await page.waitForFunction(() => 'remoteConfig' in localStorage);
  const { data } = await (await page.request.get('/dev/remote-config')).json();
  const token = (await called).headers()['x-access-token'];

  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(kept).toContain(userId);
  const secrets = [demoPlayers[0].password, data.aesDecryptionSecretKey, token];
  expect(secrets.filter((secret) => kept.includes(secret))).toEqual([]);
});
