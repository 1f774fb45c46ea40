/*
 * Plays the quiz show's ladder of questions and checks how progress is kept between the page and
 * the service. The helpers come in two kinds: some press through the page, while `climb` writes a
 * run straight into the service as if it had been played. Writing while the page is already open
 * is how a second phone is imitated. The marked rung shows which question the app believes comes
 * next.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { progressOf } from '../service/prep/progress';
import { showLevels } from '../service/prep/showLevels';
import type { Service } from '../service/startService';
import { press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

const [{ questions, quizLevel }] = showLevels;

test.beforeEach(({ service }) => {
  service.reset();
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  // Of a higher rating the app would tell first.
  if (player) player.rating = 900;
});
test.slow();

async function openShow(page: Page) {
  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.kbc');
  await press(page, 'show.banner.close');
}

/** Presses the first option that is right, or wrong. */
async function pick(page: Page, rung: number, isRight: boolean) {
  // Rungs count from 1 and questions from 0, so rung 15 is `questions[14]`.
  const { options, correctOptions } = questions[rung - 1];
  const right = correctOptions[0].optionId;
  // The comparison serves both wishes: for a wrong pick it finds the first option whose id differs
  // from the right one. The places in the test ids count from 1, hence the addition below.
  const place = options.findIndex(({ optionId }) => (optionId === right) === isRight);
  await press(page, `show.option.${place + 1}`);
}

async function answer(page: Page, rung: number, isRight = true) {
  await press(page, `show.rung.${rung}`);
  await pick(page, rung, isRight);
  await press(page, 'show.goOn');
}

/** Lets the player have answered the lower rungs. */
function climb({ world }: Service, userId: string, rungs: number) {
  // The run is replaced as a whole, along with any answers and lifelines it held. With 14 rungs,
  // questions 1 to 14 count as right and the 15th is next.
  progressOf(world, userId, 'kaun_banega_crorepati').runs[quizLevel] = {
    answers: questions.slice(0, rungs).map(({ questionId, correctOptions }) => ({
      questionId,
      optionIds: correctOptions.map(({ optionId }) => optionId),
      isRight: true,
      timeTaken: 5000,
    })),
    lifelines: [],
  };
}

/** From the money ladder to the levels. */
async function leaveLadder(page: Page) {
  // More than one top bar can be in the page while screens lie on each other; the last is taken as
  // the ladder's. Waiting until the ladder is gone keeps later presses off a screen that is
  // leaving.
  await page.getByTestId('topBar.back').last().click();
  await page.getByTestId('show.ladder').waitFor({ state: 'detached' });
}

const marked = (page: Page) => page.locator('[data-testid^="show.rung"][aria-current=step]');

test('the last rungs of a ladder are won, and the next level opens', async ({ page, service }) => {
  // Signing in comes first because it yields the user id, and the run must be in place before the
  // show is opened.
  climb(service, await signIn(page), 14);
  await openShow(page);
  await press(page, 'show.level.1');
  await expect(marked(page)).toHaveText(/₹1,00,00,000/);
  await answer(page, 15);
  await expect(page.getByTestId('show.amount')).toHaveText('₹1,00,00,000');
  await press(page, 'show.next');
  await answer(page, 16);
  await expect(page.getByTestId('show.amount')).toHaveText('₹7,00,00,000');
  await press(page, 'show.close');
  await page.getByTestId('show.rung.16').waitFor();
  // With the last rung won, no question is next and no rung is marked.
  await expect(marked(page)).toHaveCount(0);
  await leaveLadder(page);
  await expect(page.getByTestId('show.level.2')).toHaveAttribute('aria-current', 'step');
});

