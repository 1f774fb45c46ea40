/*
 * Plays a league from joining it to climbing its board, through two of its categories. The page is
 * driven by presses, while the helpers reach into the service's world to swap the dealt questions
 * for known ones and to move its clock. In the second round the answer that opens the play is lost
 * first, so the same category has to be taken up again after a reload.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { playsIn, type League } from '../service/leagues/league';
import type { Service } from '../service/startService';
import { lookAgain, press } from './hands';
import { prepareLeague } from './prepareLeague';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
// Triples the time limit of the tests here.
test.slow();

/** Two plain questions in place of those that were dealt. All are right; time passes at the service. */
async function playCategory(page: Page, service: Service, league: League, category: string) {
  const userId = await page.evaluate(() => JSON.parse(localStorage.userDeviceMetaInfo).userId);
  // Looks the play up afresh at each call, as it is undefined until the service has opened it.
  const findPlay = () => {
    const entries = service.world.quizzes.entries.get(league._id);
    const entry = entries?.find((one) => one.userId === userId);
    return entry && playsIn(entry).find((play) => play.category === category);
  };
  await press(page, `category.${category}`);
  await press(page, 'leagueCategories.play');
  await expect.poll(findPlay).toBeDefined();
  const { questions } = service.makeQuiz({ questionCount: 2 });
  // Object.assign changes the service's own play in place, so it has to wait for the poll above.
  // It puts in the ids of the two questions whose right answers the loop below knows.
  Object.assign(findPlay() ?? {}, { questionIds: questions.map(({ questionId }) => questionId) });

  await page.getByTestId('play').waitFor();
  for (const [at, { right }] of questions.entries()) {
    await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', `${at + 1}`);
    await page.getByTestId('play.option').getByText(right[0], { exact: true }).click();
    // The argument is the lead that the service's clock already has over real time, plus 31
    // seconds: 31_000 without a lead, 62_000 with one of 31_000. Leaving out the first part would
    // drop the earlier shift.
    service.shiftClock(service.clock.now() - Date.now() + 31_000);
    await lookAgain(page);
  }
  await expect(page.getByTestId('play.end')).toBeVisible();
}

/** The service opens a play and the player never hears of it, also not after a restart of the app. */
async function loseAnswer(page: Page, league: League, category: string) {
  await page.route('**/daily_series/create', async (route) => {
    // The fetch does reach the service, which opens the play; only then is the page's request
    // aborted. An abort alone would leave nothing to be taken up later.
    await route.fetch();
    await route.abort();
  });
  await press(page, `category.${category}`);
  await press(page, 'leagueCategories.play');
  await expect(page.getByTestId('snackbar')).toContainText('No connection.');
  await page.unroute('**/daily_series/create');
  await page.reload();
  // Clicks near the card's upper left corner instead of its centre.
  await page.getByTestId(`leagueCard.${league._id}`).click({ position: { x: 40, y: 40 } });
  await press(page, 'leagueDetail.button');
}

test('a league is joined from Home, played in two categories, and its board climbed', async ({
  page,
  service,
}) => {
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  // Of a higher rating the app would tell first.
  if (player) player.rating = 900;
  const league = prepareLeague(service);
  await signIn(page);
  await page.getByTestId(`leagueCard.${league._id}`).click({ position: { x: 40, y: 40 } });
  await press(page, 'leagueDetail.button');
  await press(page, 'payment.pay');
  await press(page, 'registered.close');

  // Takes the first number in the player's own row, so a row that starts with 12 gives 12.
  const place = async () =>
    Number(/\d+/.exec((await page.getByTestId('leagueDetail.ownRow').textContent()) ?? ''));
  // Any place is below Infinity, so the first round only sets the mark that the second has to
  // beat.
  let last = Infinity;
  for (const [at, category] of ['sports', 'movies and series'].entries()) {
    await press(page, 'leagueDetail.button');
    if (at === 1) await loseAnswer(page, league, category);
    await playCategory(page, service, league, category);
    if (at === 0) {
      await press(page, 'review.overall.5');
      await press(page, 'review.submit');
    } else await press(page, 'review.close');
    await page.goBack();
    // Its score is there, and it cannot be chosen again.
    await expect(page.getByTestId(`category.${category}`)).toBeDisabled();
    // After the first category the button speaks of quiz 2 of 5, after the second of quiz 3.
    await expect(page.getByTestId('leagueCategories.play')).toHaveText(`Play Quiz (${at + 2}/5)`);
    await expect(page.getByTestId('leagueCategories.play')).toBeDisabled();
    const attempts = page.getByTestId('leagueCategories.attempts');
    await expect(attempts).toContainText(`${at + 1} ${['Sports', 'Movies & Series'][at]}`);

    await page.goBack();
    await press(page, 'leagueDetail.tab.leaderboard');
    await expect.poll(place).toBeLessThan(last);
    last = await place();
  }
});
