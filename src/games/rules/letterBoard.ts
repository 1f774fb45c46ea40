import { shuffle } from '@/core/kit/lists';

/** Help that a player can take on a question, as the service names it. */
export type Lifeline = 'hint' | 'reveal_letter' | 'remove_letters' | 'reveal_answer';

export type Tile = {
  letter: string;
  /** Not needed for the answer. */
  isFiller: boolean;
};

/** A question on which an answer is spelt: tiles go into slots. Tiles are named by their places. */
export type Board = {
  /** What is to be spelt, in capitals. A title fills a row of slots with each word. */
  words: readonly (readonly string[])[];
  tiles: readonly Tile[];
  /** The tiles in the slots, in the order of the slots. */
  placed: readonly number[];
  used: readonly Lifeline[];
};

export type BoardShape = {
  tileCount: number;
  /** A film's title is spelt without its blanks. */
  isTitle?: boolean;
};

const A = 65;
const LETTERS = 26;

export function startBoard(answer: string, shape: BoardShape, random = Math.random): Board {
  const text = answer.trim().toUpperCase();
  const words = (shape.isTitle ? text.split(/\s+/) : [text]).map((word) => Array.from(word));
  const needed = words.flat().map((letter) => ({ letter, isFiller: false }));
  const fillers = Array.from({ length: Math.max(0, shape.tileCount - needed.length) }, () => ({
    letter: String.fromCharCode(A + Math.floor(random() * LETTERS)),
    isFiller: true,
  }));
  return { words, tiles: shuffle([...needed, ...fillers], random), placed: [], used: [] };
}

export const getLetters = ({ words }: Board): string[] => words.flat();

export const getPlacedLetters = ({ placed, tiles }: Board) => placed.map((at) => tiles[at].letter);

/** What the player has spelt, or will have; with the blanks of a title. */
export const getAnswer = ({ words }: Board): string => words.map((word) => word.join('')).join(' ');

export const isFull = (board: Board): boolean => board.placed.length >= getLetters(board).length;

export const isRight = (board: Board): boolean =>
  getPlacedLetters(board).join('') === getLetters(board).join('');

/** Whether the tile has left its place: into a slot, or out of the game. */
export const isTileGone = ({ placed, tiles, used }: Board, at: number): boolean =>
  placed.includes(at) || (tiles[at].isFiller && used.includes('remove_letters'));

export const placeTile = (board: Board, at: number): Board =>
  isFull(board) || isTileGone(board, at) ? board : { ...board, placed: [...board.placed, at] };

/** Tiles that spell the first letters of the answer. Never fillers: what is left spells the rest. */
function findTiles({ tiles }: Board, letters: readonly string[]): number[] {
  const found: number[] = [];
  for (const letter of letters) {
    found.push(
      tiles.findIndex(
        (tile, at) => tile.letter === letter && !tile.isFiller && !found.includes(at),
      ),
    );
  }
  return found;
}

const getFirstTile = (board: Board) => findTiles(board, getLetters(board).slice(0, 1));

/** Empties the slots, but for a first letter that was revealed. */
export const clearBoard = (board: Board): Board => ({
  ...board,
  placed: board.used.includes('reveal_letter') ? getFirstTile(board) : [],
});

/** Whether the lifeline would bring the player anything. A hint can be read again. */
export function isOfHelp(board: Board, lifeline: Lifeline): boolean {
  const { tiles, used } = board;
  if (lifeline === 'hint') return true;
  if (used.includes(lifeline)) return false;
  if (lifeline === 'remove_letters') return tiles.some(({ isFiller }) => isFiller);
  if (lifeline === 'reveal_letter') return !tiles.some((_, at) => isTileGone(board, at));
  return true;
}

export function takeHelp(board: Board, lifeline: Lifeline): Board {
  const helped = { ...board, used: [...new Set([...board.used, lifeline])] };
  if (lifeline === 'reveal_letter') return { ...helped, placed: getFirstTile(board) };
  if (lifeline === 'reveal_answer') {
    return { ...helped, placed: findTiles(board, getLetters(board)) };
  }
  return helped;
}
