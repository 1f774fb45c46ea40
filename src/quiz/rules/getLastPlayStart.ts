import { isLeague } from './isLeague';

/** From the choice of a category to its first question. */
const LEAD = 3_000;

/** The last moment at which a play can begin that ends before its league does; NaN for other quizzes. */
export const getLastPlayStart = (quiz: { mcqType?: string }) =>
  isLeague(quiz) ? Date.parse(quiz.endDate) - LEAD - (quiz.allottedTimeInSeconds ?? 0) * 1000 : NaN;
