/*
 * Plays duels between two browser pages, or one page and the house, from the search to the result.
 * Time is driven from the service: `shift` moves its clock and waits until each listed page has
 * read the new time, and `findDuel` turns seconds after a duel's start into such shifts. The tests
 * therefore sign in first, search, wait until the duel exists, and only then look it up and travel
 * through it. All of them share the service's world, which is reset before each test.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Quiz } from '../service/quizzes/state';
import type { Service } from '../service/startService';
import { expectSameScore } from './expectSameScore';
import { lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => {
  service.reset();
  // The ratings are set after the reset, which would otherwise undo them. Both players get 990,
  // since either may win: with the 16 points of a win the winner stands at 1006.
  for (const { mobileNumber } of demoPlayers) {
    const player = playerWithNumber(service.world, mobileNumber);
    // A win leads into the next tier.
    if (player) player.rating = 990;
  }
});
test.slow();

/** Nobody is asked for a duel before they are connected. */
async function signInBoth(service: Service, page: Page, other: Page) {
  // The ids come back in the order of the pages, whichever sign-in ends first.
  const players = await Promise.all([signIn(page, aarav), signIn(other, diya)]);
  for (const player of players) await expect.poll(() => service.isConnected(player)).toBe(true);
  return players;
}

/** From Home to the search. */
async function search(page: Page) {
  await press(page, 'home.feature.challenge');
  await press(page, 'duelHome.start');
  await press(page, 'category.sports');
  await press(page, 'duelCategories.start');
}

/** The service's clock moves on. Whoever comes back to the app hears of it. */
async function shift(service: Service, ms: number, pages: Page[]) {
  // `shiftClock` takes the whole offset and not a step, so the present offset is added: at 5,000
  // already shifted, a step of 61,000 asks for 66,000.
  service.shiftClock(service.world.schedule.clock.offset + ms);
  // Read after the shift, so that a reply sent before it has an earlier date and doesn't count as
  // news of the new time.
  const time = service.clock.now();
  for (const page of pages) {
    // The wait begins before the page is prompted; begun afterwards, it could miss a quick reply
    // and hang.
    const told = page.waitForResponse(
      async (reply) =>
        reply.url().endsWith('currentdate/get') &&
        Date.parse((await reply.json()).data.currentDate) >= time,
    );
    await lookAgain(page);
    await told;
  }
}

/**
 * Takes the duel added last and changes its first question, so it has to be called before the
 * pages show that question. Each call puts in another question, and it throws if there is no duel
 * yet.
 */
function findDuel(service: Service) {
  const duel = [...service.world.quizzes.byId.values()].findLast(({ kind }) => kind === 'duel');
  if (!duel) throw new Error('no duel');
  // It begins with a question whose answer is known.
  const [{ questionId, right }] = service.makeQuiz({ questionCount: 1 }).questions;
  // The question is borrowed from a quiz made just for this, because that one comes with its right
  // answer.
  duel.questionIds[0] = questionId;
  // A question lasts 24 seconds here. With five questions `end` is 120, and `end - 12` is second
  // 108, inside the fifth question, which runs from 96 to 120. `goTo` measures from the service's
  // present time, so its seconds count from the start of the duel however much time has passed.
  return {
    right: right[0],
    /** So many seconds after its start. */
    goTo: (seconds: number, pages: Page[]) =>
      shift(service, duel.startsAt + seconds * 1000 - service.clock.now(), pages),
    end: duel.questionIds.length * 24,
    // Counts the answers of both players together, and gives undefined while the duel has no
    // entries.
    countAnswers: () =>
      service.world.quizzes.entries.get(duel._id)?.flatMap(({ answers }) => answers).length,
  };
}

/**
 * Without a timeout the usual one of `expect` applies; the slow test passes a longer one.
 */
const question = (page: Page, number: number, timeout?: number) =>
  expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', String(number), {
    timeout,
  });

