/*
 * Checks the rules of a board on which an answer is spelt, above all that it can still be spelt
 * whatever the shuffle, the fillers or the help taken. Boards are values: a move returns the board
 * to go on with, so tests chain startBoard, placeTile, takeHelp and clearBoard. spell then plays
 * the rest of the answer, and isRight compares letters, not tiles.
 */
import {
  clearBoard,
  getAnswer,
  getLetters,
  getPlacedLetters,
  isFull,
  isOfHelp,
  isRight,
  isTileGone,
  placeTile,
  startBoard,
  takeHelp,
  type Board,
} from './letterBoard';

const logo = { tileCount: 14 };
const movie = { tileCount: 18, isTitle: true };

/** The way of a player who knows the answer, from whatever is on the board. */
const spell = (board: Board): Board =>
  getLetters(board)
    .slice(board.placed.length)
    .reduce((now, letter) => {
      const at = now.tiles.findIndex((tile, i) => tile.letter === letter && !isTileGone(now, i));
      return placeTile(now, at);
    }, board);

// Without isTitle blanks are letters too: AN ANSWER OF TWENTY needs 19 tiles, more than the 14 of
// the shape, and gets no fillers. The title A BC D needs 4 of 18 and gets 14.
test.each([
  ['MANGO', logo, 14, 9],
  ['Mango', logo, 14, 9],
  ['AN ANSWER OF TWENTY', logo, 19, 0],
  ['A BC D', movie, 18, 14],
])('%s can be spelt with its tiles', (answer, shape, tiles, fillers) => {
  const board = startBoard(answer, shape);
  expect(board.tiles).toHaveLength(tiles);
  expect(board.tiles.filter(({ isFiller }) => isFiller)).toHaveLength(fillers);
  const spelt = spell(board);
  expect(isRight(spelt)).toBe(true);
  expect(getAnswer(spelt)).toBe(answer.toUpperCase());
});

test('a title has a row for each word, whatever blanks stand between them', () => {
  const { words } = startBoard(' A  BC\tD ', movie);
  expect(words.map((word) => word.join(''))).toEqual(['A', 'BC', 'D']);
  expect(startBoard('SRI LANKA', logo).words).toHaveLength(1);
});

test('a tile is taken once, and none when the slots are full', () => {
  const board = startBoard('OX', logo);
  const once = placeTile(board, 3);
  expect(placeTile(once, 3)).toBe(once);
  const full = placeTile(once, 4);
  expect(isFull(full)).toBe(true);
  expect(placeTile(full, 5)).toBe(full);
  expect(clearBoard(full).placed).toEqual([]);
});

// The chances make the fillers A, H and Z: 0.3 * 26 is 7.8, cut to 7, and 65 + 7 is the code of H.
test.each([0, 0.3, 0.99])('help leaves the answer spellable, after Clear too (%p)', (chance) => {
  // Chance makes all fillers the same letter; A is also the first of the answer.
  const board = startBoard('ABBA', logo, () => chance);
  const first = takeHelp(board, 'reveal_letter');
  expect(getPlacedLetters(first)).toEqual(['A']);
  const helped = takeHelp(first, 'remove_letters');
  // Four needed tiles less the placed one; if a filler A had been revealed, 4 would be left.
  expect(helped.tiles.filter((_, at) => !isTileGone(helped, at))).toHaveLength(3);
  // The fourth round finds no tile, but the slots are full by then, and placeTile returns the
  // board before it looks at place -1.
  const wrong = [0, 1, 2, 3].reduce(
    (now) =>
      placeTile(
        now,
        now.tiles.findIndex((_, at) => !isTileGone(now, at)),
      ),
    helped,
  );
  const cleared = clearBoard(wrong);
  expect(getPlacedLetters(cleared)).toEqual(['A']);
  expect(isRight(spell(cleared))).toBe(true);
});

test('the answer is revealed over whatever has been placed', () => {
  const board = placeTile(startBoard('ABBA', logo), 0);
  expect(isRight(takeHelp(board, 'reveal_answer'))).toBe(true);
});

test('help that brings nothing is not offered', () => {
  const board = startBoard('ABBA', logo);
  expect(isOfHelp(board, 'reveal_letter')).toBe(true);
  expect(isOfHelp(placeTile(board, 0), 'reveal_letter')).toBe(false);
  expect(isOfHelp(takeHelp(board, 'remove_letters'), 'remove_letters')).toBe(false);
  // Eight letters, a blank and five letters take all 14 tiles, so there is no filler to remove.
  expect(isOfHelp(startBoard('FOURTEEN SIGNS', logo), 'remove_letters')).toBe(false);
  expect(isOfHelp(takeHelp(board, 'hint'), 'hint')).toBe(true);
});
