/*
 * Plays questions from preparation to judgement and compares picks, order, looks, lifelines and
 * solution texts with what is expected. The shared questions are built once by prepare, with a
 * constant in place of chance, and the cases derive their own states from them through calls that
 * return a changed question. A choice with one right answer is settled by pressing, while several
 * answers, orderings and jumbles go through submit, or through withAnswer when an earlier answer
 * is restored.
 */
import type { Option, Question } from '@/core/services/records/question';
import { getNewIndex, moveOption, selectOption, selectWord, submit } from './answering';
import { getLifelines, type LifelineTerms } from './lifelines';
import { getOptionLook } from './optionLook';
import {
  getAnsweredIds,
  getSentence,
  isCorrectResponse,
  prepareQuestion,
  withAnswer,
  withLifeline,
  type QuestionInPlay,
} from './questionInPlay';
import { getTimesFrom } from './questionTimes';
import { getSolutionText } from './solution';

const option = (optionId: string, optionString = optionId): Option => ({ optionId, optionString });
/**
 * The checks count on this constant leaving the options as given, a, b, c, d. Another value could
 * change the starting order and break the moves by place.
 */
const inOrder = () => 0;

function prepare(question: Partial<Question>, correct: Option[]) {
  const whole = {
    questionId: 'q',
    questionTypes: [],
    options: ['a', 'b', 'c', 'd'].map((id) => option(id)),
    allottedTimeInSeconds: 30,
    ...question,
  } as unknown as Question;
  return prepareQuestion(
    { question: whole, correctOptions: correct },
    getTimesFrom(whole, 0),
    inOrder,
  );
}
/**
 * Each press works on the question that the one before returned, with 500 as the score handed
 * along. Nothing is submitted here.
 */
const press = (question: QuestionInPlay, ...ids: string[]) =>
  ids.reduce((changed, id) => selectOption(changed, id, 500), question);
const shown = ({ options }: QuestionInPlay) => options.map(({ optionId }) => optionId).join('');

const single = prepare({}, [option('a')]);
const several = prepare({}, [option('a'), option('b')]);
const ordering = prepare({ questionTypes: ['rearrange_order'] }, [
  option('x', JSON.stringify({ 1: 'b', 2: 'a', 3: 'c', 4: 'd' })),
]);
/**
 * The order of matchUpCategories decides, not that of the solution: Two comes first, so the right
 * order is b, a.
 */
const pairs = prepare({ questionTypes: ['match_up'], matchUpCategories: ['Two', 'One'] }, [
  option('x', JSON.stringify({ One: 'a', Two: 'b' })),
]);
/**
 * The question's option holds the bounds, -10 to 50; the solution's option holds the range that
 * counts as right.
 */
const slider = (range: string) =>
  prepare({ questionTypes: ['slider'], options: [option('s', '-10-50')] }, [option('s', range)]);
/**
 * Ma stands at places 0 and 2, but the solution needs it once, so one word is left over.
 */
const jumble = prepare(
  {
    questionTypes: ['jumble_word'],
    options: [{ ...option('j', 'मा, असतो, मा'), originalOptionString: 'Ma, Asato, Ma' }],
  },
  [option('j', 'Asato Ma')],
);
const pictures = [option('a', ''), option('b', '')];

