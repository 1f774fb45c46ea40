/*
 * Plays whole quizzes in the browser and checks what players see when a quiz ends, is moved or is
 * called off. Most journeys make a quiz, sign in, open its card and let goTo set the service's
 * clock, after which the pages look again, so nobody waits for real minutes. An answer has to
 * reach the service before the clock moves on, or it would come too late for its question. Tests
 * read and change the service's world directly, which is why it is reset before each of them.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { press } from './hands';
import { makeQuiz, option, question, result } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => service.reset());
test.slow();

/** A friend's message with a link, pressed while the app is open. */
const openLink = (page: Page, path: string) =>
  page.evaluate(
    (address) => dispatchEvent(new CustomEvent('vornelle:link', { detail: address })),
    new URL(path, page.url()).href,
  );

test("a knockout is won although a friend's link to it was opened in the middle", async ({
  page,
  browser,
  service,
}) => {
  const quiz = makeQuiz(service, {
    mcqType: 'knockout',
    questionCount: 3,
    prizePoolDistributionInfo: { '1': 100 },
  });
  // The first right answer of questions 1 and 2. Question 3 needs none, because the knockout is
  // decided before it comes.
  const [first, second] = quiz.questions.map(({ right }) => right[0]);
  const other = await browser.newPage({ baseURL: service.url });
  const players = await Promise.all([signIn(page, aarav), signIn(other, diya)]);
  await Promise.all([quiz.open(page), quiz.open(other)]);
  await quiz.goTo(1, 2, [page, other]);
  await Promise.all([question(page, 1), question(other, 1)]);
  await Promise.all([option(page, first).click(), option(other, first).click()]);
  for (const player of players) {
    // Both answers must be with the service before goTo jumps to the next question, 300 seconds
    // on.
    await expect.poll(() => quiz.answersOf(player)).toHaveLength(1);
  }

  await quiz.goTo(2, 2, [page, other]);
  await Promise.all([question(page, 2), question(other, 2)]);
  await openLink(page, `/quiz/${quiz.mcqId}?action=mcq-detail`);
  await press(page, 'quizDetail.button');
  await question(page, 2);
  // Diya leaves question 2 unanswered, so Aarav alone gets through it and ends at #1.
  await option(page, second).click();
  await expect.poll(() => quiz.answersOf(players[0])).toHaveLength(2);
  // With result at 291.5, the clock stands 591.5 seconds after the start, within the last nine
  // seconds of question 2.
  await quiz.goTo(2, result, [page, other]);
  await expect(page.getByTestId('play.correct')).toBeVisible();
  await expect(page.getByTestId('play.end')).toContainText('You are one of them', {
    timeout: 15_000,
  });
  const outcome = page.getByTestId('play.ownResult');
  await expect(outcome).toContainText('#1', { timeout: 15_000 });
  await expect(outcome).toContainText('₹100');
  await other.close();
});

test('the winner reads the prize that is paid, also when places were taken until the end', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, {
    questionCount: 1,
    overallPrizePoolInInr: 500,
    prizePoolDistributionInfo: { '1': 100 },
    maxAllowedRegistrations: 10,
  });
  await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  const entries = service.world.quizzes.entries.get(quiz.mcqId) ?? [];
  // Seven copies of the second entry under new ids, late0 to late6. With the two demo players nine
  // of ten places are taken, and the prize comes to 500 × 9 / 10 = ₹450.
  const late = Array.from({ length: 7 }, (_, at) => ({ ...entries[1], userId: `late${at}` }));
  service.world.quizzes.entries.set(quiz.mcqId, [...entries, ...late]);
  await option(page, quiz.questions[0].right[0]).click();
  // The quiz has one question, so second 0 of question 2 is its very end, 300 seconds after the
  // start.
  await quiz.goTo(2, 0, [page]);
  await expect(page.getByTestId('play.ownResult')).toContainText('₹450');
  await quiz.goTo(2, 5, [page]);
  await page.goto('/');
  // The ₹500 that the wallet held before, and the ₹450 of the prize.
  await expect(page.getByTestId('home.wallet')).toHaveText('₹950');
});

