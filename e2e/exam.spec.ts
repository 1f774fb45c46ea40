/*
 * Sits the same exam in three tests: once until its time runs out while calls fail, once with a
 * detour to a lobby and a change of phone, and once with a quiz and a duel in the middle. The
 * right options come from the service's own paper, so the marks at the end can be worked out
 * beforehand. A question is answered in two steps, pick and then next, and several checks depend
 * on what happens between the two. Question numbers start at 1, while the array starts at 0.
 */
import type { Page } from '@playwright/test';
import { examLevelsOf } from '../service/prep/examLevels';
import { press } from './hands';
import { makeQuiz, option } from './liveQuiz';
import { signIn } from './signIn';
import { sitOutDuel } from './sitOutDuel';
import { expect, test } from './test';

const [{ questions }] = examLevelsOf('ssc_cgl_tier_one_general_awareness');

test.beforeEach(({ service }) => service.reset());
test.slow();

/** Picks the right option, or the next one. */
async function pick(page: Page, number: number, isRight = true) {
  const { options, correctOptions } = questions[number - 1];
  const right = options.findIndex(({ optionId }) => optionId === correctOptions[0].optionId);
  // Test ids count from 1, and the wrong choice wraps round. With four options and the right one
  // at index 3, (3 + 1) % 4 is 0, so option 1 is pressed.
  await press(page, `exam.option.${isRight ? right + 1 : ((right + 1) % options.length) + 1}`);
}

const next = (page: Page) => press(page, 'exam.next');
const expectNumber = (page: Page, number: number) =>
  expect(page.getByTestId('exam.number')).toHaveText(`Q ${number}.`);

/** From Home to the first test of the paper. */
async function openTest(page: Page) {
  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.ssc');
  await press(page, 'exam.paper.GA');
  // This waits for the banner to be there, so the helper suits a page that has not closed it
  // before. A second phone, with storage of its own, gets it anew.
  await press(page, 'show.banner.close');
  await press(page, 'ladder.level.1');
}

test('an exam is sat to its last second, whatever the line does, and can be read afterwards', async ({
  page,
  service,
}) => {
  await signIn(page);
  // Without the installed clock the leap to the end of the exam further down could not be made.
  // Until then the page's time runs on by itself.
  await page.clock.install();
  await openTest(page);
  // Two failures in a row bring up the failed state, which then has to be left by its own button.
  service.orderFault({ match: 'ssc/level/detail', status: 500, times: 2 });
  await press(page, 'exam.start');
  await press(page, 'failedState.retry');

  // The service counts it, and its answer gets lost: the same is asked again.
  service.orderFault({ match: 'participate/answer', answerLost: true });
  await pick(page, 1);
  await next(page);
  await expectNumber(page, 2);

  // The player is elsewhere when the service answers.
  service.orderFault({ match: 'participate/answer', delayMs: 1_500 });
  await pick(page, 2, false);
  await next(page);
  await press(page, 'exam.palette');
  await press(page, 'palette.question.5');
  await press(page, 'exam.mark');
  await press(page, 'exam.palette');
  // Questions 1 and 2 count as answered, whether right or wrong, and question 5 is the one marked
  // for review.
  await expect(page.getByTestId('palette.answered')).toContainText('02');
  await expect(page.getByTestId('palette.review')).toContainText('01');
  await press(page, 'palette.close');
  await expectNumber(page, 5);

  // What the service has refused stays picked, and can be taken back.
  service.orderFault({ match: 'participate/answer', refusal: { message: 'Not now' } });
  await pick(page, 5);
  await next(page);
  await expect(page.getByTestId('exam.clear')).toBeEnabled();
  // A refused answer must not lead on to question 6.
  await expectNumber(page, 5);
  await press(page, 'exam.clear');
  await expect(page.getByTestId('exam.clear')).toBeDisabled();

  await press(page, 'exam.submit');
  // Only 1, 2 and 5 have been seen, and 25 - 3 is 22. Question 3 is not among them: the player had
  // gone to the palette before the late answer to 2 could lead there.
  await expect(page.getByTestId('summary.not_visited')).toContainText('22 / 25');
  await press(page, 'summary.cancel');
  // The paper is handed in by the clock and not by the player, so these failures have to be
  // overcome without a press on submit.
  service.orderFault({ match: 'participate/submit', status: 500, times: 2 });
  // 900,000 ms are 15 minutes, enough to use up whatever is left of the exam.
  await page.clock.fastForward(900_000);
  await page.getByTestId('exam.timesUp').waitFor();
  // With 25 questions for 50 marks a right answer brings 2. Question 1 is right and question 2
  // wrong, which costs 0.5, so 1.5 remain. Question 5 was cleared and counts neither here nor
  // among the answered.
  await expect(page.getByTestId('insights.marks')).toHaveText('1.5/50');
  await expect(page.getByTestId('insights.answered')).toContainText('2/25');
  await press(page, 'insights.review');
  await press(page, 'responses.next');
  await expect(page.getByTestId('responses.explanation')).toHaveText(
    questions[1].answerExplanation,
  );
  // Screens below stay in the page with their own back buttons, and the last one belongs to the
  // top screen. The responses have to be gone before the next press, or it could hit the same
  // button again.
  await page.getByTestId('topBar.back').last().click();
  await page.getByTestId('responses.next').waitFor({ state: 'detached' });
  await page.getByTestId('topBar.back').last().click();
  await press(page, 'exam.paper.GA');
  await expect(page.getByTestId('ladder.level.2')).toHaveAttribute('aria-current', 'step');
});

