/** The days of a month under seven weekdays, Sunday first; null keeps a place free before the first. */
export function getMonthDays(month: Date): (number | null)[] {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const last = new Date(month.getFullYear(), month.getMonth() + 1, 0);
  const free = first.getDay();
  return Array.from({ length: free + last.getDate() }, (_, at) =>
    at < free ? null : at - free + 1,
  );
}

/** The same time of day on a day of that month. */
export function withDay(date: Date, month: Date, day: number): Date {
  const moved = new Date(date);
  moved.setFullYear(month.getFullYear(), month.getMonth(), day);
  return moved;
}

export type DateLimits = { minDate?: Date; maxDate?: Date };

const dayOf = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** Whether one of the days from `first` to `last` can be chosen. Both limits can. */
export const isWithin = ({ minDate, maxDate }: DateLimits, first: Date, last = first) =>
  (!minDate || dayOf(last) >= dayOf(minDate)) && (!maxDate || dayOf(first) <= dayOf(maxDate));
