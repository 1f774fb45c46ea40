/*
 * Checks how many calendar days a pause covers and between which days it can be set.
 */
import { countPauseDays, getPauseLimits } from './pauseDays';

test.each([
  ['one day, picked at another hour', [3, 22, 15], [3, 0, 0], 1],
  ['two days, less than a day apart', [3, 23, 59], [4, 0, 1], 2],
  ['ten days', [3, 9, 0], [12, 9, 0], 10],
  ['an end that has gone by', [4, 9, 0], [3, 9, 0], 0],
])('%s', (_, [day, hour, minute], [lastDay, lastHour, lastMinute], days) => {
  const from = new Date(2026, 0, day, hour, minute);
  expect(countPauseDays(from, new Date(2026, 0, lastDay, lastHour, lastMinute))).toBe(days);
});

// India is 5:30 ahead of UTC, so at 18:30 UTC the next day begins there and the start moves from 2
// to 3 January. Ten days from the 2nd end on the 11th, as the start counts; 1, 0 or undefined end
// on the start itself.
test.each([
  ['2026-01-01T18:29:00Z', 10, 2, 11],
  ['2026-01-01T18:30:00Z', 10, 3, 12],
  ['2026-01-01T18:29:00Z', 1, 2, 2],
  ['2026-01-01T18:29:00Z', 0, 2, 2],
  ['2026-01-01T18:29:00Z', undefined, 2, 2],
])('at %s with %s days left a pause lasts from %s to %s January', (now, available, from, last) => {
  const { startDate, maxDate } = getPauseLimits(Date.parse(now), available);
  expect([startDate.getDate(), maxDate.getDate()]).toEqual([from, last]);
});
