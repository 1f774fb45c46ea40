/*
 * Checks which source Picture hands to its image after an error, after a change of address, and
 * after the picture was fetched ahead. Errors are fired by hand, the clock is fake, and the mocked
 * prefetch says whether a picture can be had.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { fetchPicture } from './fetchPicture';
import { Picture } from './Picture';

const prefetch = jest.spyOn(Image, 'prefetch');
beforeEach(() => {
  jest.useFakeTimers();
  // Unless a test says otherwise no picture can be had, so a broken one stays on its fallback.
  prefetch.mockResolvedValue(false);
});
afterEach(() => jest.useRealTimers());

const getSource = () => screen.getByTestId('photo').props.source;

test('a picture that is absent or broken shows the default one, until there is another', () => {
  const draw = (uri?: string) => <Picture testID="photo" source={{ uri }} fallback={7} />;
  render(draw());
  expect(getSource()).toBe(7);
  screen.rerender(draw('a.png'));
  expect(getSource()).toEqual({ uri: 'a.png' });
  fireEvent(screen.getByTestId('photo'), 'error');
  expect(getSource()).toBe(7);
  screen.rerender(draw('b.png'));
  expect(getSource()).toEqual({ uri: 'b.png' });
});

test('a picture that failed is there as soon as it can be had', async () => {
  render(<Picture testID="photo" source={{ uri: 'a.png' }} fallback={7} />);
  fireEvent(screen.getByTestId('photo'), 'error');
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(getSource()).toBe(7);
  prefetch.mockResolvedValue(true);
  // With prefetch now answering true, the picture has to be back within these 10 seconds.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(getSource()).toEqual({ uri: 'a.png' });
});

test('a picture that comes but cannot be drawn is tried less and less often', async () => {
  // Calls from the tests before would be counted too.
  prefetch.mockClear().mockResolvedValue(true);
  render(<Picture testID="photo" source={{ uri: 'a.png' }} fallback={7} />);
  for (let second = 0; second < 60; second += 1) {
    // Fails again whenever it is back, so only growing waits keep the count at 4 in 60 seconds; a
    // try every 5 seconds would make about 12.
    if (getSource() !== 7) fireEvent(screen.getByTestId('photo'), 'error');
    await act(() => jest.advanceTimersByTimeAsync(1_000));
  }
  expect(prefetch).toHaveBeenCalledTimes(4);
});

test('what was read ahead is not asked for again, however old its headers call it', async () => {
  const draw = (uri: string) => <Picture testID="photo" source={{ uri }} />;
  // Asked for while prefetch still answers false, so it must not count as fetched, unlike the next
  // one.
  fetchPicture('lost.png');
  prefetch.mockResolvedValue(true);
  fetchPicture('ahead.png');
  // Both fetches have to settle before the first render, as Picture looks only once for each
  // address.
  await act(() => jest.advanceTimersByTimeAsync(0));
  render(draw('ahead.png'));
  expect(getSource()).toEqual({ uri: 'ahead.png', cache: 'force-cache' });
  screen.rerender(draw('lost.png'));
  expect(getSource()).toEqual({ uri: 'lost.png' });
});
