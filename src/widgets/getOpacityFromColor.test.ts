/*
 * Pairs colour strings with their opacity; where neither pattern finds an alpha, 1 is expected.
 */
import { getOpacityFromColor } from './getOpacityFromColor';

test.each([
  ['rgba(255, 0, 0, 0.4)', 0.4],
  ['rgba(0, 0, 0, 0)', 0],
  ['rgba(0,0,0,0.5)', 1],
  ['#FF000080', 128 / 255],
  ['#ff000000', 0],
  ['#FF0000', 1],
  ['#F00', 1],
  ['red', 1],
])('%s', (color, opacity) => {
  expect(getOpacityFromColor(color)).toBe(opacity);
});