// Ids keep the order of the presses, and a second press takes a pick back: a, c, b, c leaves a, b.
// Picks that were not submitted give no ids at all.
describe('a choice', () => {
  test.each([
    ['one answer, the first press counts', press(single, 'a', 'b'), ['a'], true],
    ['one answer, wrong', press(single, 'b', 'a'), ['b'], false],
    ['several, both found', submit(press(several, 'b', 'a'), 500), ['b', 'a'], true],
    ['several, one missing', submit(press(several, 'a'), 500), ['a'], false],
    ['several, one too many', submit(press(several, 'a', 'b', 'c'), 500), ['a', 'b', 'c'], false],
    ['several, one taken back', submit(press(several, 'a', 'c', 'b', 'c'), 5), ['a', 'b'], true],
    ['several, not submitted', press(several, 'a', 'b'), [], false],
    [
      'the bonus shot forgives one',
      press(withLifeline(single, 'bonus_shot'), 'b', 'a'),
      ['b', 'a'],
      true,
    ],
    ['without a solution', press(prepare({}, []), 'a'), ['a'], false],
  ])('%s', (_, question, ids, isRight) => {
    expect(getAnsweredIds(question)).toEqual(ids);
    // Without a solution the pick is still reported, yet it cannot show as right.
    expect(isCorrectResponse(question)).toBe(isRight);
  });

  test('shows at the end what was right, and what was wrong', () => {
    const looks = (question: QuestionInPlay, isRevealed: boolean) =>
      ['a', 'b', 'c'].map((id) => getOptionLook(question, id, isRevealed));
    expect(looks(press(single, 'b'), false)).toEqual(['disabled', 'selected', 'disabled']);
    expect(looks(press(single, 'b'), true)).toEqual(['correct', 'wrong', 'disabled']);
    // b was a wrong try, but the answer as a whole is right, so b stays selected instead of
    // turning wrong.
    const helped = press(withLifeline(single, 'bonus_shot'), 'b', 'a');
    expect(looks(helped, true)).toEqual(['correct', 'selected', 'disabled']);
    // c was picked and never sent, so it ends up disabled like an untouched option.
    expect(looks(press(several, 'c'), true)).toEqual(['correct', 'correct', 'disabled']);
  });
});

test('an ordering is right as it stands; a match-up goes by its categories', () => {
  expect(isCorrectResponse(submit(ordering, 1))).toBe(false);
  const sorted = submit(moveOption(ordering, 0, 1), 1);
  expect([shown(sorted), isCorrectResponse(sorted)]).toEqual(['bacd', true]);
  expect(getAnsweredIds(sorted)).toEqual(['b', 'a', 'c', 'd']);
  // The solution fills two places, so c and d behind b and a are not compared.
  expect(isCorrectResponse(submit(moveOption(pairs, 0, 1), 1))).toBe(true);
  // Every option would fit an empty order, which is why isInOrder asks for at least one entry.
  const unknown = prepare({ questionTypes: ['rearrange_order'] }, []);
  expect(isCorrectResponse(submit(unknown, 1))).toBe(false);
});

test.each(['rearrange_order', 'match_up'] as const)('a %s never begins solved', (type) => {
  const order = JSON.stringify({ 1: 'a', 2: 'b', 3: 'c', 4: 'd' });
  // The given order a, b, c, d is already the solved one, so prepareQuestion moves the first
  // option to the end: b, c, d, a.
  const question = prepare({ questionTypes: [type], matchUpCategories: ['1', '2', '3', '4'] }, [
    option('x', order),
  ]);
  expect(isCorrectResponse(submit(question, 1))).toBe(false);
  // Sorted ids show that this move neither loses nor doubles an option.
  expect([...shown(question)].sort().join('')).toBe('abcd');
});

// 59 points leave an option in its place and 60 carry it one further. Long drags stop at the ends,
// 0 and 3 for four options.
test.each([
  [0, 59, 0],
  [0, 60, 1],
  [2, -130, 0],
  [1, 500, 3],
  [1, -500, 0],
])('an option at %i that is dragged by %i points lands at %i', (from, distance, to) => {
  expect(getNewIndex(from, distance, 4)).toBe(to);
});

test.each([
  ['5-5', 5, true],
  ['5-5', 6, false],
  ['-3-20', -3, true],
  ['-3-20', 21, false],
])('with the range %s the number %i is right: %s', (range, number, isRight) => {
  const question = slider(range);
  // Until the player answers, the slider stands at its lowest value.
  expect(question.selectedNumberFromRange).toBe(-10);
  const answered = withAnswer(question, [{ optionId: 's', selectedNumberFromRange: number }], 700);
  expect(isCorrectResponse(answered)).toBe(isRight);
});

test('jumbled words are compared in their own language, and restored one by one', () => {
  // The solution has two words, and the third pick, place 0, leaves no trace in the result.
  const built = submit([1, 2, 0].reduce(selectWord, jumble), 300);
  expect(built.selectedJumbleWordsIndex).toEqual([1, 2]);
  expect([getSentence(built), isCorrectResponse(built)]).toEqual(['Asato Ma', true]);
  const given = { optionId: 'j', selectedJumbleWordsSequence: 'Ma Ma' };
  // findWords uses up each place it finds: the first Ma takes 0, the second takes 2.
  expect(withAnswer(jumble, [given], 0).selectedJumbleWordsIndex).toEqual([0, 2]);
});

