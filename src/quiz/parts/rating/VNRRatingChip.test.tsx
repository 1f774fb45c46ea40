/*
 * Checks when the chip can be pressed and when it shows a number, using the real store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { generalSlice } from '@/core/store/general';
import { VNRRatingChip } from './VNRRatingChip';

test('with the navigation at hand a press opens the page of that rating', () => {
  const navigate = jest.fn();
  // The own rating has to be known in the store, or the press would send `null` instead of 1200.
  generalSlice.updateVNRRating(1200);
  render(<VNRRatingChip rating={1200} navigation={{ navigate }} />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('VornelleRating', { data: { rating: 1200 } });
});

test('without it the chip only shows the rating', () => {
  render(<VNRRatingChip rating={985} vnrBadge={null} />);
  expect(screen.getByText('VNR 985')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('0 is a rating like others; as long as the own one is not known it has no number', () => {
  // The store is shared between tests, so the rating set by the first one must be cleared.
  generalSlice.clearGeneralData();
  const view = render(<VNRRatingChip rating={0} vnrBadge={null} />);
  expect(screen.getByText('VNR 0')).toBeOnTheScreen();
  // A string given to `getByText` must match the whole text, so 'VNR' also proves that no number
  // follows.
  view.rerender(<VNRRatingChip rating={0} navigation={{ navigate: jest.fn() }} />);
  expect(screen.getByText('VNR')).toBeOnTheScreen();
  act(() => generalSlice.updateVNRRating(0));
  expect(screen.getByText('VNR 0')).toBeOnTheScreen();
});
