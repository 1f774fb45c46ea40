/*
 * Runs `getShowcaseStep` through what a device may remember of a festival, and through dates that
 * are over or unreadable.
 */
import { getShowcaseStep } from './festival';

const hour = 3_600_000;
const at = (hours: number) => new Date(Date.now() + hours * hour).toISOString();
/**
 * Began an hour ago and ends in an hour, so the dates alone never cause a skip.
 */
const now = { id: 'f', url: '/f.riv', startDate: at(-1), endDate: at(1) };

test.each([
  ['new', now, undefined, 'note'],
  ['new, after another one', now, { id: 'e', count: 0 }, 'note'],
  ['noted at an earlier start', now, { id: 'f', count: 1 }, 'show'],
  ['seen', now, { id: 'f', count: 0 }, 'skip'],
  ['noted, and over since', { ...now, endDate: at(-0.5) }, { id: 'f', count: 1 }, 'skip'],
  ['without a date that can be read', { ...now, startDate: 'soon' }, undefined, 'skip'],
])('a festival that is %s', (_, festival, seen, step) => {
  expect(getShowcaseStep(festival, seen)).toBe(step);
});
