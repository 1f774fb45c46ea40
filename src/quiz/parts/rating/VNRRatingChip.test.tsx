import { fireEvent, render, screen } from '@testing-library/react-native';
import { VNRRatingChip } from './VNRRatingChip';

test('with the navigation at hand a press opens the page of that rating', () => {
  const navigate = jest.fn();
  render(<VNRRatingChip rating={1200} navigation={{ navigate }} />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('VornelleRating', { data: { rating: 1200 } });
});

test('without it the chip only shows the rating, also when that is 0', () => {
  render(<VNRRatingChip rating={0} vnrBadge={null} />);
  expect(screen.getByText('VNR 0')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
