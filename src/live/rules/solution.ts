/*
 * Puts the right answer of a question into one line of text, in a form that suits its kind.
 */
import type { Option } from '@/core/services/records/question';
import { findWords, type QuestionInPlay } from './questionInPlay';

/**
 * Keeps the order of the ids; an id without an option adds nothing.
 */
const getTexts = (options: readonly Option[], ids: readonly string[]) =>
  ids.flatMap((id) => options.find(({ optionId }) => optionId === id)?.optionString ?? []);

/** The right answer in words; empty when it is not known, or a picture. */
export function getSolutionText({ task, options }: QuestionInPlay): string {
  switch (task.kind) {
    case 'choice':
      // Empty texts are dropped, or stray commas would remain.
      return getTexts(options, task.correctOptionIds).filter(Boolean).join(', ');
    case 'ordering': {
      const { matchUpCategories: categories, correctOptionsOrder } = task;
      const texts = getTexts(options, correctOptionsOrder);
      return texts.map((text, at) => (categories ? `${categories[at]}: ${text}` : text)).join(', ');
    }
    case 'slider':
      // Equal ends are shown once: 3 and 7 give "3-7", but 5 and 5 give "5".
      return [...new Set(task.correct)].join('-');
    case 'jumble':
      // The positions found are looked up in task.words, in the order of the sentence.
      return findWords(task.sentence ?? '', task.sourceWords)
        .map((at) => task.words[at])
        .join(' ');
  }
}
