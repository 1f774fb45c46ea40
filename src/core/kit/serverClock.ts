type Sample = { offset: number; roundTrip: number };

/**
 * The service's clock. Players of one quiz see the same second, whatever their phones say, so
 * every countdown and every score asks here.
 */
export function createServerClock() {
  let best: Sample = { offset: 0, roundTrip: Infinity };
  let running: Promise<boolean> | undefined;

  /**
   * The reply was written at some moment of the round trip, so the middle is at most half a
   * trip off. A shorter trip is more exact; a longer one counts only when both cannot be true,
   * because then one of the clocks was set.
   */
  function take(sample: Sample) {
    const isExacter = sample.roundTrip <= best.roundTrip;
    const farthest = (sample.roundTrip + best.roundTrip) / 2;
    if (isExacter || Math.abs(sample.offset - best.offset) > farthest) best = sample;
  }

  async function measureOnce(ask: () => Promise<number | undefined>) {
    const sent = Date.now();
    const time = await ask();
    const received = Date.now();
    if (time === undefined || !Number.isFinite(time)) return false;
    take({ offset: time - (sent + received) / 2, roundTrip: received - sent });
    return true;
  }

  async function measureSeveral(ask: () => Promise<number | undefined>) {
    let hasAnswered = false;
    for (let times = 0; times < 4; times += 1) {
      if (!(await measureOnce(ask))) break;
      hasAnswered = true;
    }
    return hasAnswered;
  }

  return {
    /** The service's time in milliseconds since the epoch; the phone's own until measured. */
    now: () => Math.round(Date.now() + best.offset),

    /** Asks a few times in a row; resolves with whether an answer came. */
    measure(ask: () => Promise<number | undefined>): Promise<boolean> {
      running ??= measureSeveral(ask).finally(() => {
        running = undefined;
      });
      return running;
    },
  };
}

export const serverClock = createServerClock();
