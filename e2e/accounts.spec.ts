/*
 * Takes accounts through their whole life in the browser: sign-up, login, recovery, settings,
 * verification and deletion. The service runs where the tests can reach it, so they can delay or
 * refuse its answers and look into its world. A test begins at Home with nobody signed in, opens
 * the login itself and, where it needs the settings, gets there through a reload. Several tests
 * share one player and some change the password or delete the account, so they depend on the reset
 * before each test.
 */
import type { Page } from '@playwright/test';
import { fill, logIn, lookAgain, press } from './hands';
import { goPastNews } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

/**
 * Has to match a player of the service's world. The number is kept as ten plain digits, the form
 * in which the service and the login field are compared with it below.
 */
const diya = { mobileNumber: '9000000002', password: 'quiz1234' };

test.beforeEach(async ({ page, service }) => {
  // The reset comes before the page is opened, so that the app does not load what the last test
  // left behind.
  service.reset();
  await visit(page);
  await page.goto('/');
});

const snackbar = (page: Page) => page.getByTestId('snackbar');

const openLogin = (page: Page) => press(page, 'home.login');

/** After a restart, which leads to Home from whatever was offered after the sign-in. */
async function openSettings(page: Page) {
  // Waits until the login has closed. A reload before that could cut the sign-in short.
  await expect(page.getByTestId('login')).toHaveCount(0);
  await goPastNews(page);
  await page.reload();
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
}

/** What anybody could read who got hold of the browser's stored data. */
const readStorage = (page: Page) =>
  page.evaluate(async () => {
    // Resolves with the request itself, whose `result` is the open database.
    const { result } = await new Promise<IDBOpenDBRequest>((resolve) => {
      const opening = indexedDB.open('vornelle');
      opening.onsuccess = () => resolve(opening);
    });
    const store = result.transaction('secrets').objectStore('secrets');
    const names = store.getAllKeys();
    const secrets = store.getAll();
    // Waiting for the second request is enough: requests of one transaction finish in the order in
    // which they were made, so the names are there too.
    await new Promise((resolve) => (secrets.onsuccess = resolve));
    // This decoding turns every byte into some character and does not fail on encrypted data,
    // while a password stored openly would stay readable in the result.
    const texts = secrets.result.map(({ text }) => text && new TextDecoder('latin1').decode(text));
    return { names: names.result, text: JSON.stringify([texts, { ...localStorage }]) };
  });

test('a new player signs up, is known after a restart, and no secret lies open', async ({
  page,
}) => {
  const password = 'my first one';
  // Filled from before the login opens, so that a call made too early would be counted as well.
  const passCalls: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/user/pass/active/')) passCalls.push(request.url());
  });
  await openLogin(page);
  await press(page, 'login.createAccount');
  await fill(page, 'signup.mobileNumber', '6123456789');
  await press(page, 'signup.verify');
  await expect(page.getByTestId('otp.box.0')).toBeFocused();
  await page.keyboard.type('1234');
  await fill(page, 'signup.name', 'Tara');
  await fill(page, 'signup.password', password);
  // The wait begins before the press, otherwise a quick answer could be missed. It is awaited
  // further down, for the id and the token.
  const answer = page.waitForResponse(/in\/up\/verify/);
  await press(page, 'signup.createAccount');
  const { data } = await (await answer).json();
  await expect(page.getByTestId('signup')).toHaveCount(0);
  // The login screen below has seen the new player too, and has left them alone.
  expect(passCalls).toHaveLength(1);

  const stored = await readStorage(page);
  expect(stored.names).toContain(`credential.${data.userId}`);
  // Finding the name shows that the storage was really read. On an empty text the checks for
  // secrets below would pass without proving anything.
  expect(stored.text).toContain('Tara');
  for (const secret of [password, data.token]) expect(stored.text).not.toContain(secret);

  await openSettings(page);
  await expect(page.getByTestId('settings.name')).toHaveText('Tara');
});

test('a player whom Home shows is known after a restart, however soon it comes', async ({
  page,
  service,
}) => {
  // What else is asked for the player takes its time, and they go back to Home meanwhile.
  service.orderFault({ match: 'pass/active', delayMs: 3000, times: 3 });
  await openLogin(page);
  const answer = page.waitForResponse(/parent\/in/);
  await logIn(page, diya);
  // Waits for the answer to the login alone; the calls that were slowed down above are still open
  // when the player goes back.
  await answer;
  await page.goBack();
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  // Follows at once on the wallet's appearance, so the login must have been stored by the time
  // Home shows the player.
  await page.reload();
  await expect(page.getByTestId('home.wallet')).toBeVisible();
});

