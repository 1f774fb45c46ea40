/*
 * Ends a demo player's sign-in from outside the open page in three ways: the service's sessions
 * are cleared, the password is changed by recovery requests, or another player signs in in a
 * second tab. What the page then shows decides the test, with home.wallet read as the mark of a
 * signed-in player. These steps change sessions and passwords in the service, so it is reset
 * before each test.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { logIn, press } from './hands';
import { goPastNews, signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => service.reset());

function countSignIns(page: Page) {
  // An object is handed back instead of a number, because the listener goes on counting after the
  // return and the caller reads signIns at the end.
  const count = { signIns: 0 };
  page.on('request', (request) => {
    if (request.url().endsWith('/parent/in')) count.signIns += 1;
  });
  return count;
}

test('a sign-in that the service has forgotten is renewed once, and nobody notices', async ({
  page,
  service,
}) => {
  await signIn(page);
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  service.world.accounts.sessions.clear();
  // Counting starts only after signIn, so the 1 expected below is the renewal alone. Cutting the
  // sockets must not add a second.
  const count = countSignIns(page);
  await press(page, 'landing.tab.activity');
  await expect(page.getByText('Monsoon Trivia')).toBeVisible();
  service.cutSockets();
  await press(page, 'landing.tab.compete');
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  expect(count.signIns).toBe(1);
});

test('a password recovered elsewhere ends the sign-in here, and leaves nothing in sight', async ({
  page,
}) => {
  await signIn(page);
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  const recovery = '/v1/api/parent/in/recover/pwd/mobile';
  const password = 'a better one';
  await page.request.get(`${recovery}/init?mn=${aarav.mobileNumber}`);
  await page.request.put(`${recovery}/verify`, {
    data: { mobileNumber: aarav.mobileNumber, password, otp: '1234' },
  });
  // The service ends the connection, so the player hears of it without a press.
  await expect(page.getByTestId('snackbar')).toHaveText('Please log in');
  await page.goBack();
  await expect(page.getByTestId('home.wallet')).toHaveCount(0);
  await press(page, 'home.login');
  await logIn(page, { ...aarav, password });
  await expect(page.getByTestId('home.wallet')).toBeVisible();
});

test('whoever signs in in another tab is the one whom the browser remembers', async ({
  page,
  context,
}) => {
  await signIn(page);
  // A page of the same context shares localStorage and cookies with the first, which is what lets
  // one tab change the other's player.
  const other = await context.newPage();
  await goPastNews(other);
  await other.goto('/');
  await press(other, 'landing.tab.profile');
  await press(other, 'home.settings');
  await press(other, 'settings.logout');
  await logIn(other, diya);
  await expect(other.getByTestId('login')).toHaveCount(0);

  await page.bringToFront();
  await expect(page.getByTestId('login')).toBeVisible();
  await other.reload();
  await press(other, 'landing.tab.profile');
  await press(other, 'home.settings');
  await expect(other.getByTestId('settings.name')).toHaveText('Diya');
});
