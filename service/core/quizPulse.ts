/*
 * Twice a second, calls the `pulse` of the areas once for each quiz with an open socket, and hands
 * it the time of the beat before. The returned function starts the timer and does nothing while
 * one runs. The first beat that finds no quiz open stops the timer, so a later call can start it
 * again.
 */
import type { Moment } from './area';
import { describe } from './describe';
import type { Stage } from './httpServer';
import { quizSpace, type Io } from './outside';

const pulseTime = 500;

/** Lets quizzes tell their players what has happened, for as long as somebody is connected. */
export const createQuizPulse = (io: Io, stage: Stage) => {
  let timer: ReturnType<typeof setInterval> | undefined;
  let since = 0;
  const beat = () => {
    const open = [...io.of(quizSpace).sockets.values()].flatMap(({ data }) => data.quizId ?? []);
    if (open.length === 0) {
      clearInterval(timer);
      timer = undefined;
      return;
    }
    const moment = stage.enter();
    try {
      // Two players in one quiz are two sockets, but get one pulse.
      for (const quizId of new Set(open)) {
        for (const { quizSocket } of moment.areas) quizSocket?.pulse?.(moment, quizId, since);
      }
    } catch (error) {
      stage.log(`A pulse failed. ${describe(error)}`);
    }
    since = moment.now;
    stage.leave();
  };
  return (moment: Moment) => {
    if (timer) return;
    since = moment.now;
    timer = setInterval(beat, pulseTime).unref();
  };
};