test('an answer is restored with its order, its gaps and its score', () => {
  const given = ['d', 'c', 'b', 'a'].map((optionId) => ({ optionId }));
  expect(shown(withAnswer(ordering, given, 640))).toBe('dcba');
  // The wrong options are b, c and d as sent, and the 50:50 takes the first two. Restoring the
  // answer keeps that gap.
  const helped = withAnswer(withLifeline(single, 'fifty_fifty'), [{ optionId: 'a' }], 640);
  expect(helped).toMatchObject({
    eliminatedOptionIds: ['b', 'c'],
    selectedOptionIds: ['a'],
    answeredScore: 640,
  });
  // The time was up before.
  expect(withAnswer(single, [], 0).isAnswered).toBe(false);
});

describe('lifelines', () => {
  const terms: LifelineTerms = {
    isLifeLineOptionsEnabled: true,
    isLifeLineOptionsPaid: true,
    lifeLineOptionsPaidAmountInZelks: 10,
    allowedLifelineCount: 2,
  };
  const use = {
    usedLifelineCount: 0,
    isFlipTheQuestionRedeemed: false,
    hasFlipQuestion: true,
    isAnswerTimeOver: false,
  };
  const three = prepare({ options: ['a', 'b', 'c'].map((id) => option(id)) }, [option('a')]);
  // One pack lifeline pays although there are no Zelks, so the price of 10 plays no part.
  const pack = { availableLifelineCount: 1, zelkAmount: 0 };

  // Expected looks follow the order in mcqConfig: 50:50, flip, bonus shot. With three options only
  // two are wrong, too few for the 50:50, while the bonus shot still has an effect.
  test.each([
    ['all can be used', terms, pack, single, use, ['free', 'free', 'free']],
    ['enough Zelks', terms, { zelkAmount: 10 }, single, use, ['free', 'free', 'free']],
    ['nothing to pay with', terms, { zelkAmount: 9 }, single, use, ['locked', 'locked', 'locked']],
    ['switched off', { ...terms, isLifeLineOptionsEnabled: false }, pack, single, use, 'locked'],
    ['several answers', terms, pack, several, use, ['locked', 'free', 'locked']],
    ['three options', terms, pack, three, use, ['locked', 'free', 'free']],
    ['an ordering', terms, pack, ordering, use, ['locked', 'free', 'locked']],
    ['no reserve', terms, pack, single, { ...use, hasFlipQuestion: false }, ['free', 'locked']],
    [
      'flipped before',
      terms,
      pack,
      single,
      { ...use, isFlipTheQuestionRedeemed: true },
      ['free', 'used', 'free'],
    ],
    ['the limit is reached', terms, pack, single, { ...use, usedLifelineCount: 2 }, 'used'],
    ['the time is over', terms, pack, single, { ...use, isAnswerTimeOver: true }, 'used'],
    ['answered', terms, pack, press(single, 'a'), use, 'locked'],
    ['helped', terms, pack, withLifeline(single, 'bonus_shot'), use, 'locked'],
  ] as const)('%s', (_, quizTerms, balances, question, used, expected) => {
    // Disabled is read before locked, so a lifeline that is both would count as used.
    const looks = getLifelines(quizTerms, balances, question, used).map(
      ({ isDisabled, isLocked }) => (isDisabled ? 'used' : isLocked ? 'locked' : 'free'),
    );
    // One word stands for all three lifelines; a shorter list checks just the first ones.
    const wanted = typeof expected === 'string' ? Array(3).fill(expected) : expected;
    expect(looks.slice(0, wanted.length)).toEqual(wanted);
  });
});

// Pairs are named in the order of their categories, and a range whose two ends are equal shrinks
// to one number.
test.each([
  ['a choice', several, 'a, b'],
  ['an ordering', ordering, 'b, a, c, d'],
  ['pairs', pairs, 'Two: b, One: a'],
  ['a range', slider('10-20'), '10-20'],
  ['a number', slider('7-7'), '7'],
  ['words in the language of the player', jumble, 'असतो मा'],
  ['a solution that could not be read', prepare({}, []), ''],
  ['pictures without words', prepare({ options: pictures }, pictures), ''],
])('the right answer in words: %s', (_, question, text) => {
  expect(getSolutionText(question)).toBe(text);
});
