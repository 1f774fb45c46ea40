/*
 * Checks which part `PageParts` asks the scroll view to hold, and how long `PagePart` keeps back
 * new content under a finger. Layout and scroll events are made up by hand, since nothing is
 * measured in a test, and the wish is read from the props of the scroll view.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { fingers } from '../fingers';
import { PagePart, PageParts } from './PageParts';

const WINDOW = 600;
/** Of each part, from the top of the page; the second has not come yet. */
const heights = [200, 0, 300, 400, 400, 700];

function layOut() {
  // The parts span 100 to 2100, so the page can scroll by 2100 - 600 = 1500.
  let y = 100;
  heights.forEach((height, at) => {
    const layout = { x: 0, y, width: 360, height };
    fireEvent(screen.getByTestId(`part ${at}`), 'layout', { nativeEvent: { layout } });
    y += height;
  });
  return y;
}

test.each([
  ['nothing while it has not been scrolled', 0, undefined],
  ['one that is longer than the way back to the top', 50, 1],
  ['the one in the middle of the window', 250, 3],
  ['the one in the middle, though others are seen above it', 600, 4],
  ['the last at the end', 1500, 6],
])('the page holds %s', (_, y, held) => {
  render(
    <PageParts testID="page">
      {heights.map((height, at) => (
        <PagePart key={at}>
          <View testID={`part ${at}`} />
        </PagePart>
      ))}
    </PageParts>,
  );
  const contentSize = { height: layOut() };
  const nativeEvent = { contentOffset: { y }, contentSize, layoutMeasurement: { height: WINDOW } };
  fireEvent.scroll(screen.getByTestId('page'), { nativeEvent });
  const { maintainVisibleContentPosition: wish } = screen.getByTestId('page').props;
  // Child 0 is the fixed view at the top, so parts count from 1. Scrolled to 250, the middle is at
  // 550: the third part, from 300 to 600, is held as 3.
  expect(wish?.minIndexForVisible).toBe(held);
});

test('what comes under a finger is shown when it has gone, also when nobody heard it go', () => {
  jest.useFakeTimers();
  const draw = (text: string) => (
    <PagePart>
      <Text>{text}</Text>
    </PagePart>
  );
  render(draw('loading'));
  act(() => fingers.watch.onTouchStart({ nativeEvent: { touches: [{}] } } as never));
  screen.rerender(draw('quizzes'));
  expect(screen.getByText('loading')).toBeOnTheScreen();
  // No end of the touch is sent: only the passing of time can free the new text.
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByText('quizzes')).toBeOnTheScreen();
});
