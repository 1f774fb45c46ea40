/*
 * Checks that the card's content stays mounted when the window height drops from 640 to 400.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useId } from 'react';
import { Dimensions, Text } from 'react-native';
import { PlayColumn } from './PlayColumn';

/**
 * useId stays the same for as long as a component is mounted; a remount would get another id and
 * fail the comparison.
 */
const Clip = () => <Text testID="clip">{useId()}</Text>;

test('a clip that plays goes on when the window becomes low', () => {
  const setHeight = (height: number) =>
    act(() => Dimensions.set({ window: { width: 360, height, scale: 2, fontScale: 1 } }));
  setHeight(640);
  render(
    <PlayColumn head={null} card={<Clip />}>
      {null}
    </PlayColumn>,
  );
  const playing = screen.getByTestId('clip').children;
  setHeight(400);
  expect(screen.getByTestId('clip').children).toEqual(playing);
});
