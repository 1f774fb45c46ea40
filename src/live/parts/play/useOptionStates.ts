import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { useWhatIsLeft } from '@/quiz/parts/useWhatIsLeft';
import { getOptionStates } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';

/** How each option looks. The chosen one changes first, and the others fade a frame later. */
export function useOptionStates(question: QuestionInPlay, isRevealed: boolean) {
  useWhatIsLeft(question.options, question.eliminatedOptionIds);
  const wasAnswered = useAfterPaint(question.isAnswered);
  const isAnswered = question.isAnswered && (wasAnswered || isRevealed);
  return getOptionStates({ ...question, isAnswered }, isRevealed);
}
