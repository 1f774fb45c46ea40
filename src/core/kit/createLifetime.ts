import { afterPaint } from './afterPaint';

/** How a listener is taken away: a function, or what React Native's `addListener` returns. */
export type Listening = (() => void) | { remove: () => void };

const end = (listening: Listening) =>
  typeof listening === 'function' ? listening() : listening.remove();

/** Timers and listeners that end together, also those that are set up too late. */
export function createLifetime() {
  const stops = new Set<() => void>();
  let isOver = false;

  function keep(finish: () => void) {
    const stop = () => {
      if (stops.delete(stop)) finish();
    };
    stops.add(stop);
    if (isOver) stop();
    return stop;
  }

  return {
    /** Runs once, `ms` from now. The result takes it back. */
    after(ms: number, run: () => void) {
      const timer = setTimeout(() => {
        stops.delete(stop);
        run();
      }, ms);
      const stop = keep(() => clearTimeout(timer));
      return stop;
    },

    /** Runs once the screen has shown what has just changed. The result takes it back. */
    afterPaint(run: () => void) {
      const cancel = afterPaint(() => {
        stops.delete(stop);
        run();
      });
      const stop = keep(cancel);
      return stop;
    },

    /** Runs every `ms`. The result ends it. */
    every(ms: number, run: () => void) {
      const timer = setInterval(run, ms);
      return keep(() => clearInterval(timer));
    },

    /** Takes over a listener, or the promise of one. The result ends it early. */
    on: (listening: Listening | Promise<Listening>) =>
      keep(() => {
        // When its set-up failed there is nothing to end.
        if ('then' in listening) listening.then(end, () => undefined);
        else end(listening);
      }),

    /** For work that goes on after an `await`. */
    isOver: () => isOver,

    begin: () => void (isOver = false),

    end() {
      isOver = true;
      [...stops].forEach((stop) => stop());
    },
  };
}

export type Lifetime = Omit<ReturnType<typeof createLifetime>, 'begin' | 'end'>;
