import type { Id } from '../../core/records';
import type { GivenAnswer, Play } from '../state';

/** Somebody who answers, be it a player or one of the rivals. */
export type Contender = Play & { userId: Id };

export type Standing = { userId: Id; marks: number; isOut: boolean };

const totalOf = (answers: GivenAnswer[]) => answers.reduce((sum, { marks }) => sum + marks, 0);
const lastAnswerAt = (answers: GivenAnswer[]) => Math.max(...answers.map(({ at }) => at));

/** Higher marks first; of equal ones whoever answered last earlier. */
const byMarks = (one: GivenAnswer[], other: GivenAnswer[]) =>
  totalOf(other) - totalOf(one) || lastAnswerAt(one) - lastAnswerAt(other);

/** The board as it stands after the question `upTo`. */
export const rankByMarks = (contenders: Contender[], upTo: number): Standing[] =>
  contenders
    .map(({ userId, answers }) => ({
      userId,
      answers: answers.filter(({ index }) => index <= upTo),
    }))
    .filter(({ answers }) => answers.length > 0)
    .sort((one, other) => byMarks(one.answers, other.answers))
    .map(({ userId, answers }) => ({ userId, marks: totalOf(answers), isOut: false }));

/** How many questions somebody has survived: a wrong, an empty and a missing answer all knock out. */
export const survivedCount = ({ answers }: Play) => {
  const right = new Set(answers.filter(({ isRight }) => isRight).map(({ index }) => index));
  let count = 0;
  while (right.has(count)) count += 1;
  return count;
};

/** The question that ended a knockout: few enough were right on it, or it was the last. */
export const knockoutEnd = (
  contenders: Contender[],
  { winnersAtMost, overCount, count }: { winnersAtMost: number; overCount: number; count: number },
): number | undefined => {
  const survived = contenders.map(survivedCount);
  for (let index = 0; index < overCount; index += 1) {
    const left = survived.filter((questions) => questions > index).length;
    if (left <= winnersAtMost || index === count - 1) return index;
  }
  return undefined;
};

/** Those still in come first, by marks; then the others, whoever lasted longest first. */
export const rankKnockout = (contenders: Contender[], upTo: number): Standing[] => {
  const reach = (contender: Contender) => Math.min(survivedCount(contender), upTo + 1);
  const reaches = new Map(contenders.map((contender) => [contender.userId, reach(contender)]));
  const reachOf = ({ userId }: Standing) => reaches.get(userId) ?? 0;
  return rankByMarks(contenders, upTo)
    .map((standing) => ({ ...standing, isOut: reachOf(standing) <= upTo }))
    .sort((one, other) => reachOf(other) - reachOf(one));
};
