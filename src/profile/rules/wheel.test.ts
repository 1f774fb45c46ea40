/*
 * Checks that the wheel stops inside the won segment for several sizes and random values, and that
 * options are laid out clockwise.
 */
import { calculateWheelItemPosition, getTurn } from './wheel';

test.each([2, 3, 5, 7, 8, 12])(
  'a wheel of %i options stops inside the one that was won',
  (count) => {
    const segment = 360 / count;
    for (let index = 0; index < count; index += 1) {
      for (const random of [0, 0.3, 0.999]) {
        const turn = getTurn(count, index, random);
        expect(turn).toBeGreaterThanOrEqual(4.5 * 360);
        // Where the option's middle has come to, seen from the pointer.
        const off = ((((turn + index * segment) % 360) + 540) % 360) - 180;
        // With 7 options a segment is about 51.4 degrees wide, so the middle must end within about
        // 22.7 degrees of the pointer.
        expect(Math.abs(off)).toBeLessThan(segment / 2 - 3);
      }
    }
  },
);

test('options stand clockwise from the top', () => {
  // Option 2 of 8 stands at 90 degrees, where y is a tiny negative number. It rounds to -0, which
  // `toEqual` tells apart from 0.
  const { x, y, rotation } = calculateWheelItemPosition(2, 8, 0.3);
  expect([x, y, rotation].map(Math.round)).toEqual([30, -0, 90]);
});
