import { useEffect, useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import type { Mcq } from '@/core/services/records/mcq';
import { getNextQuizMoment } from '../rules/getNextQuizMoment';

/** Timers cannot run for longer than 24 days. */
const LONGEST = 24 * 60 * 60 * 1000;

/** Draws the caller anew when the quiz opens its lobby, starts or ends, also by a clock that was wrong. */
export function useQuizMoments(quiz: Mcq): void {
  const { after, on } = useLifetime();
  const [, setNext] = useState(() => getNextQuizMoment(quiz, serverClock.now()));
  useEffect(() => {
    let cancel: (() => void) | undefined;
    const follow = () => {
      cancel?.();
      const now = serverClock.now();
      const next = getNextQuizMoment(quiz, now);
      setNext(next);
      cancel = next === undefined ? undefined : after(Math.min(next - now, LONGEST), follow);
    };
    follow();
    const stop = on(serverClock.subscribe(follow));
    return () => {
      cancel?.();
      stop();
    };
  }, [after, on, quiz]);
}
