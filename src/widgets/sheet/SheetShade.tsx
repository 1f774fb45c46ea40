import { Animated, Pressable, StyleSheet } from 'react-native';

type Props = { opacity: Animated.Value; onPress: () => void };

/** Darkens what lies below an open sheet. */
export const SheetShade = ({ opacity, onPress }: Props) => (
  <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
    <Pressable
      aria-hidden
      tabIndex={-1}
      testID="bottomSheet.backdrop"
      style={styles.shade}
      onPress={onPress}
    />
  </Animated.View>
);

const styles = StyleSheet.create({ shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' } });
