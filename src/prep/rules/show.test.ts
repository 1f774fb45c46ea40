/*
 * Checks the rules of the show's game: when a run starts over, how the ladder looks, what a wrong
 * answer leaves, and how answers, fifty-fifty and a flipped question are judged. Questions come
 * from one small builder, and the ladder is compared as a drawing.
 */
import { restartIfOver } from './levelRun';
import { getLostAmount, getRungState } from './prizeLadder';
import { findAnswered, findWrongPair, isRight, type KbcQuestion } from './showQuestion';

const questionOf = (questionId: string, right: string[], ids = ['a', 'b', 'c', 'd']) =>
  ({
    questionId,
    questionString: '',
    options: ids.map((optionId) => ({ optionId, optionString: optionId })),
    correctOptions: right.map((optionId) => ({ optionId })),
  }) satisfies KbcQuestion;

// A run with a wrong answer (3 given, 2 right) goes back to 0, and so does one with 16 answers, as
// the ladder has 16 rungs.
test.each([
  [3, 3, 3],
  [3, 2, 0],
  [16, 16, 0],
  [0, 0, 0],
])('a run of %i answers, %i of them right, goes on at %i', (responseLength, right, next) => {
  const run = { quizLevel: 1, responseLength, correctAnswerCount: right };
  const { responseLength: length, correctAnswerCount } = restartIfOver(run);
  expect([length, correctAnswerCount]).toEqual([next, next]);
});

// Diamonds include the rung of the next question, hence five after four answers. With all six
// answered no rung is left to mark.
test.each([
  ['at the start', { attempted: 0 }, 'm', 'd', 'o'],
  ['after four answers', { attempted: 4 }, '    m', 'ddddd', 'ooooo'],
  ['with all answered', { attempted: 6 }, '', 'dddddd', 'oooooo'],
  ['of an earlier level', { isCurrentLevel: false, isPassed: true }, '', '', 'oooooo'],
])('the ladder %s', (_, climb, marked, diamonds, open) => {
  const level = { attempted: 0, questionCount: 6, isCurrentLevel: true, isPassed: false, ...climb };
  const rungs = Array.from({ length: 6 }, (__, place) => getRungState(place, level));
  // One character per place, with blanks at the end cut off: "    m" means that only place 4 is
  // marked.
  const draw = (sign: string, name: keyof (typeof rungs)[0]) =>
    rungs
      .map((rung) => (rung[name] ? sign : ' '))
      .join('')
      .trimEnd();
  expect([draw('m', 'isMarked'), draw('d', 'hasDiamond'), draw('o', 'isOpen')]).toEqual([
    marked,
    diamonds,
    open,
  ]);
});

test('what stays after a wrong answer is the last rung', () =>
  expect([0, 1, 5, 15].map(getLostAmount)).toEqual(['₹0', '₹1,000', '₹10,000', '₹1,00,00,000']));

test('one hit is enough with a bonus shot, else all that is right', () => {
  const [one, two] = [questionOf('1', ['c']), questionOf('2', ['a', 'c'])];
  expect(isRight(one, ['c'])).toBe(true);
  expect(isRight(one, ['a'])).toBe(false);
  expect(isRight(one, [])).toBe(false);
  expect(isRight(two, ['a'])).toBe(false);
  expect(isRight(one, ['a', 'c'], 'bonus_shot')).toBe(true);
});

test('fifty-fifty takes the first two that are wrong', () => {
  expect(findWrongPair(questionOf('1', ['c']))).toEqual(['a', 'b']);
  // With a right, the wrong ones are b, c and d in the order of the options, and the first two are
  // taken.
  expect(findWrongPair(questionOf('1', ['a']))).toEqual(['b', 'c']);
});

test('an answer to the question of a flip is shown with that question', () => {
  const response = (optionId: string) => ({ userSelectedOptions: [{ optionId }], timeTaken: 1 });
  const question = questionOf('1', ['c']);
  const flip = questionOf('flip', ['x'], ['w', 'x', 'y', 'z']);
  const shown = (pick: string) =>
    findAnswered({ ...question, userResponse: response(pick) }, flip).questionId;
  // "a" is an option of the question itself, while "x" exists only in the flip, which shows that
  // the flip was answered.
  expect([shown('a'), shown('x')]).toEqual(['1', 'flip']);
});

test('a question of a passed level can be read although the service has no answer to it', () => {
  // The empty response holds no pick to look for in either question, so the question itself is
  // returned.
  const question = { ...questionOf('1', ['c']), userResponse: {} };
  expect(findAnswered(question, questionOf('flip', ['x'])).questionId).toBe('1');
});
