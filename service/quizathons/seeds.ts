import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { rememberQuiz } from '../quizzes/seeds';
import { keepTimetable } from '../quizzes/timetable/timetable';
import { quizzesOfQuizathon } from './boards';
import { quizathonsAt } from './quizathon';

/** A player who took part in the last quizathon, won nothing, and has a certificate to claim. */
export const seedQuizathons = (moment: Moment) => {
  keepTimetable(moment);
  const { _id: userId, rating: ratingAfter } = demoPlayer(moment, 1);
  const [, , last] = quizathonsAt(moment.now);
  const free = quizzesOfQuizathon(moment.world, last._id).filter(({ fee }) => fee === 0);
  for (const quiz of free.slice(0, 2)) {
    rememberQuiz(moment, quiz, { userId, slips: [0, 2, 3, 5], ratingAfter });
  }
};
