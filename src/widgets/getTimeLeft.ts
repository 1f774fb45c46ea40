/*
 * Turns the time up to a target into words or a clock, and tells when its last ten seconds run.
 * Both functions measure from `now`, by default the server's clock.
 */
import type { DateLike } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import type { Translate } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/** "3 days left", "05:07:09", "07:09" or "Over". */
export function getTimeLeft(targetDate: DateLike, translate: Translate, now = serverClock.now()) {
  const left = new Date(targetDate).getTime() - now;
  if (left <= 0) return translate(textKeys.over);
  const days = Math.floor(left / DAY);
  if (days > 0) return `${days} ${translate(days > 1 ? textKeys.daysLeft : textKeys.dayLeft)}`;
  const clock = [(left % HOUR) / MINUTE, (left % MINUTE) / SECOND];
  // Hours appear from one hour up. With 18,429,000 ms left the parts are 5.119, 7.15 and 9,
  // floored to 05:07:09.
  return (left < HOUR ? clock : [left / HOUR, ...clock]).map(twoDigits).join(':');
}

export function isFewSecondsLeft(targetDate: DateLike, now = serverClock.now()) {
  const left = new Date(targetDate).getTime() - now;
  return left > 0 && left <= 10 * SECOND;
}
