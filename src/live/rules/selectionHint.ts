/*
 * Picks the one hint that fits the kind of question, the chosen lifeline and the options selected
 * so far. The kinds with a hint of their own are settled first, so the later checks concern only
 * the others.
 */
import { textKeys, type TextKey } from '@/texts/textKeys';
import { hasSeveralAnswers } from './answering';
import type { QuestionInPlay } from './questionInPlay';

/** What the player may want to know before answering. */
export function getSelectionHint(question: QuestionInPlay): TextKey | undefined {
  const { selectedLifeline, selectedOptionIds, task } = question;
  if (task.kind === 'slider') return textKeys.sliderQuestionTypeHint;
  if (task.kind === 'jumble') return textKeys.jumbleWordQuestionTypeHint;
  if (task.kind === 'ordering') {
    // An ordering task with categories to match gets no hint.
    return task.matchUpCategories ? undefined : textKeys.rearrangeOrderQuestionTypeHint;
  }
  if (!hasSeveralAnswers(question)) {
    return selectedLifeline === 'bonus_shot' ? textKeys.bonusLifelineHint : undefined;
  }
  return selectedOptionIds.length > 0
    ? textKeys.unselectOptionsToViewLifelines
    : textKeys.selectMultipleOptionsText;
}
