import { connection } from '@/platform/connection';
import { startStopwatch } from '@/platform/stopwatch';

/**
 * What the work resolves with, or nothing when that takes longer than `ms`. A sleep of the phone counts: its
 * timers stand meanwhile, and what was under way is lost.
 */
export const within = <Result>(ms: number, work: Promise<Result>): Promise<Result | undefined> =>
  new Promise((resolve, reject) => {
    const getAge = startStopwatch();
    const giveUp = () => resolve(undefined);
    const timer = setTimeout(giveUp, ms);
    const stop = connection.onReturn(() => getAge() > ms && giveUp());
    work.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      stop();
    });
  });
