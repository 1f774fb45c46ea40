import { demoPlayers } from '../service/accounts/demoPlayers';
import { levelsOf } from '../service/games/library';
import { openRun, progressOf } from '../service/games/progress';
import { answerTo, fill, logIn, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

const [first, second] = levelsOf('true_and_false')[0].questions;

test('a visitor swipes, goes on after a restart, signs in, and comes back to the level from its card', async ({
  page,
  service,
}) => {
  service.reset();
  const place = page.getByTestId('statements.place');
  const question = page.getByTestId('statements.question');
  const zelks = page.getByTestId('statements.zelks');
  const count = levelsOf('true_and_false')[0].questions.length;
  const openLevel = () => press(page, 'ladder.level.1');

  await visit(page);
  await page.goto('/');
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.game.trueOrFalse');
  await openLevel();
  await expect(question).toHaveText(first.questionString, { timeout: 15_000 });
  const card = await page.getByTestId('statements.card').boundingBox();
  if (!card) throw new Error('no card');
  const [x, y] = [card.x + card.width / 2, card.y + card.height / 3];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + (first.answer === 'TRUE' ? 150 : -150), y, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByTestId('statements.right')).toBeVisible();

  await page.reload();
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.game.trueOrFalse');
  await openLevel();
  await expect(place).toContainText(`2 / ${count}`);
  await expect(question).toHaveText(second.questionString);
  await press(page, 'statements.reveal_answer');
  await press(page, 'askForLogin.login');
  await logIn(page, demoPlayers[0]);

  // What a visitor has answered stays on the phone: the player begins.
  await openLevel();
  await expect(question).toHaveText(first.questionString, { timeout: 15_000 });
  await expect(zelks).toHaveText(/\d/);
  const before = Number(await zelks.textContent());
  await press(page, 'statements.reveal_answer');
  await expect(place).toContainText(`2 / ${count}`);
  await expect(zelks).toHaveText(String(before - 5));
  await press(page, 'statements.close');
  await press(page, 'topBar.back');
  await press(page, 'tierChange.close');
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.resume.trueOrFalse');
  await expect(place).toContainText(`2 / ${count}`);
  await expect(page.getByTestId('statements.lesson')).toHaveCount(0);
});

test('two players share a phone, and a page of questions that got lost is asked for again', async ({
  page,
  service,
}) => {
  service.reset();
  await visit(page);
  await page.goto('/');
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.game.ttt');
  await fill(page, 'ticTacToe.player.X', 'Meera');
  const calls = '**/tic-tac-toe/fetch*';
  await page.route(calls, (route) => route.abort());
  await press(page, 'ticTacToe.startGame');
  await press(page, 'ticTacToe.cell.4');
  await expect(page.getByTestId('snackbar')).toBeVisible();
  await page.unroute(calls);
  await press(page, 'ticTacToe.cell.4');
  await page.getByTestId('ticTacToe.option').first().dblclick();
  await expect(page.getByTestId('ticTacToe.verdict')).toBeVisible();
  await expect(page.getByTestId('ticTacToe.turn.O')).toBeVisible();
});

test('the game that was just begun is the first to go on with', async ({ page, service }) => {
  service.reset();
  const userId = await signIn(page);
  for (const type of ['guess_the_antonym', 'guess_the_movie', 'guess_the_country'] as const) {
    openRun(progressOf(service.world, userId, type), type, levelsOf(type)[0]);
  }
  await press(page, 'landing.tab.practice');
  await expect(page.getByTestId('practice.resume.guessTheMovie')).toBeVisible();
  await press(page, 'practice.game.trueOrFalse');
  const begun = answerTo(page, /participate\/init/);
  await press(page, 'ladder.level.1');
  await expect(page.getByTestId('statements.place')).toBeVisible();
  await begun;
  await press(page, 'statements.close');
  await press(page, 'topBar.back');
  await expect(page.getByTestId('practice.resume.trueOrFalse')).toBeInViewport({ ratio: 0.9 });
});
