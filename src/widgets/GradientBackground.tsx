import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getOpacityFromColor } from './getOpacityFromColor';
import { Defs, LinearGradient, Rect, Stop, Svg } from './svg/svg';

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
  const id = useId();
  if (colors.every((color) => color === colors[0])) {
    const plain = { borderRadius, backgroundColor: colors[0] };
    return (
      <View testID={testID} style={[styles.box, plain, style]}>
        {children}
      </View>
    );
  }
  return (
    <View testID={testID} style={[styles.box, { borderRadius }, style]}>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.picture]}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={id} {...getEnds(direction)}>
              {colors.map((color, at) => (
                <Stop
                  key={at}
                  offset={`${(at / (colors.length - 1)) * 100}%`}
                  stopColor={withoutAlpha(color)}
                  stopOpacity={getOpacityFromColor(color)}
                />
              ))}
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" rx={borderRadius} fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

function getEnds(direction: number) {
  const angle = ((direction % 360) * Math.PI) / 180;
  const x = 50 * Math.cos(angle);
  const y = 50 * Math.sin(angle);
  const percent = (value: number) => `${Math.round((50 + value) * 1000) / 1000}%`;
  return { x1: percent(x), y1: percent(y), x2: percent(-x), y2: percent(-y) };
}

/** A browser multiplies a stop's own alpha with its opacity; a phone takes the opacity alone. */
const withoutAlpha = (color: string) =>
  color
    .replace(/rgba?\(([^,]+,[^,]+,[^,]+),[^)]*\)/, 'rgb($1)')
    .replace(/^(#[0-9a-f]{6})[0-9a-f]{2}$/i, '$1');

const styles = StyleSheet.create({
  box: { position: 'relative', overflow: 'hidden' },
  picture: { zIndex: -1, pointerEvents: 'none' },
});
