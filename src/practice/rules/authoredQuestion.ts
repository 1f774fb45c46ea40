/*
 * Holds the rules for a question while its author edits it. Each change returns a question and
 * leaves the old one as it was. Changes to options run through `withOptions`, which works out the
 * option errors afresh, so these flags fit the options after every edit. An empty question text is
 * different: it is marked by `check`, which has to run before `isSound` can be relied on for
 * saving.
 */
import type { Media } from '@/core/services/records/common';
import type { OptionType } from '@/core/services/records/question';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** An empty record means none. */
export type UploadedMedia = Media | Record<string, never>;

export type AuthoredOption = {
  optionString: string;
  optionSupportingMedia: UploadedMedia;
  optionAudio?: Media;
  isCorrectOption: boolean;
};

type ErrorState = {
  noCorrectOptionSelectedError: boolean;
  /**
   * Set when there are exactly two options and both are correct.
   */
  multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2Error: boolean;
  questionStringEmpty: boolean;
  optionEmpty: boolean;
};

/** A question as its author writes it, and as the service takes it. */
export type AuthoredQuestion = {
  questionString: string;
  /**
   * Stays empty by its type; the question's picture is kept in `supportingMedias`.
   */
  questionImage: '';
  options: readonly AuthoredOption[];
  errorState: ErrorState;
  selectedOptionType: OptionType;
  answerExplanation: string;
  answerExplanationMedias: readonly Media[];
  marks: 1;
  optionInteractionType: 'general';
  saved: boolean;
  supportingMedias: readonly Media[];
  audio?: Media;
};

export const questionLimits = {
  maxQuestionLength: 500,
  maxOptionLength: 200,
  minOptions: 2,
  maxOptions: 5,
} as const;

/**
 * This one object can fill several places in a list, so it must never be changed in place.
 * `changeOption` copies an option before altering it.
 */
const blankOption: AuthoredOption = {
  optionString: '',
  optionSupportingMedia: {},
  isCorrectOption: false,
};

/**
 * The missing correct option is noted from the start, while the two flags for emptiness wait for
 * an edit or for `check`.
 */
export const questionInitialObject: AuthoredQuestion = {
  questionString: '',
  questionImage: '',
  options: [blankOption, blankOption],
  errorState: {
    noCorrectOptionSelectedError: true,
    multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2Error: false,
    questionStringEmpty: false,
    optionEmpty: false,
  },
  selectedOptionType: 'text',
  answerExplanation: '',
  answerExplanationMedias: [],
  marks: 1,
  optionInteractionType: 'general',
  saved: false,
  supportingMedias: [],
};

/**
 * An empty record has no `cfUrl`, and that is how "no picture" is recognised.
 */
const pictureOf = ({ optionSupportingMedia }: AuthoredOption): string | undefined =>
  optionSupportingMedia.cfUrl;

/**
 * A text of blanks alone does not count, but a picture or a sound is enough without any text.
 */
const isFilled = (option: AuthoredOption) =>
  Boolean(option.optionString.trim() || pictureOf(option) || option.optionAudio);

/** With other options, and with what is wrong about them. */
function withOptions(
  question: AuthoredQuestion,
  options: readonly AuthoredOption[],
): AuthoredQuestion {
  // Two correct of two is an error; two of three is not, and neither is three of three. None
  // correct is an error at any length.
  const correctCount = options.filter(({ isCorrectOption }) => isCorrectOption).length;
  return {
    ...question,
    options,
    errorState: {
      ...question.errorState,
      noCorrectOptionSelectedError: correctCount === 0,
      multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2Error:
        correctCount === 2 && options.length === 2,
      optionEmpty: !options.every(isFilled),
    },
  };
}

/**
 * An index outside the list alters no option, though the flags are still worked out again.
 */
const changeOption = (
  question: AuthoredQuestion,
  index: number,
  change: Partial<AuthoredOption>,
): AuthoredQuestion =>
  withOptions(
    question,
    question.options.map((option, at) => (at === index ? { ...option, ...change } : option)),
  );

export function setQuestionString(question: AuthoredQuestion, text: string): AuthoredQuestion {
  // Only the front is trimmed: cutting the end as well would swallow the space typed between two
  // words.
  const questionString = text.trimStart();
  // A missing text is only complained about when the question is saved, and until there is one.
  const questionStringEmpty = questionString ? false : question.errorState.questionStringEmpty;
  return {
    ...question,
    questionString,
    errorState: { ...question.errorState, questionStringEmpty },
  };
}

export const setOptionString = (question: AuthoredQuestion, index: number, text: string) =>
  changeOption(question, index, { optionString: text.trimStart() });

/**
 * The index must exist, as the option is read before it is changed. Several options may be
 * correct, so marking one leaves the others alone.
 */
export const toggleCorrect = (question: AuthoredQuestion, index: number) =>
  changeOption(question, index, { isCorrectOption: !question.options[index].isCorrectOption });

