import { addDaysInDate, getDaysLeft, isDateInRange } from '@/core/kit/dates';
import type { Iso } from '@/core/services/records/common';
import type { PassPause, PassPurchasedInfo } from '@/core/services/records/pass';
import { isMember } from '@/core/store/pass';

type Held = Partial<PassPurchasedInfo> | undefined;

/**
 * Whether the benefits hold on a day, now unless one is given. `end` is that of a pass on offer,
 * which begins where the player's own does, or now.
 */
export const hasBenefitOn = (held: Held, now: number, date?: Iso, end?: Iso) =>
  isDateInRange(date || now, held?.validFrom || now, end || (held?.validTill ?? ''));

/** Whether a membership that runs now is over by that day. */
export const isOverBy = (held: Held, now: number, date: Iso) =>
  isMember(held, now) && Date.parse(date) > Date.parse(held?.validTill ?? '');

/** From when to when a plan lasts that is bought now. It lengthens a running membership. */
export function getPeriod(held: Held, durationInDays: number, now: number) {
  const running = isMember(held, now) ? held : undefined;
  return {
    validFrom: running?.validFrom ?? new Date(now).toISOString(),
    validTill: addDaysInDate(durationInDays, running?.validTill ?? now).toISOString(),
  };
}

/** From when to when the membership is paused; undefined without a pause. */
export function getPause({ pausedFrom, pausedTill }: Partial<PassPause> = {}) {
  if (!pausedFrom || !pausedTill) return undefined;
  return { from: Date.parse(pausedFrom), till: Date.parse(pausedTill) };
}

/** Whether there is a pause, from the moment that it is agreed on: its first day is tomorrow. */
export const isPaused = (held: Held, now: number) =>
  held?.isPaused !== false && now <= (getPause(held)?.till ?? -Infinity);

/** In days. */
export const getPauseLength = (held: Held) => {
  const { from, till } = getPause(held) ?? { from: 0, till: 0 };
  return Math.round((till - from) / 86_400_000);
};

/** Whether a quiz that starts on this date falls into the pause: the member cannot enter it. */
export function isPausedOn(held: Held, date: Iso, now: number) {
  const pause = isMember(held, now) ? getPause(held) : undefined;
  const start = Date.parse(date);
  return pause !== undefined && pause.from <= start && start < pause.till;
}

/** How many days before its end a plan of so many days is due for renewal. */
const renewalDays: Record<number, number | undefined> = { 7: 3, 15: 7, 30: 15 };

export function isDueForRenewal(held: Held, now: number) {
  const daysLeft = held?.validTill ? getDaysLeft(held.validTill, now) : 0;
  return daysLeft <= (renewalDays[held?.durationInDays ?? 0] ?? 30);
}
