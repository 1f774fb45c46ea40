import type { Id, Iso, Media } from './common';

export type Lifeline = 'fifty_fifty' | 'flip_the_question' | 'bonus_shot';
export type OptionType = 'text' | 'image' | 'audio';

/**
 * `optionString` of the right option says more than its text: of a slider the range "40-60", of
 * an ordering the ids in their right order as JSON text, of jumbled words the sentence.
 */
export type Option = {
  optionId: Id;
  optionString: string;
  /** The words of a jumbled sentence in its own language, in the same order. */
  originalOptionString?: string;
  optionSupportingMedia?: Media;
  optionAudio?: Media;
  isCorrectOption?: boolean;
};

export type SelectedOption = {
  optionId: Id;
  selectedNumberFromRange?: number;
  selectedJumbleWordsSequence?: string;
};

export type QuestionType =
  'rearrange_order' | 'match_up' | 'slider' | 'jumble_word' | 'text_reveal' | 'image_reveal';

export type Question = {
  questionId: Id;
  questionString: string;
  /** Empty for a plain choice. */
  questionTypes: QuestionType[];
  overallOptionTypes: OptionType[];
  options: Option[];
  /** A text is enciphered. */
  correctOptions: Option[] | string;
  /** The order in which the options of a match-up must be placed. */
  matchUpCategories?: string[];
  supportingMedias?: Media[];
  audio?: Media;
  answerExplanation?: string;
  /** With the 9 closing seconds. */
  allottedTimeInSeconds: number;
  questionStartTime: Iso;
  questionEndTime: Iso;
  ongoingQuestionIndex?: number;
  /** "basic"; anything else marks the question of a flip. */
  classificationType?: string;
  selectedOptionType?: OptionType;
};

export type LifelineRedeemInfo = { usedLifelineCount: number; isFlipTheQuestionRedeemed: boolean };

/** By answered question; after a flip by the question that came in its place. */
export type QuestionResponses = Record<
  Id,
  {
    userResponse?: { userSelectedOptions?: SelectedOption[]; timeTaken?: number };
    lifelineRedeemed?: Lifeline;
    flippedWithQuestionId?: Id;
  }
>;

export type QuestionReply = {
  ongoingQuestion?: Question;
  /** Absent once that lifeline is used up. */
  flipQuestion?: Question;
  userScore?: number;
  opponentScore?: number;
  questionCount?: number;
  isKnockoutFinished?: boolean;
  questionIdToResponseInfoObject?: QuestionResponses;
  hasUserAlreadyRespondedOnQuestion?: boolean;
  userSelectedOptions?: SelectedOption[];
  /** The score held when answering, in spite of its name. */
  totalTimeTakenInSeconds?: number;
  lifelineRedeemed?: Lifeline;
  lifelineRedeemInfo: LifelineRedeemInfo;
};

export type Answer = {
  mcqId: Id;
  participationToken?: string;
  /** After a flip the question that came in its place. */
  attemptedQuestionId: Id;
  /** Empty: the time was up. */
  selectedOptionIds: Id[];
  encryptedMarksScored?: string;
  dailySeriesMcqId?: Id;
};

export type Marks = {
  totalTimeTakenInSeconds: number;
  marksScored: number;
  redeemedLifeLine?: Lifeline;
  flippedWithQuestionId?: Id;
  selectedNumberFromRange?: number;
  selectedJumbleWordsSequence?: string;
};
