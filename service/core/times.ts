import type { Iso } from './records';

export const second = 1000;
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

export const iso = (time: number): Iso => new Date(time).toISOString();
export const timeOf = (text: Iso): number => Date.parse(text);

/** The UTC calendar day as a whole number, so that days can be counted. */
export const dayNumber = (time: number) => Math.floor(time / day);
