/*
 * Sends keyboard events and layouts to a KeyboardRoom by hand and checks its bottom padding: 336
 * while the keyboard is up, and 0 once it has hidden and the window has its full height.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';

function tell(name: string, screenY: number) {
  const endCoordinates = { screenX: 0, screenY, width: 390, height: 336 };
  act(
    () => void DeviceEventEmitter.emit(name, { duration: 250, easing: 'keyboard', endCoordinates }),
  );
}

test.each([
  ['sideways, with the screen that is left', 844, 508],
  ['before the window grows', 600, 600],
])('a keyboard that went %s takes no more room', (_, height, end) => {
  render(
    <KeyboardRoom>
      <Text>page</Text>
    </KeyboardRoom>,
  );
  const room = screen.root;
  const layOut = (high: number) =>
    fireEvent(room, 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 390, height: high } },
    });
  layOut(height);
  tell('keyboardWillShow', height - 336);
  expect(room).toHaveStyle({ paddingBottom: 336 });
  // Taken for the keyboard's top, these ends would leave 844 - 508 = 336 or 844 - 600 = 244 of
  // padding after the last layout.
  tell('keyboardWillHide', end);
  layOut(844);
  expect(room).toHaveStyle({ paddingBottom: 0 });
});