test('a player signs out without a network and recovers a forgotten password', async ({
  page,
  context,
}) => {
  await openLogin(page);
  await logIn(page, diya);
  await openSettings(page);
  // Signing out must not depend on an answer from the service.
  await context.setOffline(true);
  await press(page, 'settings.logout');
  await expect(page.getByTestId('login')).toBeVisible();
  await context.setOffline(false);

  await press(page, 'login.forgetPassword');
  // A well-formed number is refused first, and the same field then takes the right one without
  // starting over.
  await fill(page, 'forgetPassword.mobileNumber', '6999999999');
  await press(page, 'forgetPassword.verify');
  await expect(page.getByTestId('forgetPassword.mobileNumber.error')).toBeVisible();
  await fill(page, 'forgetPassword.mobileNumber', diya.mobileNumber);
  await press(page, 'forgetPassword.verify');
  await expect(page.getByTestId('otp.box.0')).toBeFocused();
  await page.keyboard.type('1234');
  await fill(page, 'forgetPassword.password', 'a better one');
  await fill(page, 'forgetPassword.confirmPassword', 'a better one');
  await press(page, 'forgetPassword.recover');
  // Shows that the service has taken the new password, not just that the form has closed.
  await logIn(page, { ...diya, password: 'a better one' });
  await expect(page.getByTestId('login')).toHaveCount(0);
});

test('a refused or unanswered login says why and keeps what was typed', async ({
  page,
  context,
  service,
}) => {
  await openLogin(page);
  // Nothing has been typed yet, so the message must come from the empty field.
  await press(page, 'login.submit');
  await expect(page.getByTestId('login.mobileNumber.error')).toHaveText('Mobile number required');

  await context.setOffline(true);
  await logIn(page, diya);
  await expect(snackbar(page)).toContainText('No connection');
  await context.setOffline(false);

  // On a small screen the message and the form have little room, which makes the check of their
  // edges below a strict one.
  await page.setViewportSize({ width: 360, height: 640 });
  // As a contact keeps it.
  await fill(page, 'login.mobileNumber', '+91 90000 00002');
  await fill(page, 'login.password', 'wrong');
  await press(page, 'login.submit');
  await expect(snackbar(page)).toHaveText('Username or password is not correct');
  // Busy for a moment, it was nothing that the keyboard could stay at.
  await expect(page.getByTestId('login.submit')).toBeFocused();
  // The prefix and the spaces of the pasted number are gone, and the refusal has not emptied the
  // field.
  await expect(page.getByTestId('login.mobileNumber')).toHaveValue(diya.mobileNumber);
  // The lower edge of the message must lie above the upper edge of the field: 100 against 120
  // passes, 130 against 120 does not.
  const edge = await snackbar(page).evaluate((bar) => bar.getBoundingClientRect().bottom);
  const field = await page
    .getByTestId('login.mobileNumber')
    .evaluate((input) => input.getBoundingClientRect().top);
  expect(edge, 'the message covers nothing that can be pressed').toBeLessThan(field);

  // Counting starts here, so the refused login above is left out and the double click alone is
  // measured.
  let logins = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/parent/in')) logins += 1;
  });
  // The delay keeps the first login open while the second click arrives. With an instant answer
  // the form might be gone by then, and the test would show nothing.
  service.orderFault({ match: 'parent/in', delayMs: 300 });
  await fill(page, 'login.password', diya.password);
  await page.getByTestId('login.submit').dblclick();
  await expect(page.getByTestId('login')).toHaveCount(0);
  expect(logins).toBe(1);
});

test('a new Google account is asked for a friend once', async ({ page }) => {
  // Used twice with the same account: the first time leads to the question for a friend, the
  // second straight in.
  const enter = async () => {
    await press(page, 'login.google');
    await press(page, 'googleAccounts.0');
  };
  await openLogin(page);
  await enter();
  await fill(page, 'referral.code', 'nobody00');
  await press(page, 'referral.proceed');
  await expect(snackbar(page)).toHaveText('No player has this referral code.');
  // Going back means going on without a friend.
  await page.goBack();
  await openSettings(page);
  await expect(page.getByTestId('settings.name')).toHaveText('Asha Verma');
  await press(page, 'settings.logout');
  await enter();
  // Waits for the second sign-in to be over. Before that, a missing referral screen would mean
  // nothing.
  await expect(page.getByTestId('login')).toHaveCount(0);
  await expect(page.getByTestId('referral')).toHaveCount(0);
});

test('settings hold at once, after a restart and after signing out', async ({ page }) => {
  await openLogin(page);
  await logIn(page, diya);
  await openSettings(page);
  await press(page, 'settings.theme');
  await press(page, 'settings.choice.dark');
  await press(page, 'settings.save');
  await press(page, 'settings.language');
  // Chooses with the keyboard, where the theme above was chosen with a press.
  await page.getByTestId('settings.choice.hi').press('Space');
  await press(page, 'settings.save');
  // Reads the page once and does not retry as the locator checks do, so it is called after a check
  // that has waited for the new state.
  const theme = () => page.evaluate(() => document.documentElement.style.colorScheme);
  await expect(page.getByTestId('settings.logout')).toHaveText('लॉग आउट करें');
  expect(await theme()).toBe('dark');

  // From here nobody is signed in, so language and theme have to come from the device and not from
  // the player.
  await press(page, 'settings.logout');
  await expect(page.getByTestId('login.submit')).toHaveText('लॉगिन');
  await page.reload();
  await expect(page.getByTestId('home.login')).toHaveText('लॉगिन');
  await expect(page.locator('html')).toHaveAttribute('lang', 'hi');
  expect(await theme()).toBe('dark');
});

