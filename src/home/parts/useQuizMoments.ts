import { useEffect, useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import type { Mcq } from '@/core/services/records/mcq';
import { getNextQuizMoment } from '../rules/getNextQuizMoment';

/** Timers cannot run for longer than 24 days. */
const LONGEST = 24 * 60 * 60 * 1000;

/** Draws the caller anew when the quiz opens its lobby, starts or ends, and when the clock was wrong. */
export function useQuizMoments(quiz: Mcq): void {
  const { after, on } = useLifetime();
  const [drawnAt, setDrawnAt] = useState(serverClock.now);
  useEffect(() => on(serverClock.subscribe(() => setDrawnAt(serverClock.now()))), [on]);
  useEffect(() => {
    const now = serverClock.now();
    const next = getNextQuizMoment(quiz, now);
    if (next === undefined) return;
    return after(Math.min(next - now, LONGEST), () => setDrawnAt(serverClock.now()));
  }, [after, quiz, drawnAt]);
}
