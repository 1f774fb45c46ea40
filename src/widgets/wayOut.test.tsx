/*
 * Checks that three loading views offer a way out after a wait. Under fake timers the button is
 * still absent after 2400 ms; 200 ms later it is there, and one press calls the mock once.
 */
import type { ReactElement } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AbsentState } from './AbsentState';
import { LoaderScreen } from './LoaderScreen';
import { LoadingOverlay } from './LoadingOverlay';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const onLeave = jest.fn();

test.each<[string, () => ReactElement]>([
  ['a screen', () => <LoaderScreen isLoading onLeave={onLeave} />],
  ['content', () => <AbsentState phase="loading" onRetry={() => undefined} onLeave={onLeave} />],
  ['what covers a page', () => <LoadingOverlay message="Registering…" onLeave={onLeave} />],
])('%s that loads for long can be left; with a line that answers nobody sees how', (_, draw) => {
  // The cases share this mock, so calls from an earlier case must not count.
  onLeave.mockClear();
  render(draw());
  act(() => jest.advanceTimersByTime(2_400));
  expect(screen.queryByTestId('wayOut')).toBeNull();
  act(() => jest.advanceTimersByTime(200));
  fireEvent.press(screen.getByTestId('wayOut'));
  expect(onLeave).toHaveBeenCalledTimes(1);
});
