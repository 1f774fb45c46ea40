import { second } from '../../core/times';
import type { QuestionSheet, Quiz } from '../state';

type Timed = Pick<Quiz, 'startsAt' | 'secondsPerQuestion'> & Pick<QuestionSheet, 'questionIds'>;

/** The end of each question's time belongs to its result and the leaderboard. */
export const closingSeconds = 9;

/** Clients know our clock only roughly, and ask a little early. */
const earlyForFirst = 2 * second;
const earlyForNext = second;
/** An answer of the last moment may need this long to arrive. */
export const lateAnswers = 2 * second;

export const questionStart = ({ startsAt, secondsPerQuestion }: Timed, index: number) =>
  startsAt + index * secondsPerQuestion * second;

export const questionEnd = (quiz: Timed, index: number) => questionStart(quiz, index + 1);

export const lastQuestionEnd = (quiz: Timed) => questionStart(quiz, quiz.questionIds.length);

/**
 * The question that somebody who asks now is to play. A question that is about to end is no answer:
 * whoever has just finished it would be stuck with it.
 */
export const ongoingIndex = (quiz: Timed, now: number): number | undefined => {
  if (now < quiz.startsAt - earlyForFirst) return undefined;
  const passed = now + earlyForNext - quiz.startsAt;
  const index = Math.max(0, Math.floor(passed / (quiz.secondsPerQuestion * second)));
  return index < quiz.questionIds.length ? index : undefined;
};

export const takesAnswers = (quiz: Timed, index: number, now: number) =>
  now >= questionStart(quiz, index) - earlyForFirst &&
  now <= questionEnd(quiz, index) + lateAnswers;

/** Falls evenly from 1000 to 0 over the time for answering. */
export const scoreAfter = (milliseconds: number, secondsPerQuestion: number) => {
  const window = (secondsPerQuestion - closingSeconds) * second;
  const left = Math.min(Math.max(window - milliseconds, 0), window);
  return Math.floor((left * 1000) / window);
};
