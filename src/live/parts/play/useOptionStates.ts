import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { getOptionStates } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';

/** How each option stands. First the chosen one shows; a frame later the others step back. */
export function useOptionStates(question: QuestionInPlay, isRevealed: boolean) {
  const wasAnswered = useAfterPaint(question.isAnswered);
  const isAnswered = question.isAnswered && (wasAnswered || isRevealed);
  return getOptionStates({ ...question, isAnswered }, isRevealed);
}
