import { serverClock } from '@/core/kit/serverClock';
import { useOnTimelyVisit } from '@/core/navigation/useOnTimelyVisit';
import type { Mcq } from '@/core/services/records/mcq';
import type { AnyQuiz } from './quizzes';

/** Loaded while it ran, and over by now. */
export const hasEndedSince = ({ status, endDate = '' }: Partial<Mcq>) =>
  status === 'active' && Date.parse(endDate) < serverClock.now();

/**
 * Asks anew when the player comes to quizzes of which one has ended since they were loaded: only the
 * service knows what has become of it.
 */
export function useEndedSince(
  quizzes: readonly AnyQuiz[],
  { phase, reload }: { phase: string; reload: () => Promise<void> },
): void {
  useOnTimelyVisit(() => {
    const isLoaded = phase === 'ready' || phase === 'complete';
    if (isLoaded && quizzes.some(hasEndedSince)) void reload();
  });
}
