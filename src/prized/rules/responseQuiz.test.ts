/*
 * Builds small service records, turns them into reviewed questions and checks what the response
 * view would show. Orderings are checked by the place of each option, jumbled sentences by their
 * words, choices by their marks. The last test feeds a record that holds nothing but the quiz.
 */
import type { ResponseDetail } from '@/core/services/records/board';
import type { Question, SelectedOption } from '@/core/services/records/question';
import { getOptionMark, hasSeveralAnswers } from './optionMark';
import { getResponseQuiz } from './responseQuiz';
import { getShownSentence } from './shownSentence';

const optionsOf = (...ids: string[]) =>
  ids.map((optionId) => ({ optionId, optionString: optionId }));

const choice: Partial<Question> = {
  questionId: 'choice',
  questionTypes: [],
  options: optionsOf('a', 'b', 'c'),
  correctOptions: optionsOf('b'),
};
/**
 * The key maps each category to an option. Read along the categories, India, Japan, France, it
 * gives delhi, tokyo, paris.
 */
const matchUp: Partial<Question> = {
  questionId: 'match',
  questionTypes: ['match_up'],
  matchUpCategories: ['India', 'Japan', 'France'],
  options: optionsOf('tokyo', 'paris', 'delhi'),
  // Not in the order of the categories.
  correctOptions: [
    { optionId: 'key', optionString: '{"France":"paris","India":"delhi","Japan":"tokyo"}' },
  ],
};

/**
 * Without `selected` the record has no response at all, which is not the same as a response with
 * an empty list.
 */
function review(question: Partial<Question>, selected?: SelectedOption[]) {
  const { questionId = '' } = question;
  const answer = { questionId, isAnswerCorrect: true, userSelectedOptions: selected ?? [] };
  const detail = { allQuestions: [question], userResponses: selected ? [answer] : [] };
  return getResponseQuiz(detail as unknown as ResponseDetail, true).questions[0];
}

/** The options as they are shown, each with the place where it belongs. */
function getPlaces({ task, options }: ReturnType<typeof review>) {
  // Narrows the task to an ordering for the type checker, and fails with the kind it found
  // instead.
  if (task.kind !== 'ordering') throw new Error(task.kind);
  // Places count from 1. An option that the key does not hold gets 0, since indexOf returns -1.
  return options.map(({ optionId }) => [optionId, task.correctOptionsOrder.indexOf(optionId) + 1]);
}

const answerOf = (...ids: string[]) => ids.map((optionId) => ({ optionId }));

describe('things in order', () => {
  test('a match-up follows its categories, whatever the order of the key', () => {
    // The rows follow the player's order, the numbers the key: paris was put second but belongs
    // third.
    expect(getPlaces(review(matchUp, answerOf('delhi', 'paris', 'tokyo')))).toEqual([
      ['delhi', 1],
      ['paris', 3],
      ['tokyo', 2],
    ]);
  });

  test('without an answer they stay as the question lists them', () => {
    expect(getPlaces(review(matchUp)).map(([id]) => id)).toEqual(['tokyo', 'paris', 'delhi']);
  });

  test('a key that cannot be read spoils only its own question', () => {
    // The JSON breaks off in the middle. The question is still listed, with no place known for its
    // options.
    const broken = { ...matchUp, correctOptions: [{ optionId: 'key', optionString: '{"India' }] };
    expect(getPlaces(review(broken)).map(([, place]) => place)).toEqual([0, 0, 0]);
  });
});

// Words are looked up in the original list and shown from the same place in the other: Ma is 0 and
// Tamaso 2, so 'Ma Tamaso' reads 'मा तमसो'. Agni is in neither list, so that sentence stays as it
// came. No sentence at all gives an empty one.
test.each([
  ['तमसो मा ज्योतिर्गमय', 'Tamaso Ma Jyotirgamaya'],
  ['मा तमसो', 'Ma Tamaso'],
  ['Tamaso Ma Agni', 'Tamaso Ma Agni'],
  ['', undefined],
])('a sentence reads as it was played: %s', (shown, sentence) => {
  const { task } = review({
    questionTypes: ['jumble_word'],
    options: [
      {
        optionId: 'words',
        optionString: 'मा, ज्योतिर्गमय, तमसो',
        originalOptionString: 'Ma, Jyotirgamaya, Tamaso',
      },
    ],
  });
  if (task.kind !== 'jumble') throw new Error(task.kind);
  expect(getShownSentence(task, sentence)).toBe(shown);
});

describe('choices', () => {
  test('marks what is right and what the player took', () => {
    // 'b' is right and 'a' was taken, so no option carries both marks.
    const question = review(choice, answerOf('a'));
    const marks = question.options.map((option) => getOptionMark(question, option));
    expect(marks).toEqual([
      { isCorrect: false, isSelected: true },
      { isCorrect: true, isSelected: false },
      { isCorrect: false, isSelected: false },
    ]);
    expect(hasSeveralAnswers(question)).toBe(false);
    const several = review({ ...choice, correctOptions: optionsOf('a', 'b') });
    expect(hasSeveralAnswers(several)).toBe(true);
  });
});

test('a record with nothing but the quiz is shown as zeros', () => {
  const detail = { mcqQuestionnaireId: { title: 'Quiz' } } as ResponseDetail;
  // `hasUserResponded` is handed through as given, and the lists that are absent count as empty.
  expect(getResponseQuiz(detail, false)).toEqual({
    quiz: { title: 'Quiz' },
    hasUserResponded: false,
    prizeAmountInWallet: 0,
    prizeAmountInZelks: 0,
    marksScored: 0,
    fullMarks: 0,
    rank: 0,
    playerCount: 0,
    correctAnswerCount: 0,
    usedLifelineCount: 0,
    questions: [],
  });
});
