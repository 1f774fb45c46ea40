/*
 * Lets players follow each other on one phone and checks that what one leaves there does not reach
 * the next. The first test makes an answer fail on its way and leaves a draft, then signs Aarav
 * out, Diya in and out, and Aarav in again. The second deletes an account while the reply gets
 * lost. The helpers depend on their order: `signOut` ends at the login, which is where `comeIn`
 * begins.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { fill, logIn, press } from './hands';
import { signInByHand } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => service.reset());

async function signOut(page: Page) {
  await page.goto('/');
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.logout');
  await expect(page.getByTestId('login')).toBeVisible();
}

/** On the phone that another player has just left. */
async function comeIn(page: Page, player: typeof aarav) {
  await logIn(page, player);
  await expect(page.getByTestId('login')).toHaveCount(0);
}

async function openCategories(page: Page) {
  await page.goto('/');
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.viewAll');
}

async function openQuiz(page: Page) {
  await openCategories(page);
  await press(page, 'practiceCategories.travel');
  const card = page.getByTestId('practiceList.card').first();
  // The button reads differently for a new quiz and for one already begun, and the journey meets
  // both.
  await card.getByTestId(/practiceQuiz\.(play|resume)/).click();
}

test('on one phone, answers and a draft that one player has left wait for that player alone', async ({
  page,
  service,
}) => {
  // Counts the responses of all players together, so an answer sent under the wrong name would
  // show as well.
  const countAnswers = () =>
    [...service.world.practice.attempts.values()].flatMap(({ responses }) => responses).length;

  await signInByHand(page, aarav);
  await openCategories(page);
  await press(page, 'practiceCategories.create');
  await fill(page, 'createQuiz.title', 'Around Agra');

  const way = '**/partial/participate';
  // The request fails before it reaches the service, so the answer exists on the phone alone.
  await page.route(way, (route) => route.abort());
  await openQuiz(page);
  const lost = page.waitForRequest(way);
  await page.getByTestId('play.option').first().click();
  // Some questions take more than one answer.
  await page.getByTestId(/practicePlay\.(submit|next)/).click();
  // The sign-out must come after the failed try, or there might be no answer waiting yet.
  await lost;
  await signOut(page);
  await page.unroute(way);

  await comeIn(page, diya);
  await openQuiz(page);
  await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', '1');
  // The line works again by now, and still Aarav's answer must not go out while Diya is signed in.
  expect(countAnswers()).toBe(0);
  await openCategories(page);
  await press(page, 'practiceCategories.create');
  // With a single draft for the whole phone, this title would replace Aarav's.
  await fill(page, 'createQuiz.title', 'D');
  await signOut(page);

  await comeIn(page, aarav);
  await openQuiz(page);
  await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', '2');
  // His answer arrives once he is back: he goes on at question 2, and the service holds one
  // response.
  expect(countAnswers()).toBe(1);
  await openCategories(page);
  await press(page, 'practiceCategories.create');
  await expect(page.getByTestId('createQuiz.title')).toHaveValue('Around Agra');
});

test('whose account was deleted while the line broke hears so, and nothing of them stays', async ({
  page,
}) => {
  await signInByHand(page, diya);
  const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
  // Proves that the name is in storage at first, so its absence at the end means something.
  expect(await readStorage()).toContain('Diya');
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.deleteAccount');
  await press(page, 'deleteAccount.reason.0');
  await press(page, 'deleteAccount.delete');
  let isLost = false;
  await page.route('**/parent/delete', async (route) => {
    if (isLost) return route.continue();
    isLost = true;
    // The service gets the request and carries it out, but the page sees only a broken line. A
    // later try goes through and meets an account that is already gone, which the app has to
    // report as deleted.
    await route.fetch();
    return route.abort();
  });
  await press(page, 'deleteAccount.dialog.delete');
  await expect(page.getByTestId('login')).toBeVisible();
  await expect(page.getByTestId('snackbar')).toContainText('Account deleted!');
  expect(await readStorage()).not.toContain('Diya');
});
