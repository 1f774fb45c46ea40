import { useEffect } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { createTimeQuestion } from '@/core/services/measureServerClock';

/**
 * Runs `onStart` at the given date by the service's clock, or at once when that is past, and again every
 * second: something may have kept it from working the first time. Without a date it waits, and so it does
 * while only the phone's clock says that it is time.
 */
export function useStart(startDate: string | undefined, onStart: () => void) {
  const { after, isOver } = useLifetime();
  const start = useStableCallback(onStart);
  useEffect(() => {
    const time = Date.parse(startDate ?? '');
    if (Number.isNaN(time)) return;
    const askForTime = createTimeQuestion(() => !isOver());
    let stop = () => {};
    const check = () => {
      stop();
      const rest = time - serverClock.now();
      // The service's clock may be measured anew meanwhile.
      stop = after(rest > 0 ? Math.min(rest, 1000) : 1000, check);
      if (rest > 0) return;
      if (serverClock.hasJumped()) void askForTime();
      else start();
    };
    check();
    // Whoever wakes up after the start does not wait for the next second.
    const stopListening = serverClock.subscribe(check);
    return () => {
      stopListening();
      stop();
    };
  }, [after, isOver, start, startDate]);
}
