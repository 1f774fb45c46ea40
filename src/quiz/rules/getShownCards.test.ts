/*
 * Checks that the range of drawn cards stays small and yet covers the window at each offset tried.
 */
import { getShownCards } from './getShownCards';

const [view, step] = [390, 250];

test('only the cards near the window exist', () => {
  expect(getShownCards(0, view, step, 6)).toEqual({ from: 0, to: 6 });
  expect(getShownCards(0, view, step, 0)).toEqual({ from: 0, to: 0 });
  // From card 100 the range is 98 to 107: two in reserve before, then 3 for the view and 6 more.
  const { from, to } = getShownCards(100 * step, view, step, 500);
  expect(to - from).toBeLessThanOrEqual(10);
});

test('wherever the row stands, what is seen is there', () => {
  for (let offset = 0; offset <= 500 * step - view; offset += 37) {
    const { from, to } = getShownCards(offset, view, step, 500);
    expect(from).toBeLessThanOrEqual(Math.floor(offset / step));
    expect(to).toBeGreaterThanOrEqual(Math.min(500, Math.ceil((offset + view) / step)));
  }
});
