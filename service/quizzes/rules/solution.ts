/*
 * Decides whether an answer is right and makes up right or wrong answers for seeds and tests. Both
 * directions read the same English form of the question and the same list of right ids, so they
 * have to change together when a type of question does.
 */
import type { Id } from '../../core/records';
import { bankQuestion } from '../../questions/bank';
import type { Question } from '../../questions/question';
import { questionFor } from '../../questions/questionFor';
import type { GivenAnswer, Lifeline } from '../state';

export type Picks = Pick<GivenAnswer, 'picked' | 'number' | 'words'>;

/**
 * Filled on first use and kept as long as the process runs. Ids that the bank does not know are
 * not stored.
 */
const known = new Map<Id, Question>();

/** The question in the language in which answers are compared. */
const comparable = (questionId: Id): Question | undefined => {
  const item = bankQuestion(questionId);
  if (!item) return undefined;
  const question = known.get(questionId) ?? questionFor(item, 'en');
  known.set(questionId, question);
  return question;
};

const rangeOf = (text: string) => text.split('-').map(Number);

/** The right options, in their right order where the order counts. */
const rightIds = ({ questionTypes, correctOptions }: Question): Id[] => {
  // Questions of order keep their whole solution as one JSON object in the first correct option;
  // its values, in key order, are the ids in sequence.
  const isOrder = questionTypes.includes('rearrange_order') || questionTypes.includes('match_up');
  return isOrder
    ? Object.values(JSON.parse(correctOptions[0].optionString) as Record<string, Id>)
    : correctOptions.map(({ optionId }) => optionId);
};

export const isRightAnswer = (
  questionId: Id,
  { picked, number, words }: Picks,
  lifeline?: Lifeline,
): boolean => {
  const question = comparable(questionId);
  // Holds for sliders and jumbled words too: a number or words without a picked option are wrong.
  if (!question || picked.length === 0) return false;
  const { questionTypes, correctOptions } = question;
  const right = rightIds(question);
  if (questionTypes.includes('rearrange_order') || questionTypes.includes('match_up')) {
    return picked.join() === right.join();
  }
  if (questionTypes.includes('slider')) {
    const [from, to] = rangeOf(correctOptions[0].optionString);
    // Both ends of the range are right.
    return number !== undefined && from <= number && number <= to;
  }
  if (questionTypes.includes('jumble_word')) return words === correctOptions[0].optionString;
  // The bonus shot allows two tries.
  if (lifeline === 'bonus_shot' && picked.length <= 2)
    return picked.some((id) => right.includes(id));
  // Order does not matter here, but a missing or an additional option makes it wrong.
  return picked.length === right.length && right.every((id) => picked.includes(id));
};

/** A right answer, or the likeliest slip: what somebody might really press. */
export const samplePicks = (questionId: Id, isRight: boolean): Picks => {
  const question = comparable(questionId);
  if (!question) return { picked: [] };
  const { questionTypes, options, correctOptions } = question;
  const right = rightIds(question);
  if (questionTypes.includes('slider')) {
    const [from] = rangeOf(correctOptions[0].optionString);
    // One below the lower end is just outside. The picked ids are sent along even for a slip,
    // since an empty list would be wrong for another reason.
    return { picked: right, number: isRight ? from : from - 1 };
  }
  if (questionTypes.includes('jumble_word')) {
    const { optionString } = correctOptions[0];
    const words = isRight ? optionString : optionString.split(' ').reverse().join(' ');
    return { picked: right, words };
  }
  if (isRight) return { picked: right };
  // When every option is right, no wrong one is left to press, so only the order can be wrong: a,
  // b, c becomes b, c, a. Otherwise the first wrong option is taken.
  const isOrder = right.length === options.length;
  const wrong = options.map(({ optionId }) => optionId).filter((id) => !right.includes(id));
  return { picked: isOrder ? [...right.slice(1), right[0]] : wrong.slice(0, 1) };
};
