import { useEffect } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useOnVisit } from './useOnVisit';
import { useIsFocused } from './useRoute';

/**
 * `useOnVisit` for what is judged by the time. A phone that has slept knows it only once the service has told
 * it, which is after the player is back: then it runs once more.
 */
export function useOnTimelyVisit(visit: () => void): void {
  const { on } = useLifetime();
  const isFocused = useIsFocused();
  useOnVisit(visit);
  const judgeAgain = useNewest(() => {
    if (isFocused) visit();
  });
  useEffect(() => on(serverClock.subscribe(judgeAgain)), [judgeAgain, on]);
}