test('two players find each other and play to the end, one with a wrong clock, one whose network fails', async ({
  page,
  browser,
  service,
}) => {
  // A page made from the browser has a context of its own, so the second player has her own
  // session and can go offline without the first.
  const other = await browser.newPage({ baseURL: service.url });
  // Two minutes fast, and installed before the app loads, so the page has the wrong time from the
  // beginning.
  await page.clock.install({ time: Date.now() + 120_000 });
  await signInBoth(service, page, other);
  await search(page);
  await expect(page.getByTestId('duelSearch')).toBeVisible();
  // Nobody asks her: she looks for somebody herself.
  await other.getByTestId('challengeRequest.reject').click();
  await search(other);
  const pages = [page, other];
  for (const one of pages) await expect(one.getByTestId('duel.startsIn')).toBeVisible();

  const { goTo, end, right } = findDuel(service);
  await goTo(1, pages);
  await Promise.all([question(page, 1), question(other, 1)]);
  await expectSameScore(page, other);
  // Where nobody scores, nobody wins.
  for (const one of pages)
    await one.getByTestId('play.option').getByText(right, { exact: true }).click();
  await expect(page.getByTestId('play.answeredCount')).toContainText('2');

  await other.context().setOffline(true);
  // Only the connected page is listed: `shift` waits for a reply about the time, which a page that
  // is offline can't get. She is brought up to date after her network returns.
  await goTo(25, [page]);
  await question(page, 2);
  await other.context().setOffline(false);
  await goTo(26, [other]);
  await question(other, 2);

  // The news of the result does not reach her.
  await goTo(end - 12, pages);
  await question(other, 5);
  await other.context().setOffline(true);
  await goTo(end + 2, [page]);
  await expect(page.getByTestId('duel.goOn')).toBeVisible();
  await other.context().setOffline(false);
  await goTo(end + 3, [other]);
  await expect(other.getByTestId('duel.goOn')).toBeVisible();
  const changes = await Promise.all(
    pages.map((one) => one.getByTestId('duel.ratingChange').first().textContent()),
  );
  // Either player may win, so the changes are compared sorted. The loss is written with a true
  // minus sign, which sorts after the plus; a hyphen wouldn't match.
  expect(changes.toSorted()).toEqual(['+16 VNR', '−16 VNR']);

  // The changes were read in the order of `pages`, so the index of the gain is that of the
  // winner's page.
  const winner = pages[changes.indexOf('+16 VNR')];
  await press(winner, 'duel.goOn');
  await expect(winner.getByText('You moved up to')).toBeVisible();
  await winner.goBack();
  await expect(winner.getByTestId('duelCard.finished').first()).toContainText('+16 VNR');
  // There is one duel home.
  await press(winner, 'topBar.back');
  await expect(winner.getByTestId('home.feature.challenge')).toBeVisible();
  await other.close();
});

test('who finds nobody within a minute plays against the house, and may come back to the duel', async ({
  page,
  service,
}) => {
  // Refuses the opponent from the house, so that the first search runs out and offers another try.
  // The second search does get one.
  service.orderFault({ match: 'bot/assign', refusal: { status: 'no_opponent_found' } });
  await signIn(page);
  await search(page);
  await expect(page.getByTestId('duelSearch.seconds')).toHaveText(/^5\ds$/);
  // One second more than the minute that a search lasts.
  await shift(service, 61_000, [page]);
  await press(page, 'duelSearch.tryAgain');
  await expect(page.getByTestId('duelSearch.seconds')).toHaveText(/^(60|5\d)s$/);
  await shift(service, 61_000, [page]);
  await expect(page.getByTestId('duel.startsIn')).toBeVisible();
  await press(page, 'duel.close');
  await press(page, 'duelCard.resume');
  await findDuel(service).goTo(2, [page]);
  await question(page, 1);
});

test('a duel is found and played to its end although each answer takes 3.5 seconds', async ({
  page,
  service,
}) => {
  service.slowDown(3_500);
  await signIn(page);
  await search(page);
  await expect(page.getByTestId('duelSearch.seconds')).toHaveText(/^\d+s$/);
  await shift(service, 61_000, [page]);
  // It is made before the app hears of it.
  const quizzes = () => [...service.world.quizzes.byId.values()];
  const isAhead = ({ kind, startsAt }: Quiz) => kind === 'duel' && startsAt > service.clock.now();
  // Answers are slow, so the page can't tell yet that the duel exists. Its start must still lie
  // ahead for the page to arrive at the first question in time.
  await expect.poll(() => quizzes().some(isAhead)).toBe(true);
  const { goTo, end, right, countAnswers } = findDuel(service);
  await question(page, 1, 30_000);
  await page.getByTestId('play.option').getByText(right, { exact: true }).click();
  // The answer has to be booked before the clock jumps to second 25, where the first question is
  // over.
  await expect.poll(countAnswers).toBe(1);
  await goTo(25, [page]);
  await question(page, 2, 30_000);
  await goTo(end + 2, [page]);
  await expect(page.getByTestId('duel.goOn')).toBeVisible();
});

