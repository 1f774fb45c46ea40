import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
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

/** Ends where the keyboard begins, and keeps the field that is typed in in sight. */
export const KeyboardRoom = ({ children, isFree = true, style }: KeyboardRoomProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={isFree} style={styles.room}>
    <View onLayout={revealField} onFocus={revealField} style={[styles.room, style]}>
      {children}
    </View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ room: { flex: 1, pointerEvents: 'box-none' } });
