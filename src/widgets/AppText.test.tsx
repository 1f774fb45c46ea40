/*
 * Checks how AppText makes room below Hindi letters without moving the layout around them. Each
 * case draws a text with a nested run at a fixed pixel ratio and compares the flattened style with
 * the expected room, given in whole pixels. The last test makes sure that English texts get no
 * such padding.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet, type TextStyle } from 'react-native';
import { appState } from '@/core/services/appState';
import { AppText } from './AppText';

/** As on many phones in India: few lengths end on a whole pixel. */
const RATIO = 2.75;
beforeAll(() => jest.spyOn(PixelRatio, 'get').mockReturnValue(RATIO));
// Back to English, which the last test takes for granted.
afterEach(() => appState.set({ language: 'en' }));

function draw(style: TextStyle) {
  render(
    <AppText testID="text" style={style}>
      शुरू <AppText testID="run">हुई</AppText>
    </AppText>,
  );
  return StyleSheet.flatten(screen.getByTestId('text').props.style);
}

test.each<[string, TextStyle, room: number]>([
  ['a plain text', { fontSize: 28 }, 13],
  ['one with distances of its own', { fontSize: 14, padding: 1, marginVertical: 8 }, 7],
  ['one with enough room', { fontSize: 14, paddingVertical: 4 }, 11],
  ['a pill, which does not grow', { fontSize: 14, backgroundColor: 'red' }, 0],
  ['one of a fixed height', { fontSize: 14, height: 34 }, 7],
])('Hindi letters have room below them, and nothing moves: %s', (_, style, room) => {
  // Mirrors how React Native resolves padding: paddingVertical wins over padding, and a missing
  // value counts as 0.
  const { marginVertical = 0, padding = 0, paddingVertical = padding, height = 0 } = style;
  appState.set({ language: 'hi' });
  const drawn = draw(style);
  const { paddingTop, paddingBottom, marginBottom } = drawn as Record<string, number>;
  // Android rounds a length of 32 bits down, and cuts what lies in a padding that ends within a pixel.
  expect(Math.floor(Math.fround(Math.fround(paddingBottom) * RATIO))).toBe(room);
  // The floor above would also accept 7.9 for 7; this holds the padding to the pixel edge. A room
  // of 7 is 7 / 2.75, about 2.545 points.
  expect(paddingBottom * RATIO).toBeCloseTo(room, 3);
  const heightBefore = 2 * Number(paddingVertical) + Number(marginVertical);
  // What is added below must be taken back elsewhere. With padding 1 and marginVertical 8 the sum
  // stays 2 + 8 = 10; the top margin is not part of it.
  expect(paddingTop + paddingBottom + marginBottom).toBeCloseTo(heightBefore, 5);
  if (height) expect(Number(drawn.height) + marginBottom).toBeCloseTo(Number(height), 5);
  // The run gets no style of its own, so it inherits from the text around it.
  expect(screen.getByTestId('run').props.style).toBeUndefined();
});

test('English texts are as their style says', () => {
  expect(draw({ fontSize: 14, padding: 1 })).not.toHaveProperty('paddingBottom');
});
