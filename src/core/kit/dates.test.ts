/*
 * Checks the date helpers against tables of inputs and against single dates built from local
 * parts. Ages and days left are counted from a fixed 1e12, so the clock has no say in them.
 * `Intl.DateTimeFormat` is replaced before the first test, early enough for the namers, which are
 * made once and then kept.
 */
import {
  addDaysInDate,
  convertToDDMMYYYY,
  formatDateTime,
  formatDuration,
  getDaysLeft,
  getRelativeTimeInShortFormat,
  hasCurrentTimePassedUTC,
  isDateInRange,
} from './dates';

const DAY = 86_400;

/** A phone whose region has a calendar of its own, and that has come here from where it is already tomorrow. */
const { DateTimeFormat } = Intl;
beforeAll(() => {
  // The namers give no locale, so the Islamic default applies here; their own `calendar` and
  // `timeZone` must win over it.
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation(
      (locales = 'en-u-ca-islamic', options) =>
        new DateTimeFormat(locales, { timeZone: 'Pacific/Kiritimati', ...options }),
    );
});

// Rounding follows the split into minutes: 59.6 holds no full minute, so it ends as 60s.
test.each([
  [0, '0s'],
  [60, '1m'],
  [3600, '1h'],
  [3601, '1h 1s'],
  [3661, '1h 1m 1s'],
  [59.6, '60s'],
])('%s seconds last %s', (seconds, text) => expect(formatDuration(seconds)).toBe(text));

// 364 days fall short of a year, and 364 / 30 is cut down to 12 months.
test.each([
  [-5, 'now'],
  [0.9, 'now'],
  [59, '59s'],
  [60, '1m'],
  [6 * DAY, '6d'],
  [7 * DAY, '1w'],
  [30 * DAY, '1mo'],
  [364 * DAY, '12mo'],
  [365 * DAY, '1y'],
])('%s seconds ago reads %s', (seconds, text) =>
  expect(getRelativeTimeInShortFormat(1e12 - seconds * 1_000, 1e12)).toBe(text),
);

test.each([
  [-1, 0],
  [0, 0],
  [1, 1],
  [DAY * 1_000, 1],
  [DAY * 1_000 + 1, 2],
])('%s ms ahead are %s days left', (ahead, days) =>
  expect(getDaysLeft(1e12 + ahead, 1e12)).toBe(days),
);

test('a date and its time by their patterns', () => {
  const evening = new Date(2025, 2, 5, 21, 7, 9);
  expect(formatDateTime(evening)).toEqual({ date: '05 Mar, 2025', time: '09:07 PM' });
  expect(formatDateTime(evening, 'EEEE DD-MM-YY', 'hh:mm:ss')).toEqual({
    date: 'Wednesday 05-03-25',
    time: '09:07:09',
  });
  expect(formatDateTime(new Date(2025, 0, 31, 23, 59)).date).toBe('31 Jan, 2025');
  // 0 % 12 and 12 % 12 are both 0, which is shown as 12.
  expect(formatDateTime(new Date(2025, 2, 5, 0, 0)).time).toBe('12:00 AM');
  expect(formatDateTime(new Date(2025, 2, 5, 12, 0)).time).toBe('12:00 PM');
  expect(convertToDDMMYYYY(evening)).toBe('05/03/2025');
});

test.each([undefined, '', 'soon'])('no date (%s) is an empty text, not an error', (date) => {
  expect(formatDateTime(date)).toEqual({ date: '', time: '' });
  expect(convertToDDMMYYYY(date)).toBeNull();
});

test('days are counted by the calendar, instants to the millisecond', () => {
  const from = new Date(2025, 0, 31, 10, 30);
  expect(addDaysInDate(1, from)).toEqual(new Date(2025, 1, 1, 10, 30));
  // 31 - 31 asks for day 0 of January, which `setDate` takes as the last of December.
  expect(addDaysInDate(-31, from)).toEqual(new Date(2024, 11, 31, 10, 30));
  expect(hasCurrentTimePassedUTC(1_000, 1_000)).toBe(false);
  expect(hasCurrentTimePassedUTC(999, 1_000)).toBe(true);
  expect(hasCurrentTimePassedUTC('no date')).toBe(false);
  expect([0, 1, 2, 3].map((date) => isDateInRange(date, 1, 2))).toEqual([false, true, true, false]);
});
