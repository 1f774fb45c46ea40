/*
 * Plays the game of tic-tac-toe against a mocked question service, to pin down how it deals with
 * pages that fail, end or arrive late. Each test queues the replies in the order in which they
 * will be asked for, presses cells, and then compares the requested page numbers. Timers are fake,
 * so the pause after an answer passes at once.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { practiceGamesService } from '../practiceGamesService';
import { createTicTacToeGame } from './ticTacToeGame';

const success = { code: 200, status: 'success' };
const right = { optionId: 'right', optionString: 'Yes' };
const wrong = { optionId: 'wrong', optionString: 'No' };

const question = (questionString: string) => ({
  questionString,
  options: [wrong, right],
  correctOptions: [right],
});
const page = (...names: string[]) => ({
  ...success,
  data: { gameQuestions: names.map(question) },
});

const fetch = jest.spyOn(practiceGamesService, 'getTicTacToeQuestions');
/**
 * With no time given it still lets pending promises settle, which is how the request made by
 * `start` gets its reply before the first press.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a page that did not come is asked for again, and the next one claims the cell that was pressed', async () => {
  // The first failure meets the request of `start`, the second that of the first press. That press
  // therefore ends in `choosing` again, with the cell still free.
  fetch.mockResolvedValueOnce({ code: 500, status: 'failure' });
  fetch.mockResolvedValueOnce({ code: 500, status: 'failure' });
  fetch.mockResolvedValueOnce(page('one'));
  fetch.mockResolvedValueOnce(page('two'));
  const game = createTicTacToeGame(createLifetime());
  const now = () => game.play.get();
  game.start();
  await pass();
  await game.handleCellPress(4);
  expect(now().phase).toBe('choosing');
  await game.handleCellPress(4);
  expect(now()).toMatchObject({ phase: 'asked', turn: { question: { questionString: 'one' } } });

  game.handleAnswer(right);
  // The second answer comes while the verdict is shown and must change nothing: the cell stays
  // with X.
  game.handleAnswer(wrong);
  await pass(2_000);
  expect(now()).toMatchObject({ phase: 'choosing', currentPlayer: 'O' });
  expect(now().board[4]).toBe('X');

  await game.handleCellPress(0);
  expect(now().turn?.question.questionString).toBe('two');
  game.handleAnswer(right);
  expect(now().board[0]).toBe('O');
  // A failed page keeps its number, so 1 is asked for three times. It moves on to 2 when 'one' has
  // come.
  expect(fetch.mock.calls.map(([number]) => number)).toEqual([1, 1, 1, 2]);
});

test('after the last page the questions begin anew', async () => {
  // Drops the calls recorded so far, so that the list at the end holds the requests of this game
  // alone.
  fetch.mockReset();
  fetch.mockResolvedValueOnce(page('one'));
  // An empty page 2 marks the end. The supply goes back to page 1 within the same press, so the
  // player waits once and sees no failure.
  fetch.mockResolvedValueOnce(page());
  fetch.mockResolvedValueOnce(page('one again'));
  const game = createTicTacToeGame(createLifetime());
  game.start();
  await pass();
  await game.handleCellPress(0);
  game.handleAnswer(wrong);
  await pass(2_000);
  await game.handleCellPress(0);
  expect(game.play.get().turn?.question.questionString).toBe('one again');
  expect(fetch.mock.calls.map(([number]) => number)).toEqual([1, 2, 1]);
});