/**
 * At five options the same object comes back, so nothing changes for the caller.
 */
export const addOption = (question: AuthoredQuestion): AuthoredQuestion =>
  question.options.length < questionLimits.maxOptions
    ? withOptions(question, [...question.options, blankOption])
    : question;

/**
 * Removing the only correct option brings back the error for having none, as the flags are counted
 * over what is left.
 */
export const removeOption = (question: AuthoredQuestion, index: number): AuthoredQuestion =>
  question.options.length > questionLimits.minOptions
    ? withOptions(
        question,
        question.options.filter((_, at) => at !== index),
      )
    : question;

/** Whether anything would be lost if the author chose another kind of options. */
export const hasOptionContent = ({ options }: AuthoredQuestion) => options.some(isFilled);

export const setOptionType = (
  question: AuthoredQuestion,
  selectedOptionType: OptionType,
): AuthoredQuestion => {
  // Options without content are kept as they are, including a correct mark, which does not count
  // as content. As soon as one has content, all are made blank, but their number stays.
  const options = hasOptionContent(question)
    ? question.options.map(() => blankOption)
    : question.options;
  return withOptions({ ...question, selectedOptionType }, options);
};

/** Where an uploaded file goes. */
export type MediaTarget =
  | { flow: 'questionImage' | 'answerExplanationImage' | 'questionAudio' }
  | { flow: 'optionImage' | 'optionAudio'; optionIndex: number };

export function setMedia(
  question: AuthoredQuestion,
  target: MediaTarget,
  media: Media,
): AuthoredQuestion {
  switch (target.flow) {
    case 'questionImage':
      // The new file replaces the list, so there is one picture at most.
      return { ...question, supportingMedias: [media] };
    case 'answerExplanationImage':
      return { ...question, answerExplanationMedias: [media] };
    case 'questionAudio':
      return { ...question, audio: media };
    case 'optionImage':
      // The name counts from one: index 1 gives `image 2`. It replaces whatever text the option
      // had.
      return changeOption(question, target.optionIndex, {
        optionSupportingMedia: media,
        optionString: `image ${target.optionIndex + 1}`,
      });
    case 'optionAudio':
      return changeOption(question, target.optionIndex, {
        optionAudio: media,
        optionString: `audio ${target.optionIndex + 1}`,
      });
  }
}

export type ImageTarget = Exclude<MediaTarget, { flow: 'questionAudio' }>;

/**
 * Gives `undefined` for both audio targets, and for an option whose media record is empty.
 */
export function findImage(question: AuthoredQuestion, target: MediaTarget): Media | undefined {
  if (target.flow === 'questionImage') return question.supportingMedias[0];
  if (target.flow === 'answerExplanationImage') return question.answerExplanationMedias[0];
  if (target.flow !== 'optionImage') return undefined;
  const { optionSupportingMedia } = question.options[target.optionIndex];
  // The check for `cfUrl` is what justifies the cast, as the empty record has none.
  return optionSupportingMedia.cfUrl ? (optionSupportingMedia as Media) : undefined;
}

export function removeImage(question: AuthoredQuestion, target: MediaTarget): AuthoredQuestion {
  if (target.flow === 'questionImage') return { ...question, supportingMedias: [] };
  if (target.flow === 'answerExplanationImage') return { ...question, answerExplanationMedias: [] };
  // Audio targets leave the question untouched.
  if (target.flow !== 'optionImage') return question;
  // The text goes too, since `setMedia` put the picture's name there; otherwise the option would
  // still count as filled.
  return changeOption(question, target.optionIndex, {
    optionSupportingMedia: {},
    optionString: '',
  });
}

/** With everything marked that keeps the question from being saved. */
export const check = (question: AuthoredQuestion): AuthoredQuestion => {
  // Passes the same options through to renew their flags. That matters for a fresh question, whose
  // `optionEmpty` is false although both options are blank.
  const checked = withOptions(question, question.options);
  const questionStringEmpty = question.questionString.trim() === '';
  return { ...checked, errorState: { ...checked.errorState, questionStringEmpty } };
};

/**
 * Reads only the flags already set and examines nothing itself, so it is meant for the result of
 * `check`.
 */
export const isSound = ({ errorState }: AuthoredQuestion) =>
  !Object.values(errorState).some(Boolean);

/** What is wrong about the options: the first thing, if there are several. */
export function getOptionError({ errorState }: AuthoredQuestion): TextKey | undefined {
  // The order decides what the author sees: a fresh question after `check` has no correct option
  // and empty ones, and is told about the correct option first.
  if (errorState.noCorrectOptionSelectedError) return textKeys.noCorrectOptionSelectedErrorText;
  if (errorState.multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2Error) {
    return textKeys.multipleCorrectOptionsOnlyWhenOptionsAreMoreThan2ErrorText;
  }
  return errorState.optionEmpty ? textKeys.allOptionsMustBeFilled : undefined;
}
