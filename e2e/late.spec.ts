/*
 * Holds back, refuses or changes answers while the app is already on screen, and checks that the
 * late news lands without moving, losing or faking what is shown. Most tests let signIn or a first
 * load succeed, then order a fault at the service or put a route in the browser, and reload or
 * look again. Faults and routes have to be in place before the step that asks for the answer.
 * Several tests also edit the service's world directly, so it is reset before each one.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { levelsOf } from '../service/games/library';
import { isLeague } from '../service/leagues/league';
import type { Service } from '../service/startService';
import { answerTo, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

/** What comes when the screen has long been drawn. */
test.beforeEach(({ service }) => service.reset());

/** Opens the app for a player whose remembered sign-in is answered when it has gone on without. */
async function startWithLateSignIn(page: Page, service: Service) {
  // This is the service's own record of the player, so the rating has to be set before signIn has
  // the app read it.
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  // Of a higher rating the app would tell first, on a screen over this one.
  if (player) player.rating = 900;
  await signIn(page);
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  // Ordered after the first sign-in, so the delay of 7 seconds falls on the one that the reload
  // sends. The login button below proves that the app went on as a visitor's before that answer
  // came.
  service.orderFault({ match: 'parent/in', delayMs: 7_000 });
  await page.reload();
  await expect(page.getByTestId('home.login')).toBeVisible();
}

async function placeOfCards(page: Page) {
  const card = page.getByTestId('home.feature.prizedQuizzes');
  await expect(card).toBeVisible();
  // boundingBox gives null for an element that is not drawn. Throwing here keeps callers from
  // comparing two missing places and finding them equal.
  const place = await card.boundingBox();
  if (!place) throw new Error('The cards are not on the page.');
  return place;
}

test('a player who is signed in late finds their Home where the visitor was', async ({
  page,
  service,
}) => {
  await startWithLateSignIn(page, service);
  await press(page, 'landing.tab.profile');
  await expect(page.getByTestId('home.settings')).toBeVisible();
  await expect(page.getByTestId('home.wallet')).toHaveText('₹500');
  await expect(page.getByTestId('home.bell')).toBeVisible();
  // Still on the same page, which has another neighbour now.
  await expect(page.getByTestId('home.settings')).toBeVisible();
  await press(page, 'landing.tab.activity');
  await expect(page.getByText('Monsoon Trivia')).toBeVisible();
});

