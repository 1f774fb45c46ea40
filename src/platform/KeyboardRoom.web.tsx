/*
 * Lays its children out in a view that fills its parent; isFree changes nothing here.
 */
import { StyleSheet, View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom';

/** Browsers see to it themselves. */
export const KeyboardRoom = ({ children, style }: KeyboardRoomProps) => (
  <View style={[styles.room, style]}>{children}</View>
);

const styles = StyleSheet.create({ room: { flex: 1, pointerEvents: 'box-none' } });
