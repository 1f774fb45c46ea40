/*
 * Checks which tab each tour step points to, and where the hole for it lies.
 */
import { getTourHole, getTourTab } from './getTourHole';

const body = { width: 400, height: 800 };

test.each([
  ['a visitor', 4, [undefined, 0, 1, 2, 3]],
  ['a player, past Activity', 5, [undefined, 0, 1, 2, 4]],
])('the tour leads %s to the tabs that it speaks of', (_, count, tabs) => {
  expect([0, 1, 2, 3, 4].map((step) => getTourTab(step, count))).toEqual(tabs);
});

test('a hole lies over its tab and never reaches the next', () => {
  expect(getTourHole(3, 4, body, 66)).toEqual({ x: 350, y: 767, r: 33 });
  expect(getTourHole(4, 5, body, 66)).toEqual({ x: 360, y: 767, r: 33 });
  // Five tabs in 300 are 60 wide, less than the bar's 66, so the width sets the radius: 30.
  expect(getTourHole(0, 5, { ...body, width: 300 }, 66)).toEqual({ x: 30, y: 767, r: 30 });
});