test('whoever looks at something else as the quiz ends finds the result when they are back', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const quiz = makeQuiz(service, { questionCount: 1 });
  await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  await option(page, quiz.questions[0].right[0]).click();
  await openLink(page, `/quiz/${quiz.mcqId}?action=mcq-detail`);
  await quiz.goTo(2, 0, [page]);
  // Attached, not visible: the screen that the link opened lies over the result.
  await expect(page.getByTestId('play.ownResult')).toBeAttached();
  await phone.pass(12_000);
  await page.goBack();
  await expect(page.getByTestId('play.ownResult')).toContainText('₹50');
  // The twelve seconds spent under the other screen must not count. The review is asked for only
  // once the result itself has been in view for a while.
  await expect(page.getByTestId('review.submit')).toHaveCount(0);
  await phone.pass(8_000);
  await expect(page.getByTestId('review.submit')).toBeVisible();
});

test('a quiz that another one was opened over goes on with its own questions', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 2 });
  const other = makeQuiz(service, { questionCount: 2, kinds: ['slider'] });
  const playerId = await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  await question(page, 1);
  await openLink(page, `/quiz/${other.mcqId}?action=mcq-detail`);
  await press(page, 'challengeRequest.join');
  // Only the second quiz has sliders, so this tells that it is the one on top.
  await expect(page.getByTestId('play.slider.number')).toBeVisible();
  // Both quizzes were made to start at about the same time, so one move of the clock takes both to
  // question 2, and two screens show it.
  await quiz.goTo(2, 2, [page]);
  const second = page.locator('[data-testid="play.progress"][aria-valuenow="2"]');
  await expect(second).toHaveCount(2);
  await page.goBack();
  await press(page, 'topBar.back');
  await option(page, quiz.questions[1].right[0]).click();
  // The index counts from 0, so question 2 has index 1. Question 1 was never answered here, hence
  // the look at the last answer and not at how many there are.
  await expect
    .poll(() => quiz.answersOf(playerId)?.at(-1))
    .toMatchObject({ index: 1, isRight: true });
});

test('players in the lobby follow a quiz that operators move, and read that it was', async ({
  page,
  service,
}) => {
  const { mcqId, open } = makeQuiz(service, { questionCount: 1 });
  /** Whoever comes back to the app reads anew at once; the others soon after. */
  const lookAgain = () => page.evaluate(() => dispatchEvent(new Event('online')));
  await signIn(page);
  await open(page);
  const countdown = page.getByTestId('lobby.countdown');
  await expect(countdown).toHaveText(/^2\d\ds$/);
  service.changeQuiz({ mcqId, startsInSeconds: 900 });
  await lookAgain();
  await expect(page.getByTestId('snackbar')).toContainText('This quiz was postponed.');
  // Takes 800s to 899s. A lobby that still says 900s fails at first, and the expectation tries
  // again until a second has passed.
  await expect(countdown).toHaveText(/^8\d\ds$/);
  service.changeQuiz({ mcqId, startsInSeconds: 2 });
  await lookAgain();
  await expect(page.getByTestId('play.progress')).toBeVisible();
});

test('a quiz that is called off while it is played says so', async ({ page, service }) => {
  const quiz = makeQuiz(service, { questionCount: 2 });
  await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  await question(page, 1);
  service.changeQuiz({ mcqId: quiz.mcqId, isCancelled: true });
  // The cancellation comes first, because goTo ends by making the page look again, and that look
  // has to find it.
  await quiz.goTo(2, 2, [page]);
  await expect(page.getByText(`${quiz.title}: Cancelled`)).toBeVisible();
  await press(page, 'lobby.goBack');
  await expect(page.getByTestId('landing')).toBeVisible();
});
