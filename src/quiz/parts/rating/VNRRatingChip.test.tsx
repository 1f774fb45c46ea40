import { fireEvent, render, screen } from '@testing-library/react-native';
import { VNRRatingChip } from './VNRRatingChip';

test('with the navigation at hand a press opens the page of that rating', () => {
  const navigate = jest.fn();
  render(<VNRRatingChip rating={1200} navigation={{ navigate }} />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('VornelleRating', { data: { rating: 1200 } });
});

test('without it the chip only shows the rating', () => {
  render(<VNRRatingChip rating={985} vnrBadge={null} />);
  expect(screen.getByText('VNR 985')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a rating that is not known is no 0: others have no chip, and the own one no number', () => {
  render(<VNRRatingChip rating={0} />);
  expect(screen.queryByText(/VNR/)).toBeNull();
  render(<VNRRatingChip rating={0} navigation={{ navigate: jest.fn() }} />);
  expect(screen.getByText('VNR')).toBeOnTheScreen();
});
