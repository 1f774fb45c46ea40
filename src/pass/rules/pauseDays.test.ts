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

test.each([
  [10, 11],
  [1, 2],
  [0, 2],
  [undefined, 2],
])('with %s days left a pause from the 2nd ends on the %sth at the latest', (available, last) => {
  const { startDate, maxDate } = getPauseLimits(new Date(2026, 0, 1, 23, 30).getTime(), available);
  expect([startDate.getDate(), maxDate.getDate()]).toEqual([2, last]);
});
