/*
 * Checks Home and what is reached from it: the tour, focus, failing or late parts, leagues, the
 * row of quizzes, invite codes and the festival. Tests set the scene in one of three ways: by
 * changing the service's world or clock, by ordering faults from the service, or by answering
 * calls in the browser. Since all of them share one service, it is reset before each test. Where
 * layout matters, positions are measured before and after and then compared.
 */
import type { Locator, Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { minute, second } from '../service/core/times';
import { isLeague, lastStart } from '../service/leagues/league';
import { festivalFile } from './festivalFile';
import { answerTo, lookAgain } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(({ service }) => service.reset());

/**
 * An element that is not visible has no box. Throwing here gives a clear message instead of a
 * failure on null in the sums below.
 */
async function middleOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('It is not on the page.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Follows the tour to its end; the holes have to lie over the tabs that it speaks of. */
async function takeTour(page: Page, tabs: string[]) {
  const tour = page.getByTestId('tour');
  await expect(tour).toContainText('1/5');
  // Nothing below it can be reached by the keyboard or a screen reader.
  await page.keyboard.press('Shift+Tab');
  await expect(tour).toBeFocused();
  await expect(page.getByRole('tab')).toHaveCount(0);
  // The first step speaks of no tab, so the tab at index 0 belongs to 2/5 and the fourth to 5/5.
  // One more click then ends the tour.
  for (const [at, tab] of tabs.entries()) {
    await tour.click();
    await expect(tour).toContainText(`${at + 2}/5`);
    const hole = tour.locator('mask circle');
    const { x, y } = await middleOf(page.getByTestId(`landing.tab.${tab}`));
    expect(Number(await hole.getAttribute('cx'))).toBeCloseTo(x, 0);
    // Sideways the hole has to meet the middle of the tab, while up and down nearly 3 pixels of
    // difference are accepted.
    expect(Math.abs(Number(await hole.getAttribute('cy')) - y)).toBeLessThan(3);
  }
  await tour.click();
  await expect(tour).toHaveCount(0);
}

test('a newcomer is shown the tabs once, and asked to sign in to play', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('chooseLanguage.en').click();
  await page.getByTestId('chooseLanguage.continue').click();
  await takeTour(page, ['compete', 'practice', 'prepare', 'profile']);
  // After the reload the tour must stay away, which the last line checks once Home has been used.
  await page.reload();
  await page
    .getByText(/^Register for/)
    .first()
    .click();
  await expect(page.getByTestId('askForLogin.login')).toBeVisible();
  await expect(page.getByTestId('tour')).toHaveCount(0);
});

test('a player has a tab more, and the tour knows it', async ({ page }) => {
  await signIn(page, demoPlayers[1]);
  await page.evaluate(() => {
    const settings = JSON.parse(localStorage.userDeviceMetaInfo);
    // Only this one mark is removed and the other settings are kept, so the player stays as signed
    // in as before. The reload makes the app read them anew.
    delete settings.isOnboardingGuidedTourSeen;
    localStorage.userDeviceMetaInfo = JSON.stringify(settings);
  });
  await page.reload();
  await takeTour(page, ['compete', 'practice', 'prepare', 'profile']);
});

test('the keyboard goes on in the screen that opens, and comes back with the player', async ({
  page,
}) => {
  await visit(page);
  await page.goto('/');
  const card = page.getByTestId('home.feature.quizathon');
  await card.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Quizathon' })).toBeVisible();
  await page.keyboard.press('Tab');
  // One Tab from the fresh screen has to reach its back button, which shows that the focus moved
  // along and did not stay on the card below.
  await expect(page.getByTestId('topBar.back').last()).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(card).toBeFocused();
});

test('without a connection the player reads why, and tries again', async ({ page }) => {
  await visit(page);
  await page.route('**/api/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByTestId('home.trouble')).toContainText('No connection');
  // Home asks again by itself when its page has only just come up.
  await page.waitForLoadState('networkidle');
  // Lifted only after Home's own second try is over. Otherwise that try could succeed and take the
  // retry button away before it is pressed.
  await page.unroute('**/api/**');
  await page.getByTestId('home.trouble.retry').click();
  await expect(page.getByTestId('promotions')).toBeVisible();
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
});

test('parts that fail are left out, and late ones move nothing', async ({ page, service }) => {
  service.orderFault({ match: 'feature/trait', delayMs: 600 });
  service.orderFault({ match: 'daily_series', status: 503, times: 2 });
  service.orderFault({ match: 'winner/all', refusal: {}, times: 2 });
  await visit(page);
  await page.goto('/');
  const card = page.getByTestId('home.feature.prizedQuizzes');
  // Measured while the late part is still held back, so that a shift caused by its arrival shows
  // up in the comparison at the end.
  const before = await middleOf(card);
  await expect(page.getByTestId('promotions')).toBeVisible();
  await expect(page.getByTestId('home.quizathons')).toBeVisible();
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
  // Both failures are ordered twice, and the parts that depend on them have to be missing
  // altogether, with no gap or message in their place.
  await expect(page.getByTestId('home.league')).toHaveCount(0);
  await expect(page.getByTestId('winners')).toHaveCount(0);
  expect(await middleOf(card)).toEqual(before);
});

test('leagues run one after the other, and the ones before show their winners', async ({
  page,
  service,
}) => {
  // On the last day of one the next is announced.
  const open = [...service.world.quizzes.byId.values()].filter(
    (quiz) => isLeague(quiz) && service.clock.now() < lastStart(quiz),
  );
  await visit(page);
  await page.goto('/');
  await page.getByTestId('home.feature.quizLeague').click();
  const list = page.getByTestId('leagueList');
  // Worked out from the service's world, because the number of leagues open for registration
  // depends on the day on which the test runs.
  await expect(list.getByText(/^Register/)).toHaveCount(open.length);
  await page.getByTestId('leagueList.status').click();
  await page.getByText('Completed').click();
  await list.getByText('View All Winners').first().click();
  await expect(page.getByTestId('leaderboard')).toBeVisible();
});

test('a phone that slept past the end of a quiz no longer offers it', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const { mcqId } = service.makeQuiz({ startsInSeconds: 100 });
  await signIn(page);
  await expect(page.getByTestId(`quizCard.${mcqId}`)).toBeVisible();
  // The quiz begins after 100 seconds, so 15 minutes of sleep carry the phone well past it. The
  // card has to go without a reload.
  await phone.sleep(15 * 60_000);
  await expect(page.getByTestId(`quizCard.${mcqId}`)).toHaveCount(0);
});

test('the quiz that the player looks at stays in its place when others in its row begin or come', async ({
  page,
  service,
}) => {
  // All others begin at whole minutes, and this one has just passed.
  service.shiftClock(minute + 5 * second - (Date.now() % minute));
  // With the clock stopped, the starts given below stay 20 to 40 seconds away, however long the
  // steps take.
  service.stopClock();
  const make = (startsInSeconds: number) => service.makeQuiz({ startsInSeconds }).mcqId;
  // Cards stand in the order of their starts, so the two that will go are before the one being
  // looked at, where their leaving would pull it along.
  const [gone, goneToo, seen] = [30, 35, 40].map(make);
  await page.clock.install();
  await visit(page);
  await page.goto('/');
  const row = page.getByTestId('quizzes.activePrizedQuizzes');
  const card = (id: string) => row.getByTestId(`quizCard.${id}.button`);
  /** The player comes back from another app, a moment later. */
  async function comeBack() {
    await page.clock.fastForward(3_000);
    await lookAgain(page);
  }
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the row first.
  await card(gone).hover();
  // The one before it is still half seen.
  await page.mouse.wheel(400, 0);
  await expect(card(seen)).toBeInViewport({ ratio: 1 });
  const { x } = await middleOf(card(seen));
  // Compared with the place before any change, each time, so that small shifts can't add up
  // unnoticed.
  const expectStill = async () => expect((await middleOf(card(seen))).x).toBeCloseTo(x, 0);

  service.changeQuiz({ mcqId: gone, isCancelled: true });
  await comeBack();
  await expect(card(gone)).toHaveCount(0);
  await expectStill();
  service.changeQuiz({ mcqId: goneToo, isCancelled: true });
  // Both start sooner than the card on show, so they are put in before it and would push it aside.
  const [sooner, soonest] = [25, 20].map(make);
  await comeBack();
  // Waiting for the new cards comes first; a look at the position before they are drawn would
  // prove nothing.
  await expect(card(soonest)).toHaveCount(1);
  await expect(card(sooner)).toHaveCount(1);
  await expectStill();
});

test('an invite code opens its own quiz, and none once the dialog is closed', async ({
  page,
  service,
}) => {
  const [aarav] = demoPlayers;
  const player = playerWithNumber(service.world, aarav.mobileNumber);
  if (player) player.rating = 900;
  const quiz = { mcqType: 'closed', startsInSeconds: 100, lobbyJoiningCode: 'MANGO7' } as const;
  const { mcqId } = service.makeQuiz(quiz);
  await signIn(page, aarav);
  const button = page.getByTestId(`quizCard.${mcqId}.button`);
  const enter = async (code: string) => {
    await button.click();
    await page.getByTestId('inviteCode.code').fill(code);
    await page.getByTestId('inviteCode.enter').click();
  };
  const error = page.getByTestId('inviteCode.code.error');
  await enter('PEAR');
  await expect(error).toHaveText('Invalid code');
  await page.getByTestId('inviteCode.cancel').click();
  service.orderFault({ match: 'closed/code/check', status: 500, times: 2 });
  await enter('MANGO7');
  // A service that fails must not be reported as a wrong code, or the player would give up a code
  // that is right.
  await expect(error).toHaveText('Something went wrong. Please try again.');
  await page.getByTestId('inviteCode.cancel').click();

  service.orderFault({ match: 'closed/code/check', delayMs: 2000 });
  // The waiting begins before the code is entered and ends after the dialog is closed, so the good
  // answer arrives when nobody wants it any more. It must not open the quiz then.
  const late = answerTo(page, /closed\/code\/check/);
  await enter('mango7');
  await page.getByTestId('inviteCode.cancel').click();
  await late;
  await expect(button).toBeVisible();

  // Copied out of a message.
  await enter(' mango7 ');
  await expect(page.getByTestId('registered.quiz')).toBeVisible();
});

test('a festival covers the second start, or makes way when it cannot be shown', async ({
  page,
}) => {
  // The range is wide enough for the festival to be on whenever the test runs.
  const days = { startDate: '2020-01-01T00:00:00Z', endDate: '2099-01-01T00:00:00Z' };
  const festival = { id: 'a'.repeat(24), url: '/festival.riv', ...days };
  // The festival travels as a JSON string inside the JSON answer, so it is encoded twice.
  await page.route('**/dev/remote-config', (route) =>
    route.fulfill({ json: { data: { festivalShowcaseInfo: JSON.stringify(festival) } } }),
  );
  await page.route('**/festival.riv', (route) => route.abort());
  // The first visit brings the operators' values, the next one notes the festival.
  await visit(page);
  await page.goto('/');
  await page.waitForFunction(() => localStorage.remoteConfig);
  await page.reload();
  await page.waitForFunction(() => /"count":1/.test(localStorage.userDeviceMetaInfo));
  await expect(page.getByTestId('landing')).toBeVisible();

  // Begun before the reload, so the request can't be missed. It proves that the festival was
  // really tried, and that Home came up because its file failed.
  const asked = page.waitForRequest('**/festival.riv');
  await page.reload();
  await asked;
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();

  // The newer route comes before the one that aborts, so from here on the file arrives.
  await page.route('**/festival.riv', (route) => route.fulfill({ body: festivalFile }));
  await page.reload();
  await page.getByTestId('festival.open').click();
  await expect(page.getByTestId('festival')).toHaveCount(0);
  // Once it has been opened the festival is done with, and the next start goes straight to Home.
  await page.reload();
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
  await expect(page.getByTestId('festival')).toHaveCount(0);
});
