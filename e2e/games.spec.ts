/*
 * Plays the word game as a visitor and as a signed-in player, spelling answers taken from the
 * service's own library. The first test is about progress, which outlives a reload but stays
 * behind when the visitor signs in. The second follows the Zelks through hints, wins and failing
 * calls, and ends on Home, where the same balance has to appear. Both enter by the ladder of
 * levels, then the grid of questions, then the letters.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { levelsOf } from '../service/games/library';
import { logIn, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(({ service }) => service.reset());
test.slow();

const levels = levelsOf('guess_the_synonym');

async function openLadder(page: Page) {
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.game.synonyms');
}

/** Taps the letters of the question on show. */
async function spell(page: Page, answer: string) {
  // A letter can be on several tiles, and a click on more than one match would fail, so the first
  // is taken.
  for (const letter of answer) await page.getByTestId(`letters.tile.${letter}`).first().click();
}

/** Answers the questions of a level one after the other. */
async function play(
  page: Page,
  quizLevel: number,
  from = 1,
  to = levels[quizLevel - 1].questions.length,
) {
  const { questions } = levels[quizLevel - 1];
  // Only the first question is chosen from the grid; after each win the page goes on by itself.
  // play(page, 1, 5) therefore presses question 5 and spells on to the tenth.
  await press(page, `grid.question.${from}`);
  for (let number = from; number <= to; number += 1) {
    // Letters tapped too early would go to the question before, so the new place has to be on show
    // first.
    await expect(page.getByTestId('letters.place')).toHaveText(`${number} / ${questions.length}`);
    await spell(page, questions[number - 1].answer);
    await expect(page.getByTestId('letters.won')).toBeVisible();
  }
}

test('a visitor plays the first level, also after a restart, and signs in for the second', async ({
  page,
}) => {
  await visit(page);
  await page.goto('/');
  await openLadder(page);
  await press(page, 'ladder.level.1');
  await play(page, 1, 1, 4);
  await page.reload();
  await openLadder(page);
  // The four answers have to come from what the browser kept, as nobody is signed in.
  await expect(page.getByTestId('ladder.level.1')).toContainText('4/10');
  await press(page, 'ladder.level.1');
  await play(page, 1, 5);
  // After the last question its grid is there again.
  await expect(page.getByTestId('letters')).toHaveCount(0);
  await page.goBack();
  await press(page, 'ladder.level.2');
  await press(page, 'askForLogin.login');
  await logIn(page, demoPlayers[0]);
  await expect(page.getByTestId('header.zelks')).toHaveText('120');
  // What the visitor solved is not carried over to the account, which has its own progress.
  await expect(page.getByTestId('ladder.level.1')).toContainText('0/10');
});

test('a player wins and spends Zelks, whatever the line does, and Home agrees', async ({
  page,
  service,
}) => {
  await signIn(page);
  await openLadder(page);
  await press(page, 'ladder.level.1');
  const [{ questions }] = levels;
  const zelks = page.getByTestId('letters.zelks');
  await press(page, 'grid.question.1');
  // A press before the prices are there only brings them.
  const revealLetter = page.getByTestId('letters.reveal_letter');
  await expect(revealLetter).toContainText('3');
  // The double click has to be charged once. From the 120 that the first test sees, 3 for the
  // letter and 3 for the removal leave 114.
  await revealLetter.dblclick();
  await press(page, 'letters.remove_letters');
  await expect(zelks).toHaveText('114');
  // The service counts it, and its answer gets lost: the same is asked again.
  service.orderFault({ match: 'participate/answer', answerLost: true });
  // The hint has already put the first letter in place, so only the rest is spelled.
  await spell(page, questions[0].answer.slice(1));
  await expect(page.getByTestId('letters.won')).toBeVisible();
  // A win brings 1, and asking again after the lost answer must not bring it twice.
  await expect(zelks).toHaveText('115');

  await expect(page.getByTestId('letters.place')).toHaveText('2 / 10');
  await page.route('**/participate/answer', (route) => route.fulfill({ status: 500, json: {} }));
  await spell(page, questions[1].answer);
  await expect(page.getByTestId('letters.sendAgain')).toBeVisible();
  // While the answer can't be delivered, the win must not be paid on the page either.
  await expect(zelks).toHaveText('115');
  await page.unroute('**/participate/answer');
  await press(page, 'letters.sendAgain');
  await expect(page.getByTestId('letters.won')).toBeVisible();
  await press(page, 'letters.close');
  await expect(page.getByTestId('grid.progress')).toHaveText('2/10 Completed');
  await page.goBack();
  await page.goBack();
  await press(page, 'landing.tab.compete');
  // 114 and two wins of 1 each. Home has to show it without a reload.
  await expect(page.getByTestId('home.zelks')).toHaveText('116');
});