test('a request that is rejected over the duel home is gone from it, and one that is late goes by itself', async ({
  page,
  browser,
  service,
}) => {
  const other = await browser.newPage({ baseURL: service.url });
  await signInBoth(service, page, other);
  await press(other, 'home.feature.challenge');
  await other.getByTestId('duelHome').waitFor();
  // A locator looks afresh at each check, so this one serves for the card's coming and going.
  const request = other.getByTestId('duelCard.requested');
  await search(page);
  await expect(request).toHaveCount(1);
  await press(other, 'challengeRequest.reject');
  await expect(request).toHaveCount(0);

  await page.goBack();
  await press(page, 'duelHome.start');
  // Whoever was rejected is not heard again for five minutes.
  await shift(service, 301_000, [page, other]);
  await press(page, 'category.sports');
  await press(page, 'duelCategories.start');
  await expect(other.getByTestId('challengeRequest')).toBeVisible();
  // Whoever goes on searching asks again.
  await shift(service, 61_000, [page, other]);
  await expect(other.getByTestId('challengeRequest')).toHaveCount(0);
  await expect(request).toHaveCount(0);
  await other.close();
});

test('a challenge reaches a player who is reading something else', async ({
  page,
  browser,
  service,
}) => {
  const other = await browser.newPage({ baseURL: service.url });
  await signInBoth(service, page, other);
  await press(other, 'home.feature.knockout');
  await search(page);
  await press(other, 'challengeRequest.accept');
  await expect(page.getByTestId('duel.poster')).toContainText('Diya');
  // Each page names the opponent, so the names are crossed.
  await expect(other.getByTestId('duel.poster')).toContainText('Aarav');
  await other.close();
});

test('a friend accepts while the phone sleeps, and the duel is offered to whoever wakes it', async ({
  phone,
  browser,
  service,
}) => {
  const { page } = phone;
  const friend = await browser.newPage({ baseURL: service.url });
  const players = await signInBoth(service, page, friend);
  // A finished duel between the two gives the page a card from which the friend can be challenged
  // directly.
  service.makeQuiz({ mcqType: 'duel', startsInSeconds: -600, players });
  await press(page, 'home.feature.challenge');
  await page.getByTestId('duelCard.finished').getByTestId('duelCard.challenge').first().click();
  await expect(friend.getByTestId('challengeRequest.accept')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('home.feature.challenge')).toBeVisible();
  // The line is lost before the friend accepts, so the page can't hear of it until it wakes. The
  // friend's countdown then shows that the duel exists before the sleep begins.
  await phone.loseLine();
  await press(friend, 'challengeRequest.accept');
  await expect(friend.getByTestId('duel.startsIn')).toBeVisible();
  await phone.sleep(20_000);
  await press(page, 'challengeRequest.join');
  await question(page, 1);
  await friend.close();
});

test('a visitor who wants another character is asked to sign in', async ({ page }) => {
  await visit(page);
  await page.goto('/');
  await press(page, 'home.feature.challenge');
  await press(page, 'duelHome.character');
  await expect(page.getByTestId('askForLogin.login')).toBeVisible();
  await expect(page.getByTestId('characters')).toHaveCount(0);
});

test('where the duels do not come, the way to try again is in sight on a small phone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn(page, diya);
  // Set after signing in, so that only the requests made from here on fail.
  await page.route('**/duel/**', (route) => route.fulfill({ status: 503, json: {} }));
  await page.route('**/response/all/**', (route) => route.fulfill({ status: 503, json: {} }));
  await press(page, 'home.feature.challenge');
  // A ratio of 1 asks for the whole button to be in sight, not just an edge of it.
  await expect(page.getByTestId('failedState.retry')).toBeInViewport({ ratio: 1 });
});
