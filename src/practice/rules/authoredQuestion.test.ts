/*
 * Checks the pure rules for writing a question and for the quiz draft around it. Each step takes
 * the question that an earlier one returned, so the tests also rely on the functions leaving their
 * input unchanged.
 */
import { textKeys } from '@/texts/textKeys';
import {
  addOption,
  check,
  getOptionError,
  isSound,
  questionInitialObject,
  removeImage,
  removeOption,
  setMedia,
  setOptionString,
  setOptionType,
  setQuestionString,
  toggleCorrect,
  type AuthoredQuestion,
} from './authoredQuestion';
import { blankDraft, getQuizBody, typeTag } from './quizDraft';

/**
 * Both options have a text and neither is correct yet, so one toggle is enough to make the
 * question sound.
 */
const filled = ['Mango', 'Chair'].reduce(
  (question, text, index) => setOptionString(question, index, text),
  setQuestionString(questionInitialObject, '  Which is a fruit?'),
);
const media = { cfUrl: 'http://x/1', mediaId: '1', s3Url: '' };

test('one error at a time leads the author to a sound question', () => {
  expect(getOptionError(questionInitialObject)).toBe(textKeys.noCorrectOptionSelectedErrorText);
  const one = toggleCorrect(filled, 0);
  expect([getOptionError(one), isSound(check(one))]).toEqual([undefined, true]);
  const both = toggleCorrect(one, 1);
  expect(getOptionError(both)).toBe(
    textKeys.multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2ErrorText,
  );
  // The third option lifts the complaint about two correct ones, but it is blank itself.
  const three = addOption(both);
  expect(getOptionError(three)).toBe(textKeys.allOptionsMustBeFilled);
  expect(isSound(check(setOptionString(three, 2, 'Apple')))).toBe(true);
  expect(check(setQuestionString(one, '   ')).errorState.questionStringEmpty).toBe(true);
});

test('a question has two options at least and five at most', () => {
  // Two options grow to 3, 4 and 5; the fourth call changes nothing.
  const full = [1, 2, 3, 4].reduce((question) => addOption(question), filled);
  expect(full.options).toHaveLength(5);
  // Five shrink to 4, 3 and 2, and the fourth removal is refused.
  const least = [1, 2, 3, 4].reduce((question) => removeOption(question, 0), full);
  expect(least.options).toHaveLength(2);
});

test('files name their options, and another kind of options begins anew', () => {
  const target = { flow: 'optionImage', optionIndex: 1 } as const;
  const blank: AuthoredQuestion = setOptionType(questionInitialObject, 'image');
  const pictured = setMedia(blank, target, media);
  expect(pictured.options[1]).toMatchObject({
    optionString: 'image 2',
    optionSupportingMedia: media,
  });
  expect(removeImage(pictured, target).options).toEqual(blank.options);
  // The correct mark goes together with the picture and its name.
  expect(setOptionType(toggleCorrect(pictured, 1), 'text').options).toEqual(blank.options);
});

test('each comma ends a tag; empty ones and the sixteenth are none', () => {
  // The first two commas enclose only blanks and add no tag. `agra` has no comma after it, so it
  // stays in the field, yet `getQuizBody` counts it.
  const draft = typeTag(typeTag(blankDraft, 'travel,'), ' , , agra');
  expect([draft.tags, draft.tag]).toEqual([['travel'], 'agra']);
  expect(getQuizBody(draft)).toMatchObject({
    tags: ['travel', 'agra'],
    allottedTimeInSeconds: 300,
  });
  expect(getQuizBody(draft)).not.toHaveProperty('thumbnailImage');
  // The tags are all equal, so this also shows that duplicates are kept.
  expect(typeTag(blankDraft, 'x,'.repeat(20)).tags).toHaveLength(15);
  const longest = 'x'.repeat(40);
  expect(typeTag(blankDraft, `${longest}y`)).toMatchObject({ tags: [], tag: longest });
  // The comma is the forty-first character but still ends the tag: the limit of 40 is for the tag
  // alone.
  expect(typeTag(blankDraft, `${longest},`)).toMatchObject({ tags: [longest], tag: '' });
});