/** In seconds. */
async function readTimeLeft(page: Page) {
  // Anything but digits is dropped from the minutes, so "14:05" gives 60 * 14 + 5 = 845. The
  // seconds are not stripped and have to be plain digits.
  const [minutes, seconds] = (await page.getByTestId('exam.clock').innerText()).split(':');
  return 60 * Number(minutes.replace(/\D/g, '')) + Number(seconds);
}

test('an exam that is left for a quiz, by a slip or for another phone waits with all answers', async ({
  page,
  browser,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 1 });
  await signIn(page);
  await openTest(page);
  await press(page, 'exam.start');
  for (const number of [1, 2]) {
    await pick(page, number);
    await next(page);
    // Waiting for the new number keeps the next pick from landing on the options of the question
    // before.
    await expectNumber(page, number + 1);
  }
  // The player is called to a quiz, looks in, and comes back.
  await quiz.goTo(1, -29, [page]);
  await press(page, 'challengeRequest.join');
  await page.getByTestId('lobby.countdown').waitFor();
  await page.goBack();
  await pick(page, 3);
  await next(page);
  await expectNumber(page, 4);

  const timeLeft = await readTimeLeft(page);
  await page.goBack();
  await press(page, 'ladder.level.1');
  await press(page, 'exam.start');
  await expectNumber(page, 4);
  // An exam that started over would show more time than before. Equal is allowed, as both looks
  // may fall within the same second.
  expect(await readTimeLeft(page)).toBeLessThanOrEqual(timeLeft);

  // This page gets a browser context of its own, so nothing stored on the first phone can help it.
  // Whatever it shows of the exam has come from the service.
  const other = await browser.newPage({ baseURL: service.url });
  const close = other.getByTestId('challengeRequest.close');
  // The quiz is still calling its player, and the request may cover the second phone at any
  // moment. The handler closes it whenever it is in the way of a step.
  await other.addLocatorHandler(close, () => close.click());
  await signIn(other);
  await openTest(other);
  await press(other, 'exam.start');
  await expectNumber(other, 4);
  expect(await readTimeLeft(other)).toBeLessThan(900);
  await press(other, 'exam.submit');
  await press(other, 'summary.submit');
  // Three right answers at 2 marks each, all given on the first phone.
  await expect(other.getByTestId('insights.marks')).toHaveText('6/50');
  await other.close();
});

test('an exam that is left for a quiz and then for a duel goes on with all answers and the time that was left', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 1 });
  const userId = await signIn(page);
  await openTest(page);
  await press(page, 'exam.start');
  for (const number of [1, 2]) {
    await pick(page, number);
    await next(page);
    await expectNumber(page, number + 1);
  }
  // Picked, but not yet followed by next. The pick has to outlast both the quiz and the duel,
  // since next is pressed only after them and without picking again.
  await pick(page, 3);
  await quiz.goTo(1, -29, [page]);
  await page.getByTestId('challengeRequest.join').waitFor();
  // To the page the leap is a sleep, in which the test went on.
  await expect.poll(() => readTimeLeft(page)).toBeLessThan(720);
  // Read after the leap has reached the exam's clock; an earlier reading would be too high for the
  // comparison after the duel.
  const timeLeft = await readTimeLeft(page);
  await press(page, 'challengeRequest.join');
  await page.getByTestId('lobby.countdown').waitFor();
  await quiz.goTo(1, 1, [page]);
  await option(page, quiz.questions[0].right[0]).click();
  await quiz.goTo(2, 0, [page]);
  await page.getByTestId('play.end').waitFor();
  await page.goBack();

  await expectNumber(page, 3);
  await sitOutDuel(page, service, userId);

  await expectNumber(page, 3);
  // Quiz and duel together may cost the exam less than a minute, so its time must not run on while
  // the player is away.
  expect(await readTimeLeft(page)).toBeGreaterThan(timeLeft - 60);
  await next(page);
  await expectNumber(page, 4);
  await press(page, 'exam.submit');
  await press(page, 'summary.submit');
  await expect(page.getByTestId('insights.marks')).toHaveText('6/50');
});