test('a player who is cut off goes on where they were, and begins anew after a wrong answer', async ({
  page,
  service,
}) => {
  await signIn(page);
  await openShow(page);
  await press(page, 'show.level.1');
  // The answer counts although its receipt gets lost.
  service.orderFault({ match: 'participate/answer', answerLost: true });
  await answer(page, 1);
  await press(page, 'show.next');
  await press(page, 'show.rung.2');
  await page.getByTestId('show.option.1').waitFor();
  // The app is cut off with the second question open and unanswered.
  await page.reload();

  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.kbc');
  await press(page, 'show.level.1');
  // The lost receipt did not undo the first answer: the service counted it, so the second rung is
  // next.
  await expect(marked(page)).toHaveText(/₹2,000/);
  await press(page, 'show.rung.1');
  await page.getByTestId('show.card.answered').waitFor();
  await press(page, 'show.close');
  // A service that is broken has not refused: the pick stays, and is sent again.
  service.orderFault({ match: 'participate/answer', status: 500, times: 5 });
  await press(page, 'show.rung.2');
  await pick(page, 2, false);
  // The button to send again shows that the wrong pick was neither dropped nor taken as answered.
  await page.getByTestId('show.sendAgain').waitFor();
  await press(page, 'show.goOn');
  // The player falls at the second rung and keeps the ₹1,000 of the first.
  await expect(page.getByTestId('show.amount')).toHaveText('₹1,000');
  await press(page, 'show.close');
  await press(page, 'show.level.1');
  // The run is over, so the ladder starts again from the first rung.
  await expect(marked(page)).toHaveText(/₹1,000/);
  await answer(page, 1);
  await press(page, 'show.next');
  await expect(marked(page)).toHaveText(/₹2,000/);
  await leaveLadder(page);
  await press(page, 'topBar.back');
  await expect(page.getByTestId('prepare.game.kbc')).toBeVisible();
});

test('a run that was lost on another phone begins anew here', async ({ page, service }) => {
  const userId = await signIn(page);
  climb(service, userId, 2);
  await openShow(page);
  await press(page, 'show.level.1');
  await expect(marked(page)).toHaveText(/₹3,000/);
  // The third question is now answered on the service while this page still shows it as next. The
  // answer is turned into a wrong one below, which ends the run.
  climb(service, userId, 3);
  const { options, correctOptions } = questions[2];
  const wrong = options.find(({ optionId }) => optionId !== correctOptions[0].optionId);
  const [run] = Object.values(progressOf(service.world, userId, 'kaun_banega_crorepati').runs);
  Object.assign(run.answers[2], { optionIds: [wrong?.optionId], isRight: false });
  // What was read a moment ago is not read again.
  await expect(async () => {
    await leaveLadder(page);
    await press(page, 'show.level.1');
    // The short timeout makes a stale reading fail quickly, so that the ladder is left and entered
    // again until the new state is read.
    await expect(marked(page)).toHaveText(/₹1,000/, { timeout: 1_000 });
  }).toPass();
  await answer(page, 1);
  await press(page, 'show.next');
  await expect(marked(page)).toHaveText(/₹2,000/);
});

test('a question has one answer: another one from a second phone is refused, and the player hears why', async ({
  page,
  service,
}) => {
  const userId = await signIn(page);
  climb(service, userId, 1);
  await openShow(page);
  await press(page, 'show.level.1');
  await press(page, 'show.rung.2');
  // The question is already open here when the other phone's right answer arrives at the service,
  // so the wrong pick comes second.
  climb(service, userId, 2);
  await pick(page, 2, false);
  await expect(page.getByTestId('snackbar')).toContainText('Your first answer counts');
  await press(page, 'show.level.1');
  // The third rung is next: the right answer stood, and the late wrong one did not end the run.
  await expect(marked(page)).toHaveText(/₹3,000/);
});

test('a set opens its levels at once, is paid once, and is not offered again', async ({
  page,
  service,
}) => {
  const userId = await signIn(page);
  await openShow(page);
  await press(page, 'show.level.3');
  await press(page, 'setPurchase.choose');
  service.orderFault({ match: 'set/new/buy', answerLost: true });
  // Two things could charge twice here: the double click, and a repeat after the receipt is lost.
  await page.getByTestId('payment.pay').dblclick();
  await press(page, 'setPurchase.close');
  await expect(page.getByTestId('show.level.15')).toHaveText('15');
  // The set reaches as far as level 15; the level after it shows no number.
  await expect(page.getByTestId('show.level.16')).toHaveText('');
  await press(page, 'header.buySets');
  await expect(page.getByTestId('setPurchase.set.25')).toBeVisible();
  await expect(page.getByTestId('setPurchase.set.15')).toHaveCount(0);
  await press(page, 'setPurchase.later');
  // Spending is stored as negative amounts, so money that came in is left out before the purchases
  // are counted.
  const paid = service.world.money.wallets.get(userId)?.filter(({ amount }) => amount < 0);
  expect(paid?.filter(({ flow }) => flow === 'quiz_set_purchase')).toHaveLength(1);
});