test('a page that is scrolled stays there when its player is signed in', async ({
  page,
  service,
}) => {
  await startWithLateSignIn(page, service);
  const section = page.getByTestId('home.quizathons');
  await section.scrollIntoViewIfNeeded();
  // The place is relative to the window, so an unchanged y means that neither the scroll position
  // nor the content above has moved the section. It is taken while the visitor's page is still up.
  const before = await section.boundingBox();
  await expect(page.getByTestId('home.wallet')).toBeVisible();
  // The second reading waits for the wallet and the suggested quizzes, since a reading before they
  // are in the page would prove nothing. With 0 digits, toBeCloseTo allows less than half a pixel
  // of difference.
  await expect(page.getByTestId('quizzes.suggestedPrizedQuizzes')).toBeAttached();
  expect((await section.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, 0);
});

test("a visitor's game goes on when its player is signed in late, and the next one is the player's", async ({
  page,
}) => {
  const [{ questions }] = levelsOf('guess_the_synonym');
  await signIn(page);
  let letIn = () => {};
  // A gate for the sign-in: requests to parent/in wait on this promise until letIn is called, so
  // the test picks the moment instead of a delay. The route is added after signIn, which would
  // otherwise hang on it.
  const isTime = new Promise<void>((resolve) => (letIn = resolve));
  await page.route('**/parent/in', (route) => isTime.then(() => route.continue()));
  await page.reload();
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.game.synonyms');
  await press(page, 'ladder.level.1');
  await press(page, 'grid.question.1');
  // The ladder below is the player's from then on.
  const signedIn = answerTo(page, /syno\/level\/active\/all/);
  letIn();
  await signedIn;
  await press(page, 'letters.reveal_letter');
  // The hint has already filled in the first letter, so typing starts at the second. A letter may
  // be on more than one tile, hence first().
  for (const letter of questions[0].answer.slice(1)) {
    await page.getByTestId(`letters.tile.${letter}`).first().click();
  }
  await expect(page.getByTestId('letters.won')).toBeVisible();
  // The visitor's own balance, which the game keeps to its end though the player is signed in by
  // now. Back on the ladder the player's 120 zelks and 0/10 appear, so the visitor's completed
  // question has not been carried over.
  await expect(page.getByTestId('letters.zelks')).toHaveText('1');
  await press(page, 'letters.close');
  await expect(page.getByTestId('grid.question.1')).toHaveAccessibleName(/Completed/);
  await page.goBack();
  await expect(page.getByTestId('header.zelks')).toHaveText('120');
  await expect(page.getByTestId('ladder.level.1')).toContainText('0/10');
  await press(page, 'ladder.level.1');
  await press(page, 'grid.question.1');
  await expect(page.getByTestId('letters.reveal_letter')).toContainText('3');
});

test('balances that cannot be read are not 0, and a visit brings them at once', async ({
  page,
  service,
}) => {
  // The fault covers 20 requests, so that the app's own repeats cannot use it up before the dash
  // is checked. Zelks still show 120, as only the request for the amounts fails.
  service.orderFault({ match: 'amount/total', times: 20, status: 500 });
  await signIn(page);
  await expect(page.getByTestId('home.zelks')).toHaveText('120');
  await expect(page.getByTestId('home.wallet')).toHaveText('–');
  await press(page, 'home.feature.quizLeague');
  // The reset comes while another page is open, so the wallet can only be right after goBack if
  // Home asks again on being visited.
  service.reset();
  await page.goBack();
  await expect(page.getByTestId('home.wallet')).toHaveText('₹500');
});

test('a service that fails is told, and tried again', async ({ page }) => {
  const fail = { status: 500, json: { code: 500, status: 'failure' } };
  await page.route('**/api/**', (route) => route.fulfill(fail));
  await visit(page);
  await page.goto('/');
  await expect(page.getByTestId('home.trouble')).toContainText('Something went wrong');
  // Home asks again by itself when its page has only just come up.
  await page.waitForLoadState('networkidle');
  // The route has to go before the retry is pressed, or that press would meet the same 500.
  await page.unroute('**/api/**');
  await press(page, 'home.trouble.retry');
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
  await expect(page.getByTestId('promotions')).toBeVisible();
  await expect(page.getByTestId('home.trouble')).toHaveCount(0);
});

test("Home's cards stay where they are when promotions fail and a reminder comes late", async ({
  page,
  service,
}) => {
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  // Of a higher rating the app may tell only now, and whoever comes back from that finds the reminder.
  if (player) player.rating = 900;
  const userId = await signIn(page);
  const before = await placeOfCards(page);
  const membership = service.world.pass.memberships.get(userId);
  if (!membership) throw new Error('Aarav is a member.');
  // Five days from now, written into the service's own membership record after the page has read
  // the old date. The page can learn of it only by asking again.
  membership.validTill = new Date(Date.now() + 5 * 86_400_000).toISOString();
  // An init script runs in every new document before the page's own scripts, so the reload starts
  // without the stored pass and has to wait for the delayed answer.
  await page.addInitScript(() => localStorage.removeItem('passInfo'));
  service.orderFault({ match: 'feature/trait', times: 2, status: 500 });
  // The page that is left may still ask, too.
  service.orderFault({ match: 'pass/active', times: 5, delayMs: 3_000 });
  await page.reload();
  await expect(page.getByTestId('home.promotionPlace')).toBeVisible();
  // The logo tells of the pass too, and at once.
  await expect(page.getByTestId('home.logo')).toContainText('Renew');
  // toEqual compares x, y, width and height, so the cards may neither move nor change size while
  // the promotions fail and the reminder is on its way.
  expect(await placeOfCards(page)).toEqual(before);

  // The next time that the player comes to the page, the reminder has its own place.
  await press(page, 'landing.tab.practice');
  await press(page, 'landing.tab.compete');
  await expect(page.getByTestId('home.renewPass')).toBeVisible();
  // On the next visit the reminder may take room, and the cards have to be more than 80 pixels
  // lower than at first.
  expect((await placeOfCards(page)).y).toBeGreaterThan(before.y + 80);
});

test('an app that stays open is told that its pass ends', async ({ page, service }) => {
  const membership = service.world.pass.memberships.get(await signIn(page));
  if (!membership) throw new Error('Aarav is a member.');
  // What comes with the sign-in is there.
  await expect(page.getByTestId('home.wallet')).toContainText('₹');
  await expect(page.getByTestId('home.logo')).not.toContainText('Renew');
  membership.validTill = new Date(Date.now() + 5 * 86_400_000).toISOString();
  // Without this the page would have no cause to ask for the pass anew, as the test neither
  // reloads nor leaves it before the logo is checked.
  await lookAgain(page);
  await expect(page.getByTestId('home.logo')).toContainText('Renew');
  await press(page, 'home.bell');
  await page.goBack();
  await expect(page.getByTestId('home.renewPass')).toBeVisible();
});

test('banners follow the language, also those that operators have set', async ({ page }) => {
  await signIn(page);
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.language');
  await press(page, 'settings.choice.hi');
  // The wait is set up before the press, because a request sent before anyone listens would be
  // missed. Its language header shows that the new choice reaches the service, and the banner's
  // path shows that it comes back.
  const asked = page.waitForRequest(/feature\/trait/);
  await press(page, 'settings.save');
  expect((await asked).headers().language).toBe('hi');
  await page.goBack();
  await press(page, 'landing.tab.prepare');
  const banner = page.getByTestId('promotions').locator('img').first();
  await expect(banner).toHaveAttribute('src', /promotions\/hi\//);
});

test('a forced update covers the app, however late its answer comes', async ({ page }) => {
  const data = { versionCode: 2, lastForcedVersionCode: 2, updateType: 'major' };
  // The route reads this at each request: while it is false the version request is aborted as if
  // there were no network, and from the moment it is true the same route answers.
  let isOnline = false;
  await page.route('**/version/get**', (route) =>
    isOnline ? route.fulfill({ json: { code: 200, status: 'success', data } }) : route.abort(),
  );
  await visit(page);
  await page.goto('/');
  await press(page, 'home.feature.quizLeague');
  await expect(page.getByTestId('leagueList')).toBeVisible();
  isOnline = true;
  await lookAgain(page);
  await expect(page.getByTestId('appUpdate')).toContainText('Update Required');
  await expect(page.getByTestId('leagueList')).toHaveCount(0);
});

test('a recommended update that a start does not wait for is offered by the next one, however slow', async ({
  page,
}) => {
  const data = { versionCode: 2, lastForcedVersionCode: 1, updateType: 'recommended' };
  let answer = () => {};
  // Holds the version request open until answer is called, so Home is seen to come up without it.
  const isLate = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/version/get**', async (route) => {
    await isLate;
    await route.fulfill({ json: { code: 200, status: 'success', data } });
  });
  await visit(page);
  await page.goto('/');
  await expect(page.getByTestId('home.login')).toBeVisible();
  const heard = page.waitForResponse('**/version/get**');
  answer();
  await heard;
  // The answer has arrived, but the app stores it a little later. A reload before newestVersion is
  // in localStorage would start without it.
  await page.waitForFunction(() => 'newestVersion' in localStorage);
  await page.unroute('**/version/get**');
  // A handler that does nothing leaves the request open for good, so the offer after the reload
  // can come only from what was stored.
  await page.route('**/version/get**', () => {});
  await page.reload();
  await expect(page.getByTestId('appUpdate')).toContainText('Update Available');
  await press(page, 'appUpdate.later');
  await expect(page.getByTestId('home.login')).toBeVisible();
});

