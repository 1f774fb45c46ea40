import { day, iso, nextMidnight, timeOf } from '../../core/times';
import type { Membership, Pause, Plan, Purchase } from '../state';

export const isRunning = (membership: Membership | undefined, now: number) =>
  membership !== undefined && timeOf(membership.validTill) >= now;

const freshPause = (totalPauseDaysAvailable: number): Pause => ({
  isPaused: false,
  pausedFrom: null,
  pausedTill: null,
  totalPauseDaysUsed: 0,
  totalPauseDaysAvailable,
});

/** What is left of the days that were paid for earlier stays, also beside a plan that has none. */
const withOldPauseDays = (held: Membership, plan: Plan): Pick<Membership, 'plan' | keyof Pause> => {
  const totalPauseDaysAvailable = held.totalPauseDaysAvailable + plan.maxPausingPeriodInDays;
  const maxPausingPeriodInDays = held.totalPauseDaysUsed + totalPauseDaysAvailable;
  const isPausingPassAllowed = maxPausingPeriodInDays > 0;
  return {
    ...pauseOf(held),
    totalPauseDaysAvailable,
    // The app reads from the plan whether there is anything to pause, and out of how many days.
    plan: { ...plan, isPausingPassAllowed, maxPausingPeriodInDays },
  };
};

/** A first purchase starts now; a running membership goes on for the days of the new plan. */
export const extended = (held: Membership | undefined, plan: Plan, now: number): Membership => {
  const length = plan.durationInDays * day;
  if (!held || !isRunning(held, now)) {
    const pause = freshPause(plan.maxPausingPeriodInDays);
    return { plan, validFrom: iso(now), validTill: iso(now + length), ...pause };
  }
  const { validFrom, renewed = [] } = held;
  return {
    validFrom,
    validTill: iso(timeOf(held.validTill) + length),
    renewed: [...renewed, { plan: held.plan, validTill: held.validTill }],
    ...withOldPauseDays(held, plan),
  };
};

export const pauseOf = (membership: Pause): Pause => ({
  isPaused: membership.isPaused,
  pausedFrom: membership.pausedFrom,
  pausedTill: membership.pausedTill,
  totalPauseDaysUsed: membership.totalPauseDaysUsed,
  totalPauseDaysAvailable: membership.totalPauseDaysAvailable,
});

/**
 * The orders that make up a membership, the newest first: a renewal begins where the one before it ends. The
 * pause, and all days for it, belong to the one that runs.
 */
export const ordersOf = (held: Membership, now: number): (Purchase & Pause)[] => {
  const parts = [...(held.renewed ?? []), held];
  const running = parts.find(({ validTill }) => timeOf(validTill) >= now) ?? held;
  const { isPausingPassAllowed, maxPausingPeriodInDays } = held.plan;
  return parts
    .map((part, at) => {
      const { plan, validTill } = part;
      const time = { validFrom: at > 0 ? parts[at - 1].validTill : held.validFrom, validTill };
      if (part !== running) return { plan, ...time, ...freshPause(0) };
      const pausable = { ...plan, isPausingPassAllowed, maxPausingPeriodInDays };
      return { plan: pausable, ...time, ...pauseOf(held) };
    })
    .reverse();
};

export const mayPause = (held: Membership | undefined, days: number, now: number) =>
  held !== undefined &&
  isRunning(held, now) &&
  held.plan.isPausingPassAllowed &&
  !held.isPaused &&
  days <= held.totalPauseDaysAvailable &&
  nextMidnight(now) < timeOf(held.validTill);

const moved = (held: Membership, days: number, from: number): Membership => ({
  ...held,
  validTill: iso(timeOf(held.validTill) + days * day),
  renewed: held.renewed?.map(({ plan, validTill }) => {
    const end = timeOf(validTill);
    return { plan, validTill: end > from ? iso(end + days * day) : validTill };
  }),
  totalPauseDaysUsed: held.totalPauseDaysUsed + days,
  totalPauseDaysAvailable: held.totalPauseDaysAvailable - days,
});

/** The pause covers whole days from tomorrow on, and the membership ends that much later. */
export const paused = (held: Membership, days: number, now: number): Membership => {
  const from = nextMidnight(now);
  return {
    ...moved(held, days, from),
    isPaused: true,
    pausedFrom: iso(from),
    pausedTill: iso(from + days * day),
  };
};

/** Whole days that were not used come back. Dates go too: registration looks only at them. */
export const resumed = (held: Membership, now: number): Membership => {
  if (!held.pausedFrom || !held.pausedTill) return { ...held, isPaused: false };
  const from = Math.max(now, timeOf(held.pausedFrom));
  const unused = Math.max(0, Math.floor((timeOf(held.pausedTill) - from) / day));
  return { ...moved(held, -unused, from), isPaused: false, pausedFrom: null, pausedTill: null };
};

/** Whether a time falls into the membership's pause. */
const isPausedAt = ({ pausedFrom, pausedTill }: Pause, time: number) =>
  pausedFrom !== null &&
  pausedTill !== null &&
  timeOf(pausedFrom) <= time &&
  time < timeOf(pausedTill);

/** A member takes no part in what starts in the pause; an ended membership keeps nobody out. */
export const isRestingAt = (held: Membership | undefined, time: number, now: number) =>
  held !== undefined && isRunning(held, now) && isPausedAt(held, time);

/** Whether the membership holds at a time: inside its days and outside a pause. */
export const isValidAt = (held: Membership | undefined, time: number) =>
  held !== undefined &&
  timeOf(held.validFrom) <= time &&
  time <= timeOf(held.validTill) &&
  !isPausedAt(held, time);

/** Rupees that the membership takes off the fee of a quiz that starts at `startDate`. */
export const passDiscount = (held: Membership | undefined, fee: number, startDate: number) => {
  if (!held || !isValidAt(held, startDate)) return 0;
  const percent = Object.values(held.plan.applicableFlowDiscountsMap)[0] ?? 0;
  const cap = Object.values(held.plan.applicableFlowFeeFreeUptoMap)[0] || Infinity;
  return Math.min(Math.ceil((percent * fee) / 100), cap, fee);
};

type Offer = { discountPercent: number; discountUpto?: number };

export const discountedPrice = (price: number, offer: Offer | undefined) => {
  if (!offer) return price;
  const discount = Math.ceil((price * offer.discountPercent) / 100);
  return Math.max(0, price - Math.min(discount, offer.discountUpto ?? Infinity));
};
