import type { Option } from '@/core/services/records/question';
import { hasSeveralAnswers } from './answering';
import { isCorrectResponse, type QuestionInPlay } from './questionInPlay';

export type OptionLook = 'correct' | 'wrong' | 'selected' | 'disabled' | 'open';

/** How an option of a choice is drawn. Every right one shows at the end, picked or not. */
export function getOptionLook(
  question: QuestionInPlay,
  optionId: string,
  isRevealed: boolean,
): OptionLook {
  const { task, isAnswered, selectedOptionIds } = question;
  const isSelected = selectedOptionIds.includes(optionId);
  if (isRevealed) {
    if (task.kind === 'choice' && task.correctOptionIds.includes(optionId)) return 'correct';
    // With the bonus shot a wrong try beside the right one is forgiven.
    if (isAnswered && isSelected && !isCorrectResponse(question)) return 'wrong';
    // What was picked and never sent does not count.
    if (!isAnswered) return 'disabled';
  }
  if (isSelected) return 'selected';
  return isAnswered || isRevealed ? 'disabled' : 'open';
}

export type OptionState = {
  option: Option;
  look: OptionLook;
  /** Taken away by a lifeline: its place stays empty. */
  isGone: boolean;
  isSelected: boolean;
  /** Several answers are right, so each has a box to tick. */
  hasBox: boolean;
};

/** Each option as a list or a grid draws it. */
export function getOptionStates(question: QuestionInPlay, isRevealed: boolean): OptionState[] {
  const { options, eliminatedOptionIds, selectedOptionIds } = question;
  const hasBox = hasSeveralAnswers(question);
  return options.map((option) => ({
    option,
    look: getOptionLook(question, option.optionId, isRevealed),
    isGone: eliminatedOptionIds.includes(option.optionId),
    isSelected: selectedOptionIds.includes(option.optionId),
    hasBox,
  }));
}
