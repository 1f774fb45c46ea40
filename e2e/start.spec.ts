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
