import type { Id, Media } from '../core/records';

export type QuestionType =
  'rearrange_order' | 'match_up' | 'slider' | 'jumble_word' | 'text_reveal' | 'image_reveal';

export type OptionType = 'text' | 'image' | 'audio';

export type Option = {
  optionId: Id;
  optionString: string;
  /** Hindi words to be put into a row: the English ones, in the same order. */
  originalOptionString?: string;
  optionSupportingMedia?: Media;
  optionAudio?: Media;
};

/** A question in one language, before it has a place on the clock. */
export type Question = {
  questionId: Id;
  questionString: string;
  /** Empty for a plain choice. */
  questionTypes: QuestionType[];
  overallOptionTypes: OptionType[];
  options: Option[];
  /** Whoever sends a question to a player enciphers these. */
  correctOptions: Option[];
  matchUpCategories?: string[];
  supportingMedias?: Media[];
  audio?: Media;
  answerExplanation: string;
};
