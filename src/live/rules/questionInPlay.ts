import { shuffle } from '@/core/kit/lists';
import type { Lifeline, Option, Question, SelectedOption } from '@/core/services/records/question';
import { getAnswerTask, type AnswerTask } from './answerTask';
import type { QuestionTimes } from './questionTimes';

/**
 * open: the player can still change it. standing: final, and on its way to the service, be it as the player has
 * given it or empty because the time was up. doubted: the service has said nothing, or has said no, perhaps only to
 * a repeat of what it had counted before; the board will show.
 */
export type AnswerPhase = 'open' | 'standing' | 'counted' | 'doubted' | 'refused';

/** A question on the screen, with everything that the player has done about it. */
export type QuestionInPlay = {
  question: Question;
  task: AnswerTask;
  times: QuestionTimes;
  /** In the order shown. In an ordering this is the player's answer. */
  options: readonly Option[];
  /** Taken away by the 50:50. */
  eliminatedOptionIds: readonly string[];
  /** In the order chosen. */
  selectedOptionIds: readonly string[];
  selectedNumberFromRange: number;
  /** Places of the words taken, in their order. */
  selectedJumbleWordsIndex: readonly number[];
  selectedLifeline?: Lifeline;
  /** The id of the question that the player has flipped to this one. */
  flippedWithQuestionId?: string;
  answerPhase: AnswerPhase;
  /** The player has given an answer: the time was not simply up. */
  isAnswered: boolean;
  /** What a right answer was worth when it was given; nothing once it is refused. */
  answeredScore?: number;
};

export type Solved = { question: Question; correctOptions: readonly Option[] };

const isInOrder = (options: readonly Option[], order: readonly string[]) =>
  order.length > 0 && order.every((id, place) => options[place]?.optionId === id);

/** An ordering never starts in the right order. */
function shuffleUnsolved(options: readonly Option[], task: AnswerTask, random: () => number) {
  const [first, ...others] = shuffle(options, random);
  const isSolved =
    task.kind === 'ordering' && isInOrder([first, ...others], task.correctOptionsOrder);
  return isSolved ? [...others, first] : [first, ...others];
}

/** A picture or a sound may come without a text. */
const withText = (option: Option): Option => ({
  ...option,
  optionString: option.optionString ?? '',
});

export function prepareQuestion(
  { question, correctOptions }: Solved,
  times: QuestionTimes,
  random: () => number = Math.random,
): QuestionInPlay {
  const task = getAnswerTask(question, correctOptions);
  return {
    question,
    task,
    times,
    options: shuffleUnsolved(question.options.map(withText), task, random),
    eliminatedOptionIds: [],
    selectedOptionIds: [],
    selectedNumberFromRange: task.kind === 'slider' ? task.minValue : 0,
    selectedJumbleWordsIndex: [],
    answerPhase: 'open',
    isAnswered: false,
  };
}

/** The two wrong options that a 50:50 takes away: the first ones, as the service has sent them. */
export function getFiftyFiftyIds({ question, task }: QuestionInPlay): string[] {
  if (task.kind !== 'choice' || task.correctOptionIds.length !== 1) return [];
  const wrong = question.options.filter(({ optionId }) => optionId !== task.correctOptionIds[0]);
  return wrong.length > 2 ? wrong.slice(0, 2).map(({ optionId }) => optionId) : [];
}

export function withLifeline(question: QuestionInPlay, selectedLifeline: Lifeline): QuestionInPlay {
  const eliminatedOptionIds =
    selectedLifeline === 'fifty_fifty' ? getFiftyFiftyIds(question) : question.eliminatedOptionIds;
  return { ...question, selectedLifeline, eliminatedOptionIds };
}

/**
 * For an answer that leant on a lifeline which the service has refused: it is worth what it is worth without
 * one, and nothing on a question that was flipped to.
 */
export const withoutLifeline = (question: QuestionInPlay): QuestionInPlay => ({
  ...question,
  selectedLifeline: undefined,
  eliminatedOptionIds: [],
  answeredScore: question.flippedWithQuestionId ? 0 : question.answeredScore,
});

/** The sentence so far, in the language in which it is compared. */
export const getSentence = ({ task, selectedJumbleWordsIndex }: QuestionInPlay) =>
  task.kind === 'jumble'
    ? selectedJumbleWordsIndex.map((at) => task.sourceWords[at]).join(' ')
    : '';

/** The places of a sentence's words among those to choose from; a word that comes twice has two. */
export function findWords(sentence: string, sourceWords: readonly string[]): number[] {
  const left = [...sourceWords.keys()];
  return sentence.split(' ').flatMap((word) => {
    const at = left.findIndex((index) => sourceWords[index] === word);
    return at < 0 ? [] : left.splice(at, 1);
  });
}

/** Restores an answer that the player gave before leaving. */
export function withAnswer(
  question: QuestionInPlay,
  selected: readonly SelectedOption[],
  answeredScore: number,
): QuestionInPlay {
  const { task, options } = question;
  const selectedOptionIds = selected.map(({ optionId }) => optionId);
  const place = ({ optionId }: Option) => selectedOptionIds.indexOf(optionId);
  const [{ selectedNumberFromRange: number, selectedJumbleWordsSequence: sentence } = {}] =
    selected as readonly Partial<SelectedOption>[];
  return {
    ...question,
    options:
      task.kind === 'ordering' && selected.length > 0
        ? [...options].sort((one, other) => place(one) - place(other))
        : options,
    selectedOptionIds,
    selectedNumberFromRange: number ?? question.selectedNumberFromRange,
    selectedJumbleWordsIndex:
      task.kind === 'jumble' && sentence ? findWords(sentence, task.sourceWords) : [],
    answerPhase: 'counted',
    isAnswered: selected.length > 0,
    answeredScore,
  };
}

const isRightChoice = (
  { selectedLifeline, selectedOptionIds }: QuestionInPlay,
  correctIds: readonly string[],
) => {
  const isCorrect = (id: string) => correctIds.includes(id);
  // The bonus shot allows two tries.
  if (selectedLifeline === 'bonus_shot') return selectedOptionIds.some(isCorrect);
  return selectedOptionIds.length === correctIds.length && selectedOptionIds.every(isCorrect);
};

/** Without a known solution an answer shows as wrong; the service counts it by its own. */
export function isCorrectResponse(question: QuestionInPlay): boolean {
  const { task, options, selectedNumberFromRange: number } = question;
  if (!question.isAnswered) return false;
  switch (task.kind) {
    case 'ordering':
      return isInOrder(options, task.correctOptionsOrder);
    case 'slider':
      return task.correct !== undefined && task.correct[0] <= number && number <= task.correct[1];
    case 'jumble':
      return getSentence(question) === task.sentence;
    case 'choice':
      return task.correctOptionIds.length > 0 && isRightChoice(question, task.correctOptionIds);
  }
}

/** What the service is told: the picks, or all options as they stand in an ordering. */
export function getAnsweredIds(question: QuestionInPlay): string[] {
  const { isAnswered, options, selectedOptionIds, task } = question;
  if (!isAnswered) return [];
  if (task.kind === 'choice') return [...selectedOptionIds];
  const answered = task.kind === 'ordering' ? options : question.question.options.slice(0, 1);
  return answered.map(({ optionId }) => optionId);
}
