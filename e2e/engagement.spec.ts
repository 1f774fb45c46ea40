import { press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

test('the wheel is spun once, and gives what it stops on only when the service has booked it', async ({
  page,
  service,
}) => {
  service.reset();
  const userId = await signIn(page);
  // 25 Zelks.
  const optionId = '5b1225b10000000000000012';
  service.world.wheel.spins.set(userId, { optionId, isCredited: false });
  await expect(page.getByTestId('home.zelks')).toHaveText('120');
  await page.getByLabel('Lucky wheel').first().click();
  const claim = '**/spinner/reward/credit';
  await page.route(claim, (route) => route.fulfill({ status: 500, json: { status: 'failure' } }));
  await press(page, 'wheel.spin');
  await expect(page.getByTestId('snackbar')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByTestId('wheel.zelks')).toHaveText('120');

  await page.unroute(claim);
  await press(page, 'wheel.spin');
  await expect(page.getByTestId('wheel.won')).toContainText('25 Zelks');
  await expect(page.getByTestId('wheel.zelks')).toHaveText('145');
  await page.goBack();
  await expect(page.getByTestId('home.zelks')).toHaveText('145');

  // The news of it stands under the bell, and has been seen then.
  await press(page, 'home.bell');
  await expect(page.getByTestId('bell')).toContainText('Free Gift for you from Vornelle');
  await page.getByTestId('bell.notification').first().click();
  await expect(page.getByTestId('balances')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByTestId('home.bell')).toHaveText('');
});
