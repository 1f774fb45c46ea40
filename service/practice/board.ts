/*
 * Builds the results board of a practice quiz from real players who finished it and a simulated
 * company. The company's draws are seeded with the quiz's id, so the same quiz gets the same draws
 * on each call without anything being stored.
 */
import type { Moment, Scene } from '../core/area';
import { seededRandom } from '../core/ids';
import type { Id } from '../core/records';
import { peopleOf, skillOf } from '../quizzes/crowd/people';
import { finishedIn, marksOf } from './attempts';
import type { PracticeQuiz } from './quizzes';

export type Standing = { userId: Id; marks: number; seconds: number };

const FEWEST = 9;
/**
 * The upper bound is not reached: with draws below 1, the count runs from 9 to 39.
 */
const MOST = 40;

/** How many people of the world have played it. */
const companyCount = ({ _id, hasCompany }: PracticeQuiz) =>
  hasCompany ? FEWEST + Math.floor(seededRandom(`company of ${_id}`)() * (MOST - FEWEST)) : 0;

export const participantCountOf = ({ world }: Scene, quiz: PracticeQuiz) =>
  companyCount(quiz) + finishedIn(world, quiz._id).length;

/** The same people do well again and again. */
const companyIn = (moment: Moment, quiz: PracticeQuiz): Standing[] => {
  // The order of the draws matters. Each person first gets a place, then those chosen draw their
  // answers and their time, so one more call in between changes all later results.
  const random = seededRandom(`results of ${quiz._id}`);
  return peopleOf(moment)
    .map((userId) => ({ userId, place: random() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, companyCount(quiz))
    .map(({ userId }) => {
      // A skill of 0.5 gives a chance of 0.55 for each question.
      const chance = 0.25 + 0.6 * skillOf(userId);
      const answers = Array.from({ length: quiz.questionCount }, random);
      const marks = answers.filter((answer) => answer < chance).length;
      return { userId, marks, seconds: Math.round(quiz.seconds * (0.25 + 0.6 * random())) };
    });
};

/** Marks count first, then the time. */
export const standingsIn = (moment: Moment, quiz: PracticeQuiz): Standing[] => {
  const questions = quiz.questionsIn('en');
  const players = finishedIn(moment.world, quiz._id).map(({ userId, attempt }) => ({
    userId,
    marks: marksOf(questions, attempt),
    seconds: attempt.totalTimeTakenInSeconds,
  }));
  // On equal marks and time real players stand before the company, because they come first in the
  // list and the sort is stable.
  return [...players, ...companyIn(moment, quiz)].sort(
    (one, other) => other.marks - one.marks || one.seconds - other.seconds,
  );
};