test('a phone whose clock is wrong shows what is on once the service has told the time', async ({
  page,
  service,
}) => {
  const { mcqId } = service.makeQuiz({ startsInSeconds: 300, participationFeeInInr: 25 });
  // The league that is on ends in ten minutes.
  const end = Date.now() + 10 * 60_000;
  const leagues = [...service.world.quizzes.byId.values()].filter(isLeague);
  // Math.min leaves a league that ends sooner as it is, and brings the others down to ten minutes
  // from now.
  leagues.forEach((league) => (league.endsAt = Math.min(league.endsAt, end)));
  // The page's clock runs 20 minutes ahead. By it, the quiz that starts in 5 minutes began 15
  // minutes ago, and the league that ends in 10 minutes ended 10 minutes ago, hence Completed and
  // no league until the time is known.
  await page.clock.install({ time: Date.now() + 20 * 60_000 });
  await signIn(page);
  // Six refusals keep the phone on its own clock long enough for the wrong state to be seen. A
  // later request is answered, and the button then shows the fee of ₹25 without another reload.
  service.orderFault({ match: 'currentdate', status: 503, times: 6 });
  await page.reload();
  const button = page.getByTestId(`quizCard.${mcqId}.button`).first();
  await expect(button).toHaveText('Completed');
  await expect(page.getByTestId('home.league')).toHaveCount(0);
  await expect(button).toContainText('₹25');
  await expect(page.getByTestId('home.league')).toBeAttached();
});
