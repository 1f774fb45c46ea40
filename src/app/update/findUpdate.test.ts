/*
 * Runs `findUpdate` through a table of cases at a fixed time, pinning the borders of its
 * comparisons: equal build numbers, equal times and missing values.
 */
import { findUpdate, type VersionInfo } from './findUpdate';

const now = 1_000;
/**
 * With this answer builds below 10 are forced, 10 and 11 are recommended, and 12 needs nothing.
 */
const newest: VersionInfo = {
  versionCode: 12,
  lastForcedVersionCode: 10,
  updateType: 'recommended',
};

// The numbers are the installed build and `offerAfter`. `NaN < 12` is false, so a build without a
// number gets no offer.
test.each<[string, VersionInfo | undefined, number, number, ReturnType<typeof findUpdate>]>([
  ['no word from the service', undefined, 9, 0, undefined],
  ['the newest build', newest, 12, 0, undefined],
  ['a build without a number', newest, NaN, 0, undefined],
  ['an older build', newest, 11, 0, 'recommended'],
  ['an older build, put off until now', newest, 11, now, 'recommended'],
  ['an older build, put off a little longer', newest, 11, now + 1, undefined],
  ['the last forced build itself', newest, 10, 0, 'recommended'],
  ['a build before the last forced one, whatever was put off', newest, 9, now + 1, 'forced'],
  ['an update of another kind', { ...newest, updateType: 'major' }, 11, now + 1, 'forced'],
  ['no forced build named', { ...newest, lastForcedVersionCode: undefined }, 11, 0, 'forced'],
])('%s', (_, info, installed, offerAfter, update) => {
  expect(findUpdate(info, installed, offerAfter, now)).toBe(update);
});
