/*
 * Checks how an answer sheet moves between its statuses, how it is counted and restored, and how
 * counts are turned into parts of a ring. The steps are small functions from sheet to sheet, so a
 * case is simply a list of them.
 */
import {
  countStatuses,
  getStatus,
  restoreSheet,
  setOption,
  toggleMark,
  visit,
  type AnswerSheet,
} from './answerSheet';
import { getRingShares } from './ringShares';

const save = (sheet: AnswerSheet) => setOption(sheet, 'a', 'x');
const clear = (sheet: AnswerSheet) => setOption(sheet, 'a');
const mark = (sheet: AnswerSheet) => toggleMark(sheet, 'a');

// Answer and mark are independent: saving and marking end in the same status in either order, and
// clearing a marked answer leaves "review".
test.each([
  ['not_visited', []],
  ['answered', [save]],
  ['not_answered', [save, clear]],
  ['review', [mark]],
  ['answered_and_review', [mark, save]],
  ['answered_and_review', [save, mark]],
  ['answered', [save, mark, mark]],
  ['review', [save, mark, clear]],
  ['not_answered', [mark, mark]],
])('a question is %s after %p', (status, steps) => {
  const sheet = steps.reduce<AnswerSheet>((now, step) => step(now), {});
  expect(getStatus(sheet, 'a')).toBe(status);
});

test('the counts add up to all questions', () => {
  // Question a is answered and b only visited; c and d have no entry and make up the two not
  // visited.
  const sheet = visit(save({}), 'b');
  expect(countStatuses(sheet, ['a', 'b', 'c', 'd'])).toEqual({
    answered: 1,
    not_answered: 1,
    not_visited: 2,
    review: 0,
    answered_and_review: 0,
  });
});

test('parts of a ring follow one another, and nothing makes no part', () => {
  // The total is 4, so the parts are 1/4, 0, 1/4 and 2/4, and each start is the sum of the parts
  // before it.
  expect(getRingShares([1, 0, 1, 2])).toEqual([
    { start: 0, part: 0.25 },
    { start: 0.25, part: 0 },
    { start: 0.25, part: 0.25 },
    { start: 0.5, part: 0.5 },
  ]);
  // A total of 0 must give parts of 0 and not the NaN of 0 / 0.
  expect(getRingShares([0, 0]).map(({ part }) => part)).toEqual([0, 0]);
});

test('a test that was left is taken up again, also after an answer was taken back', () => {
  const marks = { isAnswerCorrect: false, marksScored: 0 };
  const sheet = restoreSheet([
    { ...marks, questionId: 'a', userSelectedOptions: [{ optionId: 'x' }] },
    { ...marks, questionId: 'b', userSelectedOptions: [] },
    { ...marks, questionId: 'c' },
  ]);
  // Neither an empty list of options nor a missing one leaves an entry, so b and c count as not
  // visited.
  expect(sheet).toEqual({ a: { optionId: 'x', isMarked: false } });
});
