import type { QuestionInPlay } from './questionInPlay';

// What a press does to the question. Each function returns the same record when nothing changes.

const isOpen = ({ answerPhase }: QuestionInPlay) => answerPhase === 'open';

const answered = (question: QuestionInPlay, answeredScore: number): QuestionInPlay => ({
  ...question,
  answerPhase: 'standing',
  isAnswered: true,
  answeredScore,
});

/** Options that were picked but not submitted do not count. */
export const timeUp = (question: QuestionInPlay): QuestionInPlay =>
  isOpen(question) ? { ...question, answerPhase: 'standing', selectedOptionIds: [] } : question;

export type Verdict = 'counted' | 'doubted' | 'refused';

export const settle = (question: QuestionInPlay, verdict: Verdict): QuestionInPlay => ({
  ...question,
  answerPhase: verdict,
  answeredScore: verdict === 'refused' ? 0 : question.answeredScore,
});

/** More than one option is right, and a press can be taken back until it is submitted. */
export const hasSeveralAnswers = ({ task }: QuestionInPlay) =>
  task.kind === 'choice' && task.correctOptionIds.length > 1;

/** A single answer counts at once; the bonus shot waits for a second one. */
export function selectOption(question: QuestionInPlay, optionId: string, score: number) {
  const { selectedOptionIds, selectedLifeline, eliminatedOptionIds } = question;
  if (!isOpen(question) || eliminatedOptionIds.includes(optionId)) return question;
  const isSelected = selectedOptionIds.includes(optionId);
  if (hasSeveralAnswers(question)) {
    const others = selectedOptionIds.filter((id) => id !== optionId);
    return { ...question, selectedOptionIds: isSelected ? others : [...others, optionId] };
  }
  if (isSelected) return question;
  const next = { ...question, selectedOptionIds: [...selectedOptionIds, optionId] };
  const wanted = selectedLifeline === 'bonus_shot' ? 2 : 1;
  return next.selectedOptionIds.length < wanted ? next : answered(next, score);
}

export function selectWord(question: QuestionInPlay, index: number): QuestionInPlay {
  const { selectedJumbleWordsIndex: taken, task } = question;
  const isFull = task.kind !== 'jumble' || taken.length >= task.slotCount;
  if (!isOpen(question) || isFull || taken.includes(index)) return question;
  return { ...question, selectedJumbleWordsIndex: [...taken, index] };
}

export const resetWords = (question: QuestionInPlay): QuestionInPlay =>
  isOpen(question) && question.selectedJumbleWordsIndex.length > 0
    ? { ...question, selectedJumbleWordsIndex: [] }
    : question;

export function moveOption(question: QuestionInPlay, from: number, to: number): QuestionInPlay {
  if (!isOpen(question) || from === to) return question;
  const options = [...question.options];
  options.splice(to, 0, ...options.splice(from, 1));
  return { ...question, options };
}

export const selectNumber = (question: QuestionInPlay, number: number): QuestionInPlay =>
  isOpen(question) && question.selectedNumberFromRange !== number
    ? { ...question, selectedNumberFromRange: number }
    : question;

/** For every kind of answer that the player has to finish. */
export const submit = (question: QuestionInPlay, score: number): QuestionInPlay =>
  isOpen(question) ? answered(question, score) : question;

/** The height of a place in an ordering, with the gap below it. */
export const PLACE_HEIGHT = 60;

/** Where an option stands that was dragged by `distance` points. */
export function getNewIndex(from: number, distance: number, count: number) {
  const to = from + Math.trunc(distance / PLACE_HEIGHT);
  return Math.min(Math.max(to, 0), count - 1);
}
