import type { Page } from '@playwright/test';
import { fill, press } from './hands';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(async ({ page, service }) => {
  service.reset();
  await visit(page);
  await page.goto('/');
});

/** A member's crown stands where others see the logo. */
const crown = (page: Page) => page.getByTestId('home.logo').locator('img');

async function signUp(page: Page, mobileNumber: string) {
  await press(page, 'home.signup');
  await fill(page, 'signup.mobileNumber', mobileNumber);
  await press(page, 'signup.verify');
  await expect(page.getByTestId('otp.box.0')).toBeFocused();
  await page.keyboard.type('1234');
  await fill(page, 'signup.name', 'Tara');
  await fill(page, 'signup.password', 'quiz1234');
  await press(page, 'signup.createAccount');
}

test('a new player is given the pass, also when the first claims fail', async ({
  page,
  service,
}) => {
  let claims = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('free/claim')) claims += 1;
  });
  const problem = page.getByTestId('passTrial.problem');
  await page.route('**/free/claim', (route) => route.abort(), { times: 1 });
  await signUp(page, '6123456789');
  await expect(problem).toContainText('No connection');
  await expect(page.getByTestId('passTrial.ticket')).toHaveCount(0);

  service.orderFault({ match: 'free/claim', refusal: { status: 'failure', data: {} } });
  await press(page, 'passTrial.retry');
  await expect(problem).toHaveText('Something went wrong. Please try again.');

  // The claim goes through, but its answer is lost: the next one finds the pass.
  await page.route(
    '**/free/claim',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await page.getByTestId('passTrial.retry').dblclick();
  await expect(problem).toContainText('No connection');
  expect(claims).toBe(3);
  await press(page, 'passTrial.retry');
  await expect(page.getByTestId('passTrial.validTill')).toBeVisible();

  await press(page, 'passTrial.explore');
  await expect(page.getByTestId('passTrial')).toHaveCount(0);
  await expect(crown(page)).toBeVisible();
  await page.reload();
  await expect(crown(page)).toBeVisible();
});

test('who goes on at once has the pass all the same', async ({ page, service }) => {
  service.orderFault({ match: 'free/claim', delayMs: 500 });
  await signUp(page, '6123456789');
  await press(page, 'passTrial.explore');
  await expect(page.getByTestId('passTrial')).toHaveCount(0);
  await expect(crown(page)).toBeVisible();
});

test('a device that has had its trial is told so', async ({ page, service }) => {
  // Between the offer and the claim, another player of this device was quicker.
  await page.route('**/free/claim', async (route) => {
    const deviceId = route.request().headers()['x-device-id'];
    service.world.pass.trials.set(`device ${deviceId}`, new Date().toISOString());
    await route.continue();
  });
  await signUp(page, '6123456789');
  await press(page, 'passAlreadyClaimed.okay');
  await expect(page.getByTestId('home.bell')).toBeVisible();
  await expect(crown(page)).toHaveCount(0);
});
