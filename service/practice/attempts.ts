/*
 * Keeps one attempt for each pair of quiz and player, and works out marks from it. Marks are not
 * stored: they are counted from the responses and the quiz's questions when asked for.
 */
import type { World } from '../areas';
import type { Id } from '../core/records';
import { seal } from '../core/seal';
import type { Attempt, PracticeQuestion, Response } from './state';

/**
 * The quiz comes first, then one space, then the player. `finishedIn` matches the front of this
 * key and `forgetAttempts` its end, so a change of order or separator must be made in all three.
 */
const keyOf = (quizId: Id, userId: Id) => `${quizId} ${userId}`;

export const attemptOf = ({ practice }: World, quizId: Id, userId: Id | undefined) =>
  userId ? practice.attempts.get(keyOf(quizId, userId)) : undefined;

export const keepAttempt = ({ practice }: World, quizId: Id, userId: Id, attempt: Attempt) =>
  void practice.attempts.set(keyOf(quizId, userId), seal(attempt));

export type Finished = { userId: Id; attempt: Attempt };

/**
 * Goes through the attempts of all quizzes, and cuts the player's id out of the key after the quiz
 * id and the space.
 */
export const finishedIn = ({ practice }: World, quizId: Id): Finished[] =>
  [...practice.attempts].flatMap(([key, attempt]) =>
    attempt.isFinal && key.startsWith(`${quizId} `)
      ? [{ userId: key.slice(quizId.length + 1), attempt }]
      : [],
  );

export const forgetAttempts = ({ practice }: World, userId: Id) => {
  for (const key of [...practice.attempts.keys()]) {
    if (key.endsWith(` ${userId}`)) practice.attempts.delete(key);
  }
  // Quizzes that the player wrote go too, whether published or not.
  for (const { _id, authorId } of [...practice.written.values()]) {
    if (authorId === userId) practice.written.delete(_id);
  }
};

/** All that are right, and nothing else. */
export const isRight = ({ correctOptions }: PracticeQuestion, { optionIds }: Response) =>
  optionIds.length === correctOptions.length &&
  correctOptions.every(({ optionId }) => optionIds.includes(optionId));

/** Each answer with its question, in the player's order. */
export const answered = (questions: PracticeQuestion[], { responses }: Attempt) => {
  const byId = new Map(questions.map((question) => [question.questionId, question]));
  // A response to a question that is not in the list is dropped, so it cannot count.
  return responses.flatMap((response) => {
    const question = byId.get(response.questionId);
    return question ? [{ question, response, isCorrect: isRight(question, response) }] : [];
  });
};

export const marksOf = (questions: PracticeQuestion[], attempt: Attempt) =>
  answered(questions, attempt).filter(({ isCorrect }) => isCorrect).length;
