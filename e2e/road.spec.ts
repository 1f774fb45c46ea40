import type { Page } from '@playwright/test';
import { answerKey } from '../service/quizzes/madeQuiz/answerKey';
import { lookAgain, press } from './hands';
import { signUp } from './signUp';
import { expect, test } from './test';

const DAY = 24 * 3_600_000;

/** From the first start, past the language and the tour. */
async function arrive(page: Page) {
  await page.goto('/');
  await press(page, 'chooseLanguage.hi');
  await press(page, 'chooseLanguage.continue');
  const tour = page.getByTestId('tour');
  for (const step of [1, 2, 3, 4, 5]) {
    await expect(tour).toContainText(`${step}/5`);
    await tour.click();
  }
  await expect(tour).toHaveCount(0);
}

// The whole life of a new player.
test.slow();

test('a newcomer registers from Home, plays, and finds the result the next day', async ({
  page,
  service,
}) => {
  service.reset();
  const { mcqId } = service.makeQuiz({ startsInSeconds: 250, questionCount: 2 });
  const quiz = service.world.quizzes.byId.get(mcqId);
  if (!quiz) throw new Error('no quiz');
  const { startsAt } = quiz;
  const countAnswers = () => service.world.quizzes.entries.get(mcqId)?.[0].answers.length;
  const card = page.getByTestId(`quizCard.${mcqId}.button`);
  /** So many seconds after the start, everywhere. Whoever comes back to the app hears of it. */
  const goTo = async (seconds: number) => {
    const time = startsAt + seconds * 1000;
    service.shiftClock(time - Date.now());
    await page.clock.setSystemTime(time);
    await lookAgain(page);
  };

  await page.clock.install();
  await arrive(page);
  await press(page, 'landing.tab.prepare');
  await expect(page.getByTestId('prepare.game.kbc')).toBeVisible();
  await press(page, 'landing.tab.compete');
  await card.click();
  await signUp(page);
  // The way goes on to the quiz that was pressed before.
  await press(page, 'registered.close');
  await card.click();
  await expect(page.getByTestId('lobby.countdown')).toBeVisible();

  for (const [at, { right }] of answerKey(quiz, 'hi').questions.entries()) {
    await goTo(at * 30 + 2);
    await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', `${at + 1}`);
    await page.getByTestId('play.option').getByText(right[0], { exact: true }).click();
    // Only then may the clock jump to the end of the question.
    await expect.poll(countAnswers).toBe(at + 1);
  }
  await goTo(60);
  await page.getByTestId('review.overall.5').click();
  await press(page, 'review.submit');
  await expect(page.getByTestId('leaderboard.ownRow').first()).toContainText('#1');
  await page.goBack();
  // Home has gone on meanwhile: it begins with quizzes to join.
  await expect(page.getByTestId('quizzes.activePrizedQuizzes')).toBeVisible();
  await expect(card).toHaveCount(0);
  // The prize has come meanwhile.
  await expect(page.getByTestId('home.wallet')).toHaveText('₹50');

  service.shiftClock(startsAt + DAY - Date.now());
  await page.reload();
  await press(page, 'landing.tab.activity');
  await press(page, 'activity.tab.completed');
  const result = page.getByTestId(`activity.quiz.${mcqId}`);
  await expect(result).toContainText('#1');
  await press(page, `activity.quiz.${mcqId}.response`);
  await expect(page.getByTestId('response.summary')).toContainText('2/2');
  await page.goBack();
  await press(page, `activity.quiz.${mcqId}.leaderboard`);
  await expect(page.getByTestId('leaderboard.ownRow').first()).toContainText('Tara');
});
