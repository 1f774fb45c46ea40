import { fireEvent, render, screen } from '@testing-library/react-native';
import { SlideTrack } from './SlideTrack';

/** What the phone's slider says, with the place where its thumb stands. */
const tell = (event: 'SlidingStart' | 'ValueChange' | 'SlidingComplete', value: number) =>
  fireEvent(screen.getByTestId('slider'), `RNCSlider${event}`, { nativeEvent: { value } });

function draw() {
  const onSlide = jest.fn();
  const onSlideEnd = jest.fn();
  render(
    <SlideTrack
      testID="slider"
      label="Answer"
      valueText="0"
      share={0}
      steps={2000}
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

test('a screen reader chooses with every step', () => {
  const { onSlideEnd } = draw();
  tell('ValueChange', 500);
  expect(onSlideEnd).toHaveBeenCalledWith(0.25);
});
