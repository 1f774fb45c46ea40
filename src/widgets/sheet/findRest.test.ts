/*
 * Checks with plain numbers where a released sheet comes to rest and how snap points become
 * heights.
 */
import { findRest, getRests } from './findRest';

test.each([
  ['let go near its place', 100, 0, [0], 0],
  ['let go past the middle', 160, 0, [0], -1],
  ['thrown down', 60, 1, [0], -1],
  ['thrown back up', 200, -1, [0], 0],
  ['between two heights', 130, 0, [200, 0], 0],
  ['from the lower height upwards', 90, 0, [200, 0], 1],
])('a sheet %s', (_, drop, velocity, rests, index) => {
  // Thrown down, 60 + 1 × 200 aims at 260: 40 from the end at 300, so -1.
  expect(findRest({ drop, velocity }, rests, 300)).toBe(index);
});

// The end lies infinitely far off, so even an aim of 690 finds the place at 200 nearer.
test('a sheet that the player may not close falls back to its lowest height', () => {
  expect(findRest({ drop: 290, velocity: 2 }, [200, 0], Infinity)).toBe(0);
});

test('resting heights are points or percent, at most 90 % of the window', () => {
  expect(getRests([], 1000)).toEqual({ limit: 900, heights: [], height: undefined, rests: [0] });
  expect(getRests(['50%', 300, 2000], 1000)).toEqual({
    limit: 900,
    heights: [300, 500, 900],
    height: 900,
    rests: [600, 400, 0],
  });
});
