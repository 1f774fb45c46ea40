import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useInsets } from './Insets';
import { revealField } from './revealField';
import { useKeyboardTop } from './useKeyboardTop';

export type KeyboardRoomProps = {
  children: ReactNode;
  /** Whether it gives way to the keyboard. */
  isFree?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fills the window down to where the keyboard begins, and keeps the field that is typed in in sight. */
export function KeyboardRoom({ children, isFree = true, style }: KeyboardRoomProps) {
  const top = useKeyboardTop();
  const [height, setHeight] = useState(0);
  const paddingBottom = isFree ? Math.max(0, height - top) : 0;
  const insets = useInsets();
  // The keyboard lies over what the phone takes of the window's foot.
  const own = useMemo(
    () => ({ ...insets, bottom: Math.max(0, insets.bottom - paddingBottom) }),
    [insets, paddingBottom],
  );
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.room, { paddingBottom }]}
    >
      <View onLayout={revealField} onFocus={revealField} style={[styles.room, style]}>
        <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1, pointerEvents: 'box-none' } });
