/*
 * Covers its parent with a pressable dark area whose opacity the caller animates. Being
 * `aria-hidden` and out of the tab order, it serves pointers only.
 */
import { Animated, StyleSheet } from 'react-native';
import { Tappable } from '../Tappable';

type Props = { opacity: Animated.Value; onPress: () => void };

/** Darkens what lies below an open sheet. */
export const SheetShade = ({ opacity, onPress }: Props) => (
  <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
    <Tappable
      isSteady
      role="none"
      aria-hidden
      tabIndex={-1}
      testID="bottomSheet.backdrop"
      style={styles.shade}
      onPress={onPress}
    />
  </Animated.View>
);

/**
 * Multiplied by the animated opacity: 0.5 there darkens by a tenth.
 */
const styles = StyleSheet.create({ shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' } });
