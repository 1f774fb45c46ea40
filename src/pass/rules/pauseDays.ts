import { addDaysInDate, getDayInIndia } from '@/core/kit/dates';

const DAY = 86_400_000;

const midnight = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** Calendar days from one to the other, both included. Rounded, as some days have 23 or 25 hours. */
export const countPauseDays = (from: Date, till: Date) =>
  Math.round((midnight(till) - midnight(from)) / DAY) + 1;

/** A pause begins with the next day in India, and can end on any day until the available ones are used up. */
export function getPauseLimits(now: number, daysAvailable = 0) {
  const startDate = addDaysInDate(1, getDayInIndia(now));
  return { startDate, maxDate: addDaysInDate(Math.max(0, daysAvailable - 1), startDate) };
}
