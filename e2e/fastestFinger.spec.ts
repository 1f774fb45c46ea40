/*
 * Puts the four questions of the first level in order, with calls that fail, get lost or come
 * late. The right order is read from the service's own level, so the page and the expectation
 * share one source. The first test follows the progress from question to question until level 2
 * opens. The second lets an answer arrive after the player has gone to a lobby, where it may count
 * but must not move the screen.
 */
import type { Page } from '@playwright/test';
import { fingerLevels } from '../service/prep/fingerLevels';
import { press } from './hands';
import { makeQuiz } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

const [{ questions }] = fingerLevels;

test.beforeEach(({ service }) => service.reset());
test.slow();

/** Presses the options in their right order, or the other way round. */
async function order(page: Page, number: number, isRight = true) {
  const { options, correctOptions } = questions[number - 1];
  // Turns the right order into places on the screen, counted from 1. If options A, B, C, D belong
  // in the order C, A, D, B, this gives 3, 1, 4, 2, and the wrong way round 2, 4, 1, 3.
  const places = correctOptions.map((right) => options.indexOf(right) + 1);
  if (!isRight) places.reverse();
  for (const place of places) await press(page, `finger.option.${place}`);
}

test('a level is put in order, whatever the line does, and the next one opens', async ({
  page,
  service,
}) => {
  await signIn(page);
  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.fastestFinger');
  await press(page, 'ladder.level.1');
  await press(page, 'finger.question.1');
  await order(page, 1, false);
  await page.getByTestId('finger.ok').dblclick();
  await expect(page.getByTestId('finger.reveal')).toContainText('0 / 5');
  await press(page, 'finger.tryAgain');
  // The service counts it, and its answer gets lost: the same is asked again.
  service.orderFault({ match: 'participate/answer', answerLost: true });
  await order(page, 1);
  await press(page, 'finger.ok');

  await order(page, 2);
  // Answered in the browser, so every try fails for as long as the route stands, however often the
  // page asks. It has to be lifted before the answer is sent again.
  await page.route('**/participate/answer', (route) => route.fulfill({ status: 500, json: {} }));
  await press(page, 'finger.ok');
  await page.getByTestId('finger.sendAgain').waitFor();
  await page.unroute('**/participate/answer');
  await press(page, 'finger.sendAgain');

  // The options of question 3 show that the second sending got through; closing earlier could
  // leave the progress at 1.
  await page.getByTestId('finger.option.1').waitFor();
  await press(page, 'show.close');
  await expect(page.getByTestId('finger.progress')).toHaveText('2/4 Completed');
  await press(page, 'finger.question.1');
  await expect(page.getByTestId('finger.ok')).toBeDisabled();
  await press(page, 'show.close');
  // Question 4 is done before 3, so the level has to be completed by a question that is not its
  // last.
  await press(page, 'finger.question.4');
  await order(page, 4);
  await press(page, 'finger.ok');
  await press(page, 'finger.question.3');
  await order(page, 3);
  await press(page, 'finger.ok');
  await expect(page.getByTestId('finger.progress')).toHaveText('4/4 Completed');
  await page.goBack();
  await expect(page.getByTestId('ladder.level.2')).toHaveAttribute('aria-current', 'step');
});

test('an order that is counted while the player is in a lobby does not close that', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 1 });
  await page.clock.install();
  await signIn(page);
  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.fastestFinger');
  await press(page, 'ladder.level.1');
  await press(page, 'finger.question.4');
  await order(page, 4);
  service.orderFault({ match: 'participate/answer', delayMs: 9_000 });
  // Set up before the press, as a reply that came before the waiting began would be missed.
  const reply = page.waitForResponse(/participate\/answer/);
  await press(page, 'finger.ok');
  await quiz.goTo(1, -29, [page]);
  await press(page, 'challengeRequest.join');
  await page.getByTestId('lobby.countdown').waitFor();
  await reply;
  // Gives the page time to act on the late answer. A timer that closes the question's screen would
  // fire now and take the lobby with it.
  await page.clock.runFor(3_000);
  await page.getByTestId('lobby.countdown').waitFor();
  await page.goBack();
  await expect(page.getByTestId('finger.progress')).toHaveText('1/4 Completed');
});
