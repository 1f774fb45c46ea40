import { readDigits } from '@/core/kit/digits';

/** One digit each; an empty box holds an empty text. */
export type CodeBoxes = readonly string[];

export const emptyBoxes: CodeBoxes = ['', '', '', ''];

/** The boxes after a change, and the one to go on with. */
type Entered = { boxes: CodeBoxes; focusAt: number };

const last = emptyBoxes.length - 1;

const put = (boxes: CodeBoxes, at: number, digits: string): CodeBoxes =>
  boxes.map((box, index) => digits[index - at] ?? box);

const empty = (boxes: CodeBoxes, at: number) =>
  boxes.map((box, index) => (index === at ? '' : box));

/** More than one digit comes from the clipboard or from the phone, which reads the message. */
export function enterInBox(boxes: CodeBoxes, at: number, text: string): Entered {
  if (text === '') return { boxes: empty(boxes, at), focusAt: Math.max(0, at - 1) };
  const typed = readDigits(text).replace(/\D/g, '');
  // Typed behind the digit that was there: the new one takes its place.
  const digits = typed.length === 2 && typed[0] === boxes[at] ? typed[1] : typed;
  const start = digits.length > last ? 0 : at;
  return { boxes: put(boxes, start, digits), focusAt: Math.min(start + digits.length, last) };
}

/** The delete key in an empty box means the digit before it. */
export function deleteBefore(boxes: CodeBoxes, at: number): Entered {
  const before = Math.max(0, at - 1);
  return { boxes: empty(boxes, before), focusAt: before };
}
