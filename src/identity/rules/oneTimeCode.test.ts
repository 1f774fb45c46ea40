/*
 * Checks how the four boxes of a code and the focus change on typing, pasting and deleting. Boxes
 * are written as text with '_' for an empty one, so a row reads as before, box, input, after and
 * focus.
 */
import { deleteBefore, emptyBoxes, enterInBox } from './oneTimeCode';

const read = ({ boxes, focusAt }: ReturnType<typeof enterInBox>) => [
  boxes.map((box) => box || '_').join(''),
  focusAt,
];
/**
 * '12_4' becomes ['1', '2', '', '4'], the reverse of what `read` does.
 */
const boxesOf = (text: string) => [...text].map((box) => (box === '_' ? '' : box));

// In the row with '29', box 1 already holds '2', so only the '9' counts and the focus goes to box
// 2. Four digits fill from box 0 wherever the focus was.
test.each([
  ['a digit goes on to the next box', '____', 0, '1', '1___', 1],
  ['the last box keeps the focus', '123_', 3, '4', '1234', 3],
  ['a deleted digit goes back', '1234', 2, '', '12_4', 1],
  ['the first box keeps the focus', '1___', 0, '', '____', 0],
  ['a new digit takes the place of the old', '1234', 1, '29', '1934', 2],
  ['the phone fills in the whole code, whichever box has the focus', '____', 2, '1234', '1234', 3],
  ['a pasted message gives its digits', '9___', 1, 'Code: 56-78', '5678', 3],
  ['a pasted part goes on from its box', '1___', 1, '23', '123_', 3],
  ['Hindi digits are digits', '____', 0, '१२३४', '1234', 3],
  ['letters are not taken', '1___', 1, 'x', '1___', 1],
])('%s', (_, before, at, text, after, focusAt) => {
  expect(read(enterInBox(boxesOf(before), at, text))).toEqual([after, focusAt]);
});

test('delete in an empty box takes the digit before it', () => {
  expect(read(deleteBefore(boxesOf('12__'), 2))).toEqual(['1___', 1]);
  expect(read(deleteBefore(emptyBoxes, 0))).toEqual(['____', 0]);
});
