export type Mark = 'X' | 'O';

/** Nine cells, row by row. */
export type Cells = readonly (Mark | undefined)[];

export const noMarks: Cells = Array.from({ length: 9 }, () => undefined);

const rows = [
  [0, 1, 2],
  [3, 4, 5],
  [6, 7, 8],
];
const columns = rows.map((_, column) => rows.map((row) => row[column]));
const lines = [...rows, ...columns, [0, 4, 8], [2, 4, 6]];

export function checkWinner(cells: Cells): Mark | 'Draw' | undefined {
  const line = lines.find(([one, two, three]) => {
    const mark = cells[one];
    return mark && mark === cells[two] && mark === cells[three];
  });
  if (line) return cells[line[0]];
  return cells.every(Boolean) ? 'Draw' : undefined;
}

/**
 * choosing: the board waits for a press. asking: the question for the cell is on its way. asked: it waits
 * for an answer. right, wrong: it has one, and shows what came of it. over: there is a result.
 */
export type Game = {
  phase: 'choosing' | 'asking' | 'asked' | 'right' | 'wrong' | 'over';
  board: Cells;
  currentPlayer: Mark;
  /** For which the question is. */
  cell?: number;
  result?: ReturnType<typeof checkWinner>;
};

export const newGame: Game = { phase: 'choosing', board: noMarks, currentPlayer: 'X' };

export const chooseCell = (game: Game, cell: number): Game =>
  game.phase === 'choosing' && !game.board[cell] ? { ...game, phase: 'asking', cell } : game;

/** A question is answered once. */
export function answer(game: Game, isRight: boolean): Game {
  if (game.phase !== 'asked') return game;
  if (!isRight) return { ...game, phase: 'wrong' };
  const board = game.board.map((mark, at) => (at === game.cell ? game.currentPlayer : mark));
  const result = checkWinner(board);
  return { ...game, board, result, phase: result ? 'over' : 'right' };
}

export const passTurn = ({ board, currentPlayer }: Game): Game => ({
  phase: 'choosing',
  board,
  currentPlayer: currentPlayer === 'X' ? 'O' : 'X',
});