test('a profile counts as saved only when the service says so', async ({ page, service }) => {
  await openLogin(page);
  await logIn(page, diya);
  await openSettings(page);
  await press(page, 'settings.edit');
  await press(page, 'settings.editSheet.birthday');
  // The order matters: the heading leads to the years, then come month and day. On the last day of
  // a year, a slip of one day forward would show as 01/01/2000.
  for (const id of ['heading', '1999', 'Dec', '31']) await press(page, `datePicker.${id}`);
  // Types key by key, so that the comma arrives as a keystroke between two interests, as it does
  // from a person.
  await page.getByTestId('settings.editSheet.interests').pressSequentially('chess,music');

  // Refuses one save. The second press sends the same entries again, which works only if the sheet
  // has stayed open and kept them.
  service.orderFault({ match: 'profile/info', refusal: { status: 'failure' } });
  await press(page, 'settings.save');
  await expect(snackbar(page)).toHaveText('Something went wrong. Please try again.');
  await press(page, 'settings.save');
  await expect(page.getByTestId('settings.editSheet')).toHaveCount(0);
  await expect(page.getByTestId('settings.birthday')).toHaveText('31/12/1999');
  await expect(page.getByTestId('settings.interests')).toContainText('#chess  #music');
});

test('an e-mail address is verified by its link', async ({ page, service }) => {
  await openLogin(page);
  await logIn(page, diya);
  await openSettings(page);
  await press(page, 'settings.email.verify');
  await press(page, 'verifyEmail.start');
  // This address belongs to another player. After the refusal, `verifyEmail.end` leads back to the
  // field for another try.
  await fill(page, 'verifyEmail.field', 'aarav@example.com');
  await press(page, 'verifyEmail.submit');
  await expect(snackbar(page)).toHaveText('Another account uses this email.');
  await press(page, 'verifyEmail.end');
  await fill(page, 'verifyEmail.field', 'diya@example.com');
  await press(page, 'verifyEmail.submit');
  await press(page, 'verifyEmail.end');

  // The link needs the player's id, which is taken from the service's own world, as no mail is
  // read here.
  const players = [...service.world.accounts.players.values()];
  const player = players.find(({ mobileNumber }) => mobileNumber === diya.mobileNumber);
  // Stands for opening the link in the mail. The request leaves the page where it is, so the app
  // has to look again before it can show the address as verified.
  await page.request.get(`/dev/email/verify?uid=${player?._id}`);
  await lookAgain(page);
  await expect(page.getByTestId('settings.email')).toHaveText('diya@example.com');
  await expect(page.getByTestId('settings.email.verify')).toHaveCount(0);
});

test('a player from Google adds a mobile number with a code', async ({ page }) => {
  await openLogin(page);
  await press(page, 'login.google');
  await press(page, 'googleAccounts.1');
  await press(page, 'referral.skip');
  await openSettings(page);
  await press(page, 'settings.phone.verify');
  await press(page, 'verifyMobile.indian');
  await fill(page, 'verifyMobile.number.field', '6000000001');
  await press(page, 'verifyMobile.number.submit');
  // A wrong code comes first. Ending that message leads back to the code and not to the number, so
  // the right code can follow directly.
  await fill(page, 'verifyMobile.code.field', '9999');
  await press(page, 'verifyMobile.code.submit');
  await press(page, 'verifyMobile.end');
  await fill(page, 'verifyMobile.code.field', '1234');
  await press(page, 'verifyMobile.code.submit');
  await press(page, 'verifyMobile.end');
  await expect(page.getByTestId('settings.phone')).toHaveText('6000000001');
  await expect(page.getByTestId('settings.phone.verify')).toHaveCount(0);
});

test('a deleted account is gone', async ({ page }) => {
  await openLogin(page);
  await logIn(page, diya);
  await openSettings(page);
  await press(page, 'settings.deleteAccount');
  await press(page, 'deleteAccount.reason.3');
  await press(page, 'deleteAccount.delete');
  // The dialog is left in two ways, by its button and by going back. Neither may delete the
  // account, and the dialog must open again after both.
  await press(page, 'deleteAccount.dialog.keep');
  await press(page, 'deleteAccount.delete');
  await page.goBack();
  await expect(page.getByTestId('deleteAccount.dialog')).toHaveCount(0);
  await press(page, 'deleteAccount.delete');
  await press(page, 'deleteAccount.dialog.delete');
  await expect(snackbar(page)).toHaveText('Account deleted!');
  // The same number and password that worked at the start are now refused, with the words used for
  // a wrong password.
  await logIn(page, diya);
  await expect(snackbar(page)).toHaveText('Username or password is not correct');
});
