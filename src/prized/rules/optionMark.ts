import type { Option } from '@/core/services/records/question';
import type { ReviewedQuestion } from './responseQuiz';

export type OptionMark = { isCorrect: boolean; isSelected: boolean };

/** Whether an option of a choice is right, and whether the player took it. */
export function getOptionMark({ task, selected }: ReviewedQuestion, option: Option): OptionMark {
  const { optionId, isCorrectOption = false } = option;
  return {
    isCorrect:
      isCorrectOption || (task.kind === 'choice' && task.correctOptionIds.includes(optionId)),
    isSelected: selected.some((one) => one.optionId === optionId),
  };
}

export const hasSeveralAnswers = ({ task }: ReviewedQuestion) =>
  task.kind === 'choice' && task.correctOptionIds.length > 1;
