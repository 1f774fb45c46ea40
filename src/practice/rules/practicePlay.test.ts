/*
 * Drives the rules of a practice play from the first question to the end, with times passed in as
 * plain milliseconds instead of a real clock. Each step takes a play and returns the next one, or
 * the very same object when nothing may change, which is why several checks compare with the
 * earlier play. Questions are shuffled on the way in, so the helpers look up the present question
 * before they choose an option.
 */
import type { PracticeQuestion, PracticeResponse } from '@/core/services/records/practiceQuiz';
import {
  beginPlay,
  endPlay,
  getControl,
  getMarks,
  getResponses,
  goOn,
  runOutOfTime,
  select,
  submitSelection,
  type PracticePlay,
} from './practicePlay';
import { seededRandom } from './practiceQuiz';

/**
 * Option ids carry the question's id, such as '1a', so that an option of one question can't match
 * another's. With two letters in `correct`, the question becomes one that needs a submit.
 */
const question = (questionId: string, correct = ['a']): PracticeQuestion => ({
  questionId,
  questionString: questionId,
  options: ['a', 'b', 'c'].map((id) => ({ optionId: questionId + id, optionString: id })),
  correctOptions: correct.map((id) => ({ optionId: questionId + id, optionString: id })),
  overallOptionTypes: ['text'],
  isAudioMediaOptions: false,
});

/**
 * A new generator with the same seed is made on each call. One shared generator would have moved
 * on after the first play, and a resumed play would get another order.
 */
const begin = (questions: PracticeQuestion[], earlier: PracticeResponse[] = []) =>
  beginPlay(questions, earlier, 0, seededRandom('quiz player'));

const presentId = ({ questions, index }: PracticePlay) => questions[index].question.questionId;
const pick = (play: PracticePlay, letter: string, now = 0) =>
  select(play, presentId(play) + letter, now);

test('a single answer counts at once, and only once', () => {
  const first = begin([question('1'), question('2')]);
  // The question appeared at 0 and is answered at 2500 ms, hence the 2.5 seconds below.
  const answered = pick(first, 'a', 2500);
  expect(getMarks(answered)).toBe(1);
  expect(pick(answered, 'b')).toBe(answered);
  expect(getResponses(answered)).toEqual([
    expect.objectContaining({
      questionId: presentId(first),
      skipped: false,
      marksScored: 1,
      timeTaken: 2.5,
      userSelectedOptions: [{ optionId: `${presentId(first)}a`, optionString: 'a' }],
      correctOptions: [{ optionId: `${presentId(first)}a`, optionString: 'a' }],
    }),
  ]);
  // A single answer sets `shownAt` to -Infinity, so goOn is never too soon after it. The wrong 'c'
  // leaves the marks at 1, but with no question left open the play is over.
  const last = pick(goOn(answered, 3000), 'c', 3000);
  expect([last.over, getMarks(last)]).toEqual(['answered', 1]);
});

test.each([
  ['both right ones', ['a', 'b'], 1],
  ['one of them', ['a'], 0],
  ['a right and a wrong one', ['a', 'c'], 0],
  ['all', ['a', 'b', 'c'], 0],
  ['one that is taken back', ['a', 'b', 'c', 'c'], 1],
])('of several right answers, %s earn %s', (_, letters, marks) => {
  // The second question keeps the play from being over after the first submit, and makes the
  // control read 'next' instead of 'end'.
  const first = begin([question('1', ['a', 'b']), question('2', ['a', 'b'])]);
  expect(getControl(first)).toBe('next');
  const selected = letters.reduce((play, letter) => pick(play, letter), first);
  expect([getControl(selected), getMarks(selected)]).toEqual(['submit', 0]);
  const submitted = submitSelection(selected, 0);
  expect([getControl(submitted), getMarks(submitted)]).toEqual(['next', marks]);
});

test('the end tells one row for each question, what was left open as skipped', () => {
  const questions = [
    question('1', ['a', 'b']),
    question('2', ['a', 'b']),
    question('3', ['a', 'b']),
  ];
  const second = goOn(begin(questions), 1000);
  // The second question appeared at 1000, so a press at 1200 falls inside the 300 ms guard and
  // both calls hand back the same play.
  expect([goOn(second, 1200), endPlay(second, 1200)]).toEqual([second, second]);
  // A selection that the player has not submitted yet counts.
  const ended = endPlay(pick(pick(second, 'a'), 'b'), 2000);
  expect(getResponses(ended).map(({ skipped, marksScored }) => [skipped, marksScored])).toEqual([
    [true, 0],
    [false, 1],
    [true, 0],
  ]);
  expect([pick(ended, 'c'), goOn(ended, 9000), endPlay(ended, 9000), runOutOfTime(ended)]).toEqual([
    ended,
    ended,
    ended,
    ended,
  ]);
  // The clock running out has no such guard. It ends the play at once, and all three questions get
  // a row although none was answered.
  expect(getResponses(runOutOfTime(second))).toHaveLength(3);
});

test('a quiz goes on with its marks, selections and order, behind what was answered', () => {
  const questions = ['1', '2', '3', '4', '5'].map((id) => question(id));
  const before = pick(goOn(pick(begin(questions), 'a'), 1000), 'b', 1000);
  const after = begin(questions, getResponses(before));
  // Two of the five were answered, at positions 0 and 1, so the player goes on at index 2.
  expect(after.index).toBe(2);
  expect(after.questions.map(({ question: { questionId } }) => questionId)).toEqual(
    before.questions.map(({ question: { questionId } }) => questionId),
  );
  expect(getResponses(after)).toEqual(getResponses(before));
  expect(after.questions.map(({ options }) => options)).toEqual(
    before.questions.map(({ options }) => options),
  );
});

test('options that are pictures need no text', () => {
  const options = ['a', 'b'].map((optionId) => ({ optionId })) as PracticeQuestion['options'];
  const { questions } = begin([{ ...question('1'), options }]);
  expect(questions[0].options.map(({ optionString }) => optionString)).toEqual(['', '']);
});
