import { formatDateTime, hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Mcq } from '@/core/services/records/mcq';
import { getNextQuizMoment } from '@/quiz/rules/getNextQuizMoment';
import type { Filter } from '@/widgets/FilterMenu';

/** In the order of the list. Each is also the key of its heading. */
const groupNames = ['activeQuizzes', 'upcomingQuizzes', 'completedQuizzes'] as const;

export type QuizGroup = { name: (typeof groupNames)[number]; quizzes: readonly Mcq[] };

const hasPassed = (date: string | undefined, now: number) =>
  Boolean(date) && hasCurrentTimePassedUTC(date ?? '', now);

/** Quizzes that were called off, or have not been let in yet, are in none. */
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

/** Those that are still ahead: one registration covers them all. */
export const getUpcomingQuizzes = (quizzes: readonly Mcq[], now: number) =>
  quizzes.filter((quiz) => findGroup(quiz, now) === 'upcomingQuizzes');

/** How many quizzes the player could enter now. */
export const countUnregistered = (quizzes: readonly Mcq[], now: number) =>
  getUpcomingQuizzes(quizzes, now).filter(
    ({ status, hasUserRegistered }) => status === 'active' && !hasUserRegistered,
  ).length;

/** Those that the player has finished. They count once they are over for everybody. */
export const countAttempted = (quizzes: readonly Mcq[]) =>
  quizzes.filter(
    ({ status, hasUserResponded, userMcqResponse }) =>
      status === 'completed' && hasUserResponded && userMcqResponse?.isEditable === false,
  ).length;

/** One entry for each day on which a quiz starts. The service counts its days by UTC. */
export function getDayFilters(quizzes: readonly Mcq[], allText: string): Filter[] {
  const days = quizzes.flatMap(({ startDate }) => startDate?.slice(0, 10) || []);
  return [
    { title: allText, value: '' },
    ...[...new Set(days)].sort().map((day) => ({
      // Without a zone it is the phone's own midnight, and so the day itself everywhere.
      title: formatDateTime(`${day}T00:00:00`).date,
      value: `${day}T00:00:00Z`,
    })),
  ];
}

/** The quiz whose card changes next by the clock. */
export function findNextToChange(quizzes: readonly Mcq[], now: number): Mcq | undefined {
  const momentOf = (quiz: Mcq) => getNextQuizMoment(quiz, now) ?? Infinity;
  const [first, ...others] = quizzes;
  return others.reduce((next, quiz) => (momentOf(quiz) < momentOf(next) ? quiz : next), first);
}
