import { serverClock } from '@/core/kit/serverClock';

/** By the service's clock; below 0 when the date is past. */
export const secondsTo = (date: string) => (Date.parse(date) - serverClock.now()) / 1000;
