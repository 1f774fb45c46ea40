import type { Id } from '@/core/services/records/common';

type Translated = { hi?: string };

type Option = { optionId: Id; optionString: string; optionTranslation?: Translated };

export type FffQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation?: Translated;
  options: Option[];
  /** In their right order. */
  correctOptions: { optionId: Id }[];
  /** Once it has been solved: in seconds. */
  userResponse?: { isAnswerCorrect?: boolean; timeTaken?: number };
};

export const isSolved = ({ userResponse }: FffQuestion) => userResponse?.isAnswerCorrect === true;

/** Picks are places of options, in the order in which they were pressed. */
export const getPickedIds = ({ options }: FffQuestion, picks: readonly number[]): readonly Id[] =>
  picks.map((place) => options[place].optionId);

export const isInOrder = (question: FffQuestion, picks: readonly number[]) => {
  const ids = getPickedIds(question, picks);
  const { correctOptions } = question;
  return (
    ids.length === correctOptions.length &&
    correctOptions.every(({ optionId }, place) => optionId === ids[place])
  );
};

export const getRightPicks = ({ options, correctOptions }: FffQuestion): readonly number[] =>
  correctOptions.map(({ optionId }) => options.findIndex((option) => option.optionId === optionId));

/** A to D. */
export const getLetter = (place: number) => String.fromCharCode(65 + place);

/** "A) Ganga" */
export const nameOptions = ({ options }: FffQuestion): readonly string[] =>
  options.map(({ optionString }, place) => `${getLetter(place)}) ${optionString}`);

/** After a right answer the player goes on to what is still to be solved. */
export const findNextUnsolved = (questions: readonly FffQuestion[], from: number) =>
  questions.findIndex((question, index) => index > from && !isSolved(question));
