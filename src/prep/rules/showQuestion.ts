import type { Id, Media } from '@/core/services/records/common';

type Translated = { hi?: string };

export type KbcOption = { optionId: Id; optionString: string; optionTranslation?: Translated };

export type KbcQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation?: Translated;
  options: KbcOption[];
  correctOptions: { optionId: Id }[];
  audio?: Media;
  supportingMedias?: Media[];
  answerExplanation?: string;
  answerExplanationTranslation?: Translated;
  /** Once it has been answered. */
  userResponse?: {
    userSelectedOptions?: { optionId: Id }[];
    /** In milliseconds. */
    timeTaken?: number;
  };
};

/** For a question without an answer the service sends no record of one, or an empty one. */
export const isAnswered = ({ userResponse }: KbcQuestion) =>
  (userResponse?.userSelectedOptions ?? []).length > 0;

export type ShowLifeline = 'fifty_fifty' | 'flip_the_question' | 'bonus_shot';

export const isCorrectOption = ({ correctOptions }: KbcQuestion, id: Id) =>
  correctOptions.some(({ optionId }) => optionId === id);

/** With a bonus shot one of the picks must be right; without it all right options must have been picked. */
export const isRight = (question: KbcQuestion, picks: readonly Id[], lifeline?: ShowLifeline) =>
  lifeline === 'bonus_shot'
    ? picks.some((id) => isCorrectOption(question, id))
    : picks.length > 0 && question.correctOptions.every(({ optionId }) => picks.includes(optionId));

/** What fifty-fifty takes away: the first two that are wrong. */
export const findWrongPair = (question: KbcQuestion): readonly Id[] =>
  question.options
    .map(({ optionId }) => optionId)
    .filter((id) => !isCorrectOption(question, id))
    .slice(0, 2);

const has = ({ options }: KbcQuestion, id?: Id) => options.some(({ optionId }) => optionId === id);

/** What the player saw when answering: the flip had put another question in its place. */
export const findAnswered = (question: KbcQuestion, flipQuestion?: KbcQuestion): KbcQuestion => {
  const pick = question.userResponse?.userSelectedOptions?.[0]?.optionId;
  const wasFlipped = pick && flipQuestion && !has(question, pick) && has(flipQuestion, pick);
  return wasFlipped ? { ...flipQuestion, userResponse: question.userResponse } : question;
};

export type OptionLook = 'open' | 'picked' | 'right' | 'dimmed' | 'hidden';

type Board = {
  question: KbcQuestion;
  picks: readonly Id[];
  /** Taken away by fifty-fifty. */
  hidden: readonly Id[];
  isAnswered: boolean;
  isRevealed: boolean;
};

export function getOptionLook(board: Board, id: Id): OptionLook {
  if (board.isRevealed && isCorrectOption(board.question, id)) return 'right';
  if (board.picks.includes(id)) return 'picked';
  if (board.hidden.includes(id)) return 'hidden';
  return board.isAnswered ? 'dimmed' : 'open';
}
