import { useCallback, useSyncExternalStore } from 'react';
import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { getNextQuizMoment, type Schedule } from '../rules/getNextQuizMoment';

/** Timers cannot run for longer than 24 days. */
const LONGEST = 24 * 60 * 60 * 1000;

const nothing = {};

/** Draws the caller anew when the quiz opens its lobby, starts or ends, also by a clock that was wrong. */
export function useQuizMoments(quiz: Schedule = nothing): void {
  const getNext = () => getNextQuizMoment(quiz, serverClock.now());
  const subscribe = useCallback(
    (look: () => void) => {
      const { after, on, end } = createLifetime();
      let cancel = () => {};
      const follow = () => {
        cancel();
        look();
        const now = serverClock.now();
        const next = getNextQuizMoment(quiz, now);
        if (next !== undefined) cancel = after(Math.min(next - now, LONGEST), follow);
      };
      follow();
      on(serverClock.subscribe(follow));
      return end;
    },
    [quiz],
  );
  useSyncExternalStore(subscribe, getNext, getNext);
}
