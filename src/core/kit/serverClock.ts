import { within } from './within';

/** A smaller correction makes no difference to a button or a countdown. */
const MOMENT = 500;

/** An answer that takes longer serves until there is a quicker one. */
const PATIENCE = 2_500;
/** The shortest trip of so many is exact enough. */
const QUESTIONS = 4;

type Sample = { offset: number; roundTrip: number };

/** Runs on evenly, whatever is done to the phone's own clock. It may stand while the phone sleeps. */
const running = () => performance.now();

/** How far the phone's own clock is ahead of the running time. */
const getLead = () => Date.now() - running();

/** A slow answer may be half its way off: within that, the phone's own clock is as likely to be right. */
function withoutDoubt({ offset, roundTrip }: Sample): Sample {
  const isDoubtful = roundTrip > PATIENCE && Math.abs(offset - getLead()) <= roundTrip / 2;
  return { offset: isDoubtful ? getLead() : offset, roundTrip };
}

/**
 * The service's clock. Players of one quiz see the same second, whatever their phones say, so
 * every countdown and every score asks here.
 */
export function createServerClock() {
  let best: Sample | undefined;
  /** How long the phone has slept between measurements. */
  let sleptBefore = 0;
  /** How long the phone has slept since it was last measured, if its own clock is right. */
  let slept = 0;
  /** That clock has jumped since: only the service knows what time it is. */
  let hasJumped = false;
  let lead = getLead();
  /** How far the phone's own clock has jumped since it was last compared with the service's. */
  const getJump = () => getLead() - lead;
  /** Whoever waits for the time hears the first answer, be it to an earlier question. */
  const waiting = new Set<(sample: Sample) => void>();
  let measuring: Promise<boolean> | undefined;
  let isAnswered = false;
  /** The last question got no answer. */
  let isSilent = false;
  let next: Promise<boolean> | undefined;
  const listeners = new Set<(correction: number) => void>();

  const isInDoubt = () => best !== undefined && Math.abs(getJump()) >= MOMENT;

  const now = () => Math.round(best ? running() + best.offset + slept : Date.now());

  function set(change: () => void) {
    const before = now();
    change();
    const correction = now() - before;
    if (Math.abs(correction) > MOMENT) [...listeners].forEach((listener) => listener(correction));
  }

  /**
   * The reply was written at some moment of the round trip, so the middle is at most half a
   * trip off. A shorter trip is more exact; a longer one counts only when both cannot be true,
   * because then the phone has slept or the service's clock was set.
   */
  function take(sample: Sample) {
    const farthest = best ? (sample.roundTrip + best.roundTrip) / 2 : 0;
    const gained = best ? sample.offset - best.offset : 0;
    const isExacter = !best || sample.roundTrip <= best.roundTrip;
    set(() => {
      if (isExacter || Math.abs(gained) > farthest) best = withoutDoubt(sample);
      if (gained > farthest) sleptBefore += gained;
      slept = 0;
      hasJumped = false;
    });
  }

  async function askOnce(ask: () => Promise<number | undefined>) {
    const sent = running();
    const leadThen = getLead();
    const time = await ask();
    const received = running();
    // An answer from before a sleep says nothing about the time after it.
    const hasSlept = Math.abs(getLead() - leadThen) > MOMENT;
    if (time === undefined || !Number.isFinite(time) || hasSlept) return;
    const sample = { offset: time - (sent + received) / 2, roundTrip: received - sent };
    lead = getLead();
    take(sample);
    waiting.forEach((hear) => hear(sample));
    waiting.clear();
  }

  const measureOnce = (ask: () => Promise<number | undefined>) =>
    within(
      PATIENCE,
      new Promise<Sample | undefined>((resolve, reject) => {
        waiting.add(resolve);
        askOnce(ask).then(() => resolve(undefined), reject);
      }),
    );

  /**
   * The service cannot be asked: the phone has probably slept for as long as its clock has gained. Or
   * somebody has set that clock.
   */
  function catchUp() {
    const gained = getJump();
    if (!best || Math.abs(gained) < MOMENT) return;
    lead += gained;
    hasJumped = true;
    set(() => (slept = Math.max(0, slept + gained)));
  }

  async function measureSeveral(ask: () => Promise<number | undefined>) {
    let hasAnswered = false;
    for (let times = 0; times < QUESTIONS; times += 1) {
      const sample = await measureOnce(ask);
      if (sample) {
        hasAnswered = true;
        isAnswered = true;
        isSilent = false;
        // Nobody waits for several of these.
        if (sample.roundTrip > PATIENCE) break;
        // One may get lost by itself, as the phone falls asleep.
      } else if (isSilent || hasAnswered) break;
      else isSilent = true;
    }
    if (!hasAnswered) catchUp();
    return hasAnswered;
  }

  function begin(ask: () => Promise<number | undefined>) {
    isAnswered = false;
    measuring = measureSeveral(ask).finally(() => {
      measuring = undefined;
    });
    return measuring;
  }

  return {
    /** The service's time in milliseconds since the epoch; the phone's own until measured. */
    now,

    /** Tells whoever draws by the clock that it was wrong, and by how much. */
    subscribe(listener: (correction: number) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /**
     * For what takes time: the difference between two readings is how many milliseconds have passed,
     * whatever is done to the phone's clock, and although the service's time may come in between.
     */
    elapsed: () => running() + sleptBefore,

    /** Whether the service has told the time, and the phone's clock has not jumped since. */
    isMeasured: () => best !== undefined && !hasJumped && !isInDoubt(),

    /** The phone has just slept, or somebody has set its clock, and the service has not been asked since. */
    isInDoubt,

    /** The phone has slept, or somebody has set its clock, and the service has not told the time since. */
    hasJumped: () => hasJumped,

    /**
     * Asks a few times in a row; resolves with whether an answer came. Who asks while answers are coming
     * in may have a reason that they do not know yet, and gets a measurement of their own.
     */
    measure(ask: () => Promise<number | undefined>): Promise<boolean> {
      if (measuring && isAnswered) {
        next ??= measuring.then(() => {
          next = undefined;
          return begin(ask);
        });
        return next;
      }
      return measuring ?? begin(ask);
    },
  };
}

export const serverClock = createServerClock();
