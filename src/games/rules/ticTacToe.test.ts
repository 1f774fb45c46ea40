/*
 * Runs the rules of the game as pure state changes, without a screen. Boards are written as
 * strings of nine marks, row by row, and a refused move is recognised by the very same object
 * coming back, hence toBe rather than toEqual.
 */
import {
  answer,
  checkWinner,
  chooseCell,
  newGame,
  passTurn,
  type Cells,
  type Game,
} from './ticTacToe';

/**
 * A dot has to become undefined: checkWinner counts truthy cells for a draw, and '.' would pass as
 * taken.
 */
const cellsOf = (marks: string) =>
  [...marks].map((mark) => (mark === '.' ? undefined : mark)) as Cells;

test.each([
  ['XXX.O.O..', 'X'],
  ['XO.XO..O.', 'O'],
  ['XOO.X...X', 'X'],
  ['XXOXO.O..', 'O'],
  ['XOXXOOOXX', 'Draw'],
  ['XOXOXOOXX', 'X'],
  ['XX.OO....', undefined],
])('%s: %s', (marks, winner) => expect(checkWinner(cellsOf(marks))).toBe(winner));

/**
 * chooseCell stops at 'asking' and answer takes nothing but 'asked', so the step between them is
 * set by hand.
 */
const ask = (game: Game, cell: number): Game => ({ ...chooseCell(game, cell), phase: 'asked' });

test('only a right answer claims the cell, a second one changes nothing, and the turn passes', () => {
  const claimed = answer(ask(newGame, 4), true);
  expect(answer(claimed, false)).toBe(claimed);
  const next = passTurn(claimed);
  expect(next).toMatchObject({ phase: 'choosing', currentPlayer: 'O' });
  expect(chooseCell(next, 4)).toBe(next);
  // O misses cell 0, so the board still holds the one X in the middle and the turn goes back to X.
  const missed = passTurn(answer(ask(next, 0), false));
  expect(missed).toMatchObject({ board: cellsOf('....X....'), currentPlayer: 'X' });
});
