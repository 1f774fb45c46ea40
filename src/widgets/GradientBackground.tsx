import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GradientFill } from './GradientFill';

type Props = {
  /** First to last, evenly spread; a single one fills the whole. */
  colors: readonly string[];
  /** Degrees: at 0 the first colour is at the right edge, at 90 at the bottom. */
  direction?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
};

export function GradientBackground(props: Props) {
  const { colors, direction = 0, borderRadius = 0, style, children, testID } = props;
  const [first, second = first, ...others] = colors;
  const isPlain = colors.every((color) => color === first);
  const ground = isPlain ? { borderRadius, backgroundColor: first } : { borderRadius };
  return (
    <View testID={testID} style={[styles.box, ground, style]}>
      {isPlain ? null : (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.picture]}>
          <GradientFill
            colors={[first, second, ...others]}
            {...getEnds(direction)}
            borderRadius={borderRadius}
          />
        </View>
      )}
      {children}
    </View>
  );
}

/** Where the first and the last colour are, as shares of the width and the height. */
function getEnds(direction: number) {
  const angle = ((direction % 360) * Math.PI) / 180;
  const x = Math.cos(angle) / 2;
  const y = Math.sin(angle) / 2;
  return { start: { x: 0.5 + x, y: 0.5 + y }, end: { x: 0.5 - x, y: 0.5 - y } };
}

const styles = StyleSheet.create({
  box: { position: 'relative', overflow: 'hidden' },
  picture: { zIndex: -1, pointerEvents: 'none' },
});
