/*
 * Checks how far a picture and a text are uncovered at given moments, and that each day's tile
 * order is complete. The clock starts at 1000, so the moments are counted from there.
 */
import type { Question } from '@/core/services/records/question';
import { getTimesFrom } from './questionTimes';
import { getOpenTileCount, getShownLetterCount, getTileOrder } from './reveal';

// 20 seconds to answer: a tile every 625 ms.
const times = getTimesFrom({ allottedTimeInSeconds: 29 } as Question, 1_000);

// Before the start the elapsed time is held at 0: one tile is open and no letter shown. The rows
// around 625 and 9375 sit on either side of a tile's change.
test.each([
  [-1500, 1, 0],
  [0, 1, 0],
  [624, 1, 16],
  [625, 2, 16],
  [2000, 4, 50],
  [9374, 15, 235],
  [9375, 16, 235],
  [19_000, 16, 475],
])('after %i ms %i tiles are gone and %i letters are there', (after, tiles, letters) => {
  expect(getOpenTileCount(times, 1_000 + after)).toBe(tiles);
  expect(getShownLetterCount(times, 1_000 + after)).toBe(letters);
});

test('every day of a month uncovers each tile once, in an order of its own', () => {
  // Month 2 is March, whose 31 days reach every row of the table.
  const orders = Array.from({ length: 31 }, (_, day) => getTileOrder(+new Date(2026, 2, day + 1)));
  const all = Array.from({ length: 16 }, (_, tile) => tile);
  orders.forEach((order) => expect([...order].sort((a, b) => a - b)).toEqual(all));
  expect(new Set(orders.map(String)).size).toBe(31);
  expect(orders[0]).toEqual([2, 14, 8, 10, 5, 3, 11, 0, 6, 12, 4, 13, 9, 7, 1, 15]);
  expect(orders[30]).toEqual([12, 1, 9, 14, 7, 10, 15, 0, 6, 4, 2, 13, 5, 11, 3, 8]);
});
