import type { Id } from '../../core/records';
import type { Contender } from '../rules/ranking';
import type { Quiz } from '../state';

/** How everybody fared on one question. Whoever flipped it away counts on it too. */
export const questionMetrics = (contenders: Contender[], index: number) => {
  const answers = contenders.flatMap((one) =>
    one.answers.filter((answer) => answer.index === index),
  );
  return {
    answeredCorrectlyCount: answers.filter(({ isRight }) => isRight).length,
    answeredWronglyCount: answers.filter(({ isRight, picked }) => !isRight && picked.length > 0)
      .length,
    lifelineUsedCount: contenders.filter(({ lifelines }) =>
      lifelines.some((used) => used.index === index),
    ).length,
  };
};

/** The same for a whole quiz, under names such as "<question>:answeredCorrectlyCount". */
export const questionsAnalytics = ({ questionIds }: Quiz, contenders: Contender[]) =>
  Object.fromEntries(
    questionIds.flatMap((questionId: Id, index) =>
      Object.entries(questionMetrics(contenders, index)).map(([name, count]) => [
        `${questionId}:${name}`,
        count,
      ]),
    ),
  );
