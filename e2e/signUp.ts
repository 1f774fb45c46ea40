import type { Page } from '@playwright/test';
import { press } from './hands';
import { expect } from './test';

/** A newcomer who is asked who they are creates an account, and goes on to where they wanted. */
export async function signUp(page: Page): Promise<void> {
  await press(page, 'askForLogin.signup');
  await page.getByTestId('signup.mobileNumber').fill('6123456789');
  await press(page, 'signup.verify');
  await expect(page.getByTestId('otp.box.0')).toBeFocused();
  await page.keyboard.type('1234');
  await page.getByTestId('signup.name').fill('Tara');
  await page.getByTestId('signup.password').fill('my first one');
  await press(page, 'signup.createAccount');
  await press(page, 'passTrial.explore');
}
