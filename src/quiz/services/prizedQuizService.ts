import { quizLists } from './prizedQuiz/quizLists';
import { quizPlay } from './prizedQuiz/quizPlay';
import { quizRegistration } from './prizedQuiz/quizRegistration';
import { quizResults } from './prizedQuiz/quizResults';

/** Everything that the quiz service answers about quizzes with prizes. */
export const prizedQuizService = { ...quizLists, ...quizRegistration, ...quizPlay, ...quizResults };
