import { createSignal } from '@/core/kit/createSignal';
import type { Lifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';

/** Seconds for a question. */
export const ANSWER_TIME = 90;

/** The questions after these have no time limit. */
const TIMED_QUESTIONS = 10;

export const isTimed = (questionIndex: number) => questionIndex < TIMED_QUESTIONS;

/** Counts by the clock, not by its ticks: a phone stops those while another app is in front. */
export function createShowClock(
  lifetime: Lifetime,
  onSecond: (seconds: number) => void,
  limit = ANSWER_TIME,
  startAt = 0,
) {
  const seconds = createSignal(startAt);
  /** Milliseconds that had run when the clock last stopped. */
  let counted = startAt * 1000;
  /** When it last started; nothing while it stands. */
  let since: number | undefined;
  let stopTicks = () => {};
  let isOnTop = true;
  /** It would run, if no other screen lay over it. */
  let isHeld = false;

  const getElapsed = () => counted + (since === undefined ? 0 : serverClock.elapsed() - since);

  function tick() {
    const next = Math.min(limit, Math.floor(getElapsed() / 1000));
    if (next === seconds.get()) return;
    seconds.set(next);
    if (next === limit) halt();
    onSecond(next);
  }

  function halt() {
    isHeld = false;
    counted = getElapsed();
    since = undefined;
    stopTicks();
  }

  function go() {
    if (since !== undefined || seconds.get() === limit) return;
    if (!isOnTop) return void (isHeld = true);
    isHeld = false;
    since = serverClock.elapsed();
    stopTicks = lifetime.every(200, tick);
  }

  return {
    seconds,
    isRunning: () => since !== undefined,
    halt,
    go,
    /** In milliseconds. */
    getElapsed,
    reset() {
      halt();
      counted = 0;
      seconds.set(0);
    },

    /** It stands while a live quiz or a duel lies over the question: the player cannot answer then. */
    follow(isSeen: boolean) {
      isOnTop = isSeen;
      if (isSeen && isHeld) go();
      if (isSeen || since === undefined) return;
      halt();
      isHeld = true;
    },
  };
}

export type ShowClock = ReturnType<typeof createShowClock>;
