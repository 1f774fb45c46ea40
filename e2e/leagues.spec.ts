import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { isLeague, playsIn, type League } from '../service/leagues/league';
import { answerKey } from '../service/quizzes/madeQuiz/answerKey';
import type { Service } from '../service/startService';
import { press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
test.slow();

const findLeague = ({ world, clock }: Service): League => {
  const league = [...world.quizzes.byId.values()]
    .filter(isLeague)
    .find(({ startsAt, endsAt }) => startsAt < clock.now() && clock.now() < endsAt);
  if (!league) throw new Error('no league');
  return league;
};

/** Presses what is right, question by question; the time between them passes at the service. */
async function playCategory(page: Page, service: Service, league: League, category: string) {
  await press(page, `category.${category}`);
  await press(page, 'leagueCategories.play');
  await page.getByTestId('play').waitFor();
  const userId = await page.evaluate(() => JSON.parse(localStorage.vorNelle).userId);
  const entry = service.world.quizzes.entries.get(league._id)?.find((one) => one.userId === userId);
  const { questionIds = [] } = (entry && playsIn(entry).at(-1)) ?? {};
  for (const [at, { right }] of answerKey({ ...league, questionIds }, 'en').questions.entries()) {
    await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', `${at + 1}`);
    const options = page.getByTestId('play.option');
    const [text] = right;
    if (await options.getByText(text, { exact: true }).count()) {
      await options.getByText(text, { exact: true }).first().click();
    }
    service.shiftClock(service.clock.now() - Date.now() + 31_000);
    await page.evaluate(() => dispatchEvent(new Event('online')));
  }
  await expect(page.getByTestId('play.end')).toBeVisible();
}

test('a league is joined from Home, played in two categories, and its board climbed', async ({
  page,
  service,
}) => {
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  // Of a higher rating the app would tell first.
  if (player) player.rating = 900;
  const league = findLeague(service);
  await signIn(page);
  await page.getByTestId(`leagueCard.${league._id}`).click({ position: { x: 40, y: 40 } });
  await press(page, 'leagueDetail.button');
  await press(page, 'payment.pay');
  await press(page, 'registered.close');
  await press(page, 'leagueDetail.button');

  for (const [at, category] of ['sports', 'movies and series'].entries()) {
    await playCategory(page, service, league, category);
    if (at === 0) {
      await press(page, 'review.overall.5');
      await press(page, 'review.submit');
    } else await press(page, 'review.close');
    await page.goBack();
    // Its score is there, and it cannot be chosen again.
    await expect(page.getByTestId(`category.${category}`)).toBeDisabled();
    await expect(page.getByTestId('leagueCategories.play')).toHaveText(`Play Quiz (${at + 2}/5)`);
    await expect(page.getByTestId('leagueCategories.play')).toBeDisabled();
  }
  await expect(page.getByTestId('leagueCategories.attempts')).toContainText('2 Movies and series');
  await page.goBack();
  await press(page, 'leagueDetail.tab.leaderboard');
  await expect(page.getByTestId('leagueDetail.ownRow')).toHaveText(/^#1Aarav/);
  await expect(page.getByTestId('leagueDetail.row').first()).toHaveText(/^#2/);
});
