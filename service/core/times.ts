import type { Iso } from './records';

export const second = 1000;
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

export const iso = (time: number): Iso => new Date(time).toISOString();
export const timeOf = (text: Iso): number => Date.parse(text);

/** India is as far ahead of UTC all year round. */
const aheadOfUtc = 5.5 * hour;

/** The calendar day in India as a whole number: every day that is counted begins at midnight there. */
export const dayNumber = (time: number) => Math.floor((time + aheadOfUtc) / day);

/** When the next day begins in India. */
export const nextMidnight = (time: number) => (dayNumber(time) + 1) * day - aheadOfUtc;
