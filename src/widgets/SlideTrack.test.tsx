/*
 * Checks how the phone's SlideTrack turns slider events and screen reader actions into shares from
 * 0 to 1. `draw` renders an open track at share 0 and hands back its two mocks, and `tell` sends
 * the slider's events by hand. Whether a start comes first decides if a move counts as a finger's
 * or a keyboard's.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SlideTrack } from './SlideTrack';

/** What the phone's slider says, with the place where its thumb stands. */
const tell = (event: 'SlidingStart' | 'ValueChange' | 'SlidingComplete', value: number) =>
  fireEvent(screen.getByTestId('slider', { includeHiddenElements: true }), `RNCSlider${event}`, {
    nativeEvent: { value },
  });

/**
 * The default holds only for a call without an argument: `{}` draws a track with no `steps` at
 * all.
 */
function draw(track: { steps?: number; stepSize?: number } = { steps: 2000 }) {
  const onSlide = jest.fn();
  const onSlideEnd = jest.fn();
  render(
    <SlideTrack
      testID="slider"
      label="Answer"
      valueText="0"
      share={0}
      {...track}
      thumbSize={40}
      isOpen
      onSlide={onSlide}
      onSlideEnd={onSlideEnd}
      track={null}
      thumb={null}
    />,
  );
  return { onSlide, onSlideEnd };
}

test('a finger chooses when it lets go', () => {
  const { onSlide, onSlideEnd } = draw();
  tell('SlidingStart', 0);
  tell('ValueChange', 1999);
  expect(onSlide).toHaveBeenLastCalledWith(1999 / 2000);
  expect(onSlideEnd).not.toHaveBeenCalled();
  tell('SlidingComplete', 1999);
  expect(onSlideEnd).toHaveBeenCalledWith(1999 / 2000);
});

// Without a start before it a move is final at once: 500 / 2000 = 0.25.
test('a keyboard chooses with every step', () => {
  const { onSlideEnd } = draw();
  tell('ValueChange', 500);
  expect(onSlideEnd).toHaveBeenCalledWith(0.25);
});

test('a screen reader comes to every place, and over a long way in larger steps', () => {
  const { onSlideEnd } = draw();
  const act = (actionName: string) =>
    fireEvent(screen.getByLabelText('Answer'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  // The mocks never change `share`, so every action counts from 0, and `-100` is held at 0.
  ['increment', '+10', '+1000', '-100'].forEach(act);
  expect(onSlideEnd.mock.calls.flat()).toEqual([1 / 2000, 10 / 2000, 1 / 2, 0]);
});

// Larger steps are offered only below the track's own number: 35 leaves just 10, told as 50 in
// steps of five.
test.each([
  ['steps of five', { steps: 35, stepSize: 5 }, ['+50', '-50']],
  ['no number of its own', {}, []],
])('a larger step says what it changes: %s', (_, track, offered) => {
  const { onSlideEnd } = draw(track);
  const place = screen.getByLabelText('Answer');
  const names = place.props.accessibilityActions.map(({ name }: { name: string }) => name);
  expect(names).toEqual(offered);
  names.forEach((actionName: string) =>
    fireEvent(place, 'accessibilityAction', { nativeEvent: { actionName } }),
  );
  expect(onSlideEnd.mock.calls.flat()).toEqual(offered.length > 0 ? [10 / 35, 0] : []);
});
