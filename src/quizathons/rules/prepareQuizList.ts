import { formatDateTime, getDayInUTC, hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Mcq } from '@/core/services/records/mcq';
import { getNextQuizMoment } from '@/quiz/rules/getNextQuizMoment';
import { isFull } from '@/quiz/rules/quizAction';
import type { Filter } from '@/widgets/FilterMenu';

/** In the order of the page. Each name is also the key of its heading's text. */
const groupNames = ['activeQuizzes', 'upcomingQuizzes', 'completedQuizzes'] as const;

export type QuizGroup = { name: (typeof groupNames)[number]; quizzes: readonly Mcq[] };

const hasPassed = (date: string | undefined, now: number) =>
  Boolean(date) && hasCurrentTimePassedUTC(date ?? '', now);

/** Cancelled quizzes, and those that are not approved yet, belong to no group. */
function findGroup({ status, startDate, endDate }: Mcq, now: number) {
  const isActive = status === 'active';
  if (status === 'completed' || (isActive && hasPassed(endDate, now))) return 'completedQuizzes';
  if (!hasPassed(startDate, now)) {
    return isActive || status === 'submitted' ? 'upcomingQuizzes' : undefined;
  }
  return isActive ? 'activeQuizzes' : undefined;
}

/** The quizzes of an event by how far they are; groups without any are left out. */
export const prepareQuizList = (quizzes: readonly Mcq[], now: number): QuizGroup[] =>
  groupNames
    .map((name) => ({ name, quizzes: quizzes.filter((quiz) => findGroup(quiz, now) === name) }))
    .filter((group) => group.quizzes.length > 0);

/** The first so many quizzes, in their groups. */
export function takeFirst([first, ...others]: readonly QuizGroup[], count: number): QuizGroup[] {
  if (!first || count <= 0) return [];
  const quizzes = first.quizzes.slice(0, count);
  return [{ ...first, quizzes }, ...takeFirst(others, count - quizzes.length)];
}

/** The quizzes that have not started: one registration covers them all. */
export const getUpcomingQuizzes = (quizzes: readonly Mcq[], now: number) =>
  quizzes.filter((quiz) => findGroup(quiz, now) === 'upcomingQuizzes');

/** How many quizzes of the event the player could register for now. */
export const countUnregistered = (quizzes: readonly Mcq[], now: number) =>
  getUpcomingQuizzes(quizzes, now).filter(
    (quiz) => quiz.status === 'active' && !quiz.hasUserRegistered && !isFull(quiz),
  ).length;

/** How many quizzes the player has finished, counted once a quiz is over for everybody. */
export const countAttempted = (quizzes: readonly Mcq[]) =>
  quizzes.filter(
    ({ status, hasUserResponded, userMcqResponse }) =>
      status === 'completed' && hasUserResponded && userMcqResponse?.isEditable === false,
  ).length;

/** One entry for each day on which a quiz starts. The service goes by the days of UTC. */
export function getDayFilters(quizzes: readonly Mcq[], allText: string): Filter[] {
  const days = new Set(quizzes.flatMap(({ startDate }) => getDayInUTC(startDate) ?? []));
  return [
    { title: allText, value: '' },
    ...[...days].sort().map((day) => ({
      // Without the "Z" it is the same day on every phone.
      title: formatDateTime(`${day}T00:00:00`).date,
      value: `${day}T00:00:00Z`,
    })),
  ];
}

/** The quiz that is the next to open its lobby, start or end. */
export function findNextToChange(quizzes: readonly Mcq[], now: number): Mcq | undefined {
  const momentOf = (quiz: Mcq) => getNextQuizMoment(quiz, now) ?? Infinity;
  const [first, ...others] = quizzes;
  return others.reduce((next, quiz) => (momentOf(quiz) < momentOf(next) ? quiz : next), first);
}
