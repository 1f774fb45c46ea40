import { useSyncExternalStore } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';

/** Only an iPhone says beforehand that the keyboard will move. */
const when = Platform.OS === 'ios' ? 'Will' : 'Did';

type Tell = (event: KeyboardEvent) => void;

function followKeyboard(onShow: Tell, onHide = onShow) {
  const ears = [
    Keyboard.addListener(`keyboard${when}Show`, onShow),
    Keyboard.addListener(`keyboard${when}Hide`, onHide),
  ];
  return () => ears.forEach((ear) => ear.remove());
}

let keyboardTop = Infinity;
const getKeyboardTop = () => keyboardTop;

function move(event: KeyboardEvent, top: number) {
  // From field to field an iPhone tells the same once more.
  if (top === keyboardTop) return;
  Keyboard.scheduleLayoutAnimation(event);
  keyboardTop = top;
}
// From the start on: what opens while it is up hears nothing of it.
followKeyboard(
  // For players who want no motion an iPhone may say 0: no keyboard is there.
  (event) => move(event, event.endCoordinates.screenY || Infinity),
  // An iPhone may push it out sideways, with the screen that is left: its top is where it was then.
  (event) => move(event, Infinity),
);

/** Where the keyboard begins in the window; `Infinity` while there is none. */
export const useKeyboardTop = (): number => useSyncExternalStore(followKeyboard, getKeyboardTop);
