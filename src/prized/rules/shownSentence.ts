import type { AnswerTask } from '@/live/rules/answerTask';
import { findWords } from '@/live/rules/questionInPlay';

type Jumble = Extract<AnswerTask, { kind: 'jumble' }>;

/** Sentences are kept in the language in which they are compared: here in the words that were played with. */
export function getShownSentence({ words, sourceWords }: Jumble, sentence = ''): string {
  const places = findWords(sentence, sourceWords);
  const isKnown = places.length === sentence.split(' ').length;
  return isKnown ? places.map((at) => words[at]).join(' ') : sentence;
}
