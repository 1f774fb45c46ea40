const settled = setImmediate;

export type Clock = ReturnType<typeof createClock>;

/**
 * The one clock of a play. It goes from one appointment to the next, and waits until all that follows has been
 * done: the same play always takes the same course, and ten minutes take a moment.
 */
export function createClock(first: number) {
  let now = first;
  /** By time; those of one time in the order in which they were made. */
  const due: { at: number; run: () => void }[] = [];
  const underWay = new Set<Promise<unknown>>();

  /** Until nothing is left to do at this time. */
  async function settle() {
    await new Promise<void>((resolve) => settled(() => resolve()));
    while (underWay.size > 0) {
      await Promise.allSettled(underWay);
      await new Promise<void>((resolve) => settled(() => resolve()));
    }
  }

  return {
    now: () => now,

    /** For the next play: nothing is left of the last one. */
    begin(at: number) {
      now = at;
      due.length = 0;
    },

    /** The result takes it back. */
    after(ms: number, run: () => void): () => void {
      const appointment = { at: now + Math.max(0, Number(ms) || 0), run };
      let place = due.length;
      while (place > 0 && due[place - 1].at > appointment.at) place -= 1;
      due.splice(place, 0, appointment);
      return () => {
        const at = due.indexOf(appointment);
        if (at >= 0) due.splice(at, 1);
      };
    },

    /** For what really takes time, as the service's work does: meanwhile the clock stands. */
    stand<Result>(work: Promise<Result>): Promise<Result> {
      underWay.add(work);
      void work.finally(() => underWay.delete(work)).catch(() => undefined);
      return work;
    },

    async pass(ms: number): Promise<void> {
      const end = now + ms;
      await settle();
      while (due.length > 0 && due[0].at <= end) {
        const [next] = due.splice(0, 1);
        now = next.at;
        next.run();
        await settle();
      }
      now = end;
    },
  };
}
