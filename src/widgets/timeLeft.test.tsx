/*
 * Checks how the time left reads, first from the bare function with a given present, then in the
 * mounted countdown as a fake clock moves on.
 */
import { act, render, screen } from '@testing-library/react-native';
import { translationFn } from '@/core/services/translation';
import { getTheme } from '@/core/theme/themes';
import { getTimeLeft } from './getTimeLeft';
import { TimeLeftText } from './TimeLeftText';

// Days hide the rest: 90,061 s is a day, an hour, a minute and a second, yet reads as one day.
// Parts of a second are dropped, so 500 ms still reads `00:00`; `Over` starts at 0.
test.each([
  [172_800_000, '2 days left'],
  [90_061_000, '1 day left'],
  [86_400_000, '1 day left'],
  [86_399_999, '23:59:59'],
  [18_429_000, '05:07:09'],
  [3_600_000, '01:00:00'],
  [3_599_999, '59:59'],
  [9_000, '00:09'],
  [500, '00:00'],
  [0, 'Over'],
  [-1, 'Over'],
])('%i ms before the moment it reads %s', (left, text) => {
  expect(getTimeLeft(1_000_000 + left, translationFn, 1_000_000)).toBe(text);
});

describe('the countdown', () => {
  // With the clock at 0, a target date in ms is also the time left.
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());
  const pass = (seconds: number) => {
    // One second to each `act`, so that a redraw is done before the next second passes.
    for (let at = 0; at < seconds; at += 1) act(() => jest.advanceTimersByTime(1000));
  };

  // After 8 s the second case has 7.5 s left, less than the first began with, and still keeps its
  // own colour. After 16 s both are over.
  test.each([
    [8_500, '00:08', getTheme(false).labelsRed],
    [15_500, '00:15', getTheme(false).labelsPrimary],
  ])('keeps the colour that it came with, %i ms before the moment', (targetDate, first, color) => {
    render(<TimeLeftText testID="left" targetDate={targetDate} />);
    const text = screen.getByTestId('left');
    expect(text).toHaveTextContent(first);
    expect(text).toHaveStyle({ color });
    pass(8);
    expect(text).toHaveStyle({ color });
    pass(8);
    expect(text).toHaveTextContent('Over');
  });

  // The target lies 120 s after the clock's start and 60 s have passed, hence `01:00`; counting
  // from the mount would give `02:00`.
  test('shows nothing without a date, and counts from now on when one comes', () => {
    const { rerender } = render(<TimeLeftText testID="left" targetDate={undefined} />);
    expect(screen.queryByTestId('left')).toBeNull();
    pass(60);
    rerender(<TimeLeftText testID="left" targetDate="1970-01-01T00:02:00Z" />);
    expect(screen.getByTestId('left')).toHaveTextContent('01:00');
  });
});
