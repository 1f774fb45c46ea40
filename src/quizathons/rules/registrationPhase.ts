import type { LoadedPhase } from '@/core/kit/createPages';
import type { Mcq } from '@/core/services/records/mcq';
import { getUpcomingQuizzes } from './prepareQuizList';

/** closed: no quiz is still ahead. registered: the player is in all that are. */
export type RegistrationPhase =
  Exclude<LoadedPhase, 'ready'> | 'choosing' | 'closed' | 'registered';

/** How far the registration for all quizzes of an event is, before anything has been paid. */
export function findRegistrationPhase(
  loaded: LoadedPhase,
  quizzes: readonly Mcq[],
  now: number,
): RegistrationPhase {
  if (loaded !== 'ready') return loaded;
  const upcoming = getUpcomingQuizzes(quizzes, now);
  if (upcoming.length === 0) return 'closed';
  return upcoming.every((quiz) => quiz.hasUserRegistered) ? 'registered' : 'choosing';
}
