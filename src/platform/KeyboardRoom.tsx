import { useState, useSyncExternalStore, type ReactNode } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type KeyboardEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { revealField } from './revealField';

export type KeyboardRoomProps = {
  children: ReactNode;
  /** Whether it gives way to the keyboard. */
  isFree?: boolean;
  style?: StyleProp<ViewStyle>;
};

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

/** Fills the window down to where the keyboard begins, and keeps the field that is typed in in sight. */
export function KeyboardRoom({ children, isFree = true, style }: KeyboardRoomProps) {
  const top = useSyncExternalStore(followKeyboard, getKeyboardTop);
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.room, isFree && { paddingBottom: Math.max(0, height - top) }]}
    >
      <View onLayout={revealField} onFocus={revealField} style={[styles.room, style]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1, pointerEvents: 'box-none' } });
