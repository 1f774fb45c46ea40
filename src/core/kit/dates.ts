import { serverClock } from './serverClock';

export type DateLike = Date | string | number;

/** As a record of the service has it: a date may be missing, or be none. */
type MaybeDate = DateLike | null | undefined;

const HOUR = 3_600;
const DAY = 24 * HOUR;

const twoDigits = (count: number) => String(count).padStart(2, '0');
const instant = (date: DateLike) => new Date(date).getTime();

/** Nothing where there is no date to show: what formats one throws at that. */
function readDate(date: MaybeDate): Date | undefined {
  const day = new Date(date ?? NaN);
  return Number.isNaN(day.getTime()) ? undefined : day;
}

/** The same local time of day, so many calendar days later or, below 0, earlier. */
export function addDaysInDate(days: number, from: DateLike = serverClock.now()) {
  const date = new Date(from);
  date.setDate(date.getDate() + days);
  return date;
}

/** The service counts its days in India, which is as far ahead of UTC all year round. */
const INDIA = 5.5 * HOUR * 1_000;

/** The day of the calendar that it is then in UTC: "2027-01-02"; nothing without a date. */
export const getDayInUTC = (date: MaybeDate) => readDate(date)?.toISOString().slice(0, 10);

/** The day that it is in India then, as a date of this phone: to be shown, picked and counted by. */
export function getDayInIndia(date: DateLike) {
  const there = new Date(instant(date) + INDIA);
  return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate());
}

export function convertToDDMMYYYY(date: MaybeDate) {
  const day = readDate(date);
  return day
    ? `${twoDigits(day.getDate())}/${twoDigits(day.getMonth() + 1)}/${day.getFullYear()}`
    : null;
}

type NamedPart = 'month' | 'weekday';

/**
 * Names in the phone's language. Each is dear to make and cheap to use, and lists use it a lot. The phone may
 * have another calendar, and would keep the time zone in which a namer was made.
 */
const namers: Record<string, Intl.DateTimeFormat | undefined> = {};
const getNamer = (part: NamedPart, length: 'long' | 'short') =>
  (namers[`${part} ${length}`] ??= new Intl.DateTimeFormat(undefined, {
    [part]: length,
    calendar: 'gregory',
    timeZone: 'UTC',
  }));

/** Both are empty without a date. */
export function formatDateTime(
  date: MaybeDate,
  dateFormat = 'DD MMM, YYYY',
  timeFormat = 'hh:mm a',
): { date: string; time: string } {
  const day = readDate(date);
  if (!day) return { date: '', time: '' };
  const shownDay = Date.UTC(day.getFullYear(), day.getMonth(), day.getDate());
  const name = (part: NamedPart, length: 'long' | 'short') => () =>
    getNamer(part, length).format(shownDay);
  return {
    date: dateFormat
      .replace('YYYY', String(day.getFullYear()))
      .replace('YY', String(day.getFullYear()).slice(-2))
      .replace('MMMM', name('month', 'long'))
      .replace('MMM', name('month', 'short'))
      .replace('MM', twoDigits(day.getMonth() + 1))
      .replace('EEEE', name('weekday', 'long'))
      .replace('EEE', name('weekday', 'short'))
      .replace('DD', twoDigits(day.getDate())),
    time: timeFormat
      .replace('hh', twoDigits(day.getHours() % 12 || 12))
      .replace('mm', twoDigits(day.getMinutes()))
      .replace('ss', twoDigits(day.getSeconds()))
      .replace('a', day.getHours() < 12 ? 'AM' : 'PM'),
  };
}

/** 3661 → "1h 1m 1s"; parts that are 0 are left out. */
export function formatDuration(seconds: number) {
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds % HOUR) / 60);
  const rest = seconds - hours * HOUR - minutes * 60;
  const parts = [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`];
  if (rest > 0 || (hours === 0 && minutes === 0)) parts.push(`${Math.round(rest)}s`);
  return parts.filter(Boolean).join(' ');
}

/** Whole days until the date, the day that has begun included; 0 once it is past. */
export const getDaysLeft = (date: DateLike, from: DateLike = serverClock.now()) =>
  Math.max(0, Math.ceil((instant(date) - instant(from)) / (DAY * 1_000))) || 0;

const ages: [seconds: number, unit: string][] = [
  [365 * DAY, 'y'],
  [30 * DAY, 'mo'],
  [7 * DAY, 'w'],
  [DAY, 'd'],
  [HOUR, 'h'],
  [60, 'm'],
  [1, 's'],
];

/** How long ago, in one unit: "5m", "2w", "now". */
export function getRelativeTimeInShortFormat(date: DateLike, now = serverClock.now()) {
  const seconds = (now - instant(date)) / 1_000;
  const age = ages.find(([length]) => length <= seconds);
  return age ? `${Math.floor(seconds / age[0])}${age[1]}` : 'now';
}

export const hasCurrentTimePassedUTC = (date: DateLike, now = serverClock.now()) =>
  now > instant(date);

/** Both ends belong to the range. */
export const isDateInRange = (date: DateLike | undefined, start: DateLike, end: DateLike) => {
  const time = instant(date ?? serverClock.now());
  return instant(start) <= time && time <= instant(end);
};
