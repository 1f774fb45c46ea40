import { useSyncExternalStore } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';

/** Only an iPhone says beforehand that the keyboard will move. */
const when = Platform.OS === 'ios' ? 'Will' : 'Did';

function followKeyboard(tell: (event: KeyboardEvent) => void) {
  const ears = [
    Keyboard.addListener(`keyboard${when}Show`, tell),
    Keyboard.addListener(`keyboard${when}Hide`, tell),
  ];
  return () => ears.forEach((ear) => ear.remove());
}

let keyboardTop = Infinity;
const getKeyboardTop = () => keyboardTop;
// From the start on: what opens while it is up hears nothing of it.
followKeyboard((event) => {
  Keyboard.scheduleLayoutAnimation(event);
  // For players who want no motion, iPhones say 0 when it goes.
  keyboardTop = event.endCoordinates.screenY || Infinity;
});

/** Where the keyboard begins in the window; `Infinity` while there is none. */
export const useKeyboardTop = (): number => useSyncExternalStore(followKeyboard, getKeyboardTop);
