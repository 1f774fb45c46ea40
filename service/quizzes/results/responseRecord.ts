import type { Scene } from '../../core/area';
import { kindOf } from '../kinds';
import { lateAnswers, questionEnd } from '../rules/questionTimes';
import { survivedCount } from '../rules/ranking';
import type { Entry, GivenAnswer, Play, Quiz } from '../state';
import { contendersOf, endingIndex } from './standings';

/** Numbers and words stand with the one option that such a question has. */
export const selectedOptions = ({ picked, number, words }: GivenAnswer) =>
  picked.map((optionId) => ({
    optionId,
    selectedNumberFromRange: number,
    selectedJumbleWordsSequence: words,
  }));

export const lifelineInfo = ({ lifelines }: Play) => ({
  usedLifelineCount: lifelines.length,
  isFlipTheQuestionRedeemed: lifelines.some(({ name }) => name === 'flip_the_question'),
});

export const responsesOf = ({ answers, lifelines }: Play, { questionIds }: Quiz) =>
  Object.fromEntries(
    answers.map((answer) => [
      answer.questionId,
      {
        userResponse: { userSelectedOptions: selectedOptions(answer), timeTaken: answer.score },
        lifelineRedeemed: lifelines.find(({ index }) => index === answer.index)?.name,
        flippedWithQuestionId:
          answer.questionId === questionIds[answer.index] ? undefined : questionIds[answer.index],
      },
    ]),
  );

/** Also somebody who has missed a question is out, without having said anything. */
export const isKnockedOut = (scene: Scene, quiz: Quiz, entry: Play) => {
  if (!kindOf(scene, quiz).endsWithMistake) return false;
  if (entry.answers.some(({ isRight }) => !isRight)) return true;
  const isOver = (_: string, index: number) => scene.now > questionEnd(quiz, index) + lateAnswers;
  const overCount = quiz.questionIds.filter(isOver).length;
  const end = endingIndex(scene, quiz, contendersOf(scene, quiz)) ?? Infinity;
  return survivedCount(entry) < Math.min(overCount, end + 1);
};

/** What has become of a player's registration so far. */
export const responseRecord = (scene: Scene, quiz: Quiz, entry: Entry) => {
  const { outcome } = entry;
  const isOut = isKnockedOut(scene, quiz, entry);
  return {
    // Also after the last answer: whoever comes back wants to see what has become of it.
    isEditable: !isOut && scene.now <= quiz.endsAt,
    isUserKnockedOut: kindOf(scene, quiz).endsWithMistake ? isOut : undefined,
    lifelineRedeemInfo: lifelineInfo(entry),
    questionIdToResponseInfoObject: responsesOf(entry, quiz),
    ...(outcome && {
      position: `${outcome.rank}_${outcome.players}`,
      vnr: outcome.ratingBefore,
      newVnr: outcome.ratingAfter,
      prizeAmountInInr: outcome.prize,
      prizeAmountInZelks: outcome.zelks,
    }),
  };
};
