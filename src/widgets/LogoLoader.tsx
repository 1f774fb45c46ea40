/*
 * Shows that something is loading: a still logo in a round box, with a ring turning about it. Only
 * the ring is inside `Spin`, so the logo keeps upright. Both are drawn in one theme colour on a
 * ground of the other.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Logo } from './Logo';
import { Spin } from './Spin';
import { Circle, Svg } from './svg/svg';

type Props = { size?: 'small' | 'large' | number; style?: StyleProp<ViewStyle>; testID?: string };

/**
 * Keyed by any string, so a lookup may find nothing; the fallback below repeats the large side.
 */
const sides: Record<string, number> = { small: 20, large: 36 };

/** A ring that turns round the product's mark. */
export function LogoLoader({ size = 'large', style, testID }: Props) {
  const { logoPrimary, logoSecondary } = useColors();
  const side = typeof size === 'number' ? size : (sides[size] ?? 36);
  // The logo takes 0.7 of this side: 25.2 in a box of 36.
  const box = { width: side, height: side, backgroundColor: logoSecondary };
  return (
    <View role="progressbar" testID={testID} style={[styles.box, box, style]}>
      <Spin>
        <Ring color={logoPrimary} />
      </Spin>
      <Logo size={side * 0.7} color={logoPrimary} />
    </View>
  );
}

/** 85 % of the box wide: a faint track and a bright quarter with round ends. */
function Ring({ color }: { color: string }) {
  // Radius 39.5 plus half the stroke reaches 42.5 from the centre, hence 85 of 100 across. The
  // circumference is about 248.2; a dash of 66 and a gap of 183 make 249, just more than that, so
  // no second dash begins. A new radius needs new dashes.
  const ring = { cx: 50, cy: 50, r: 39.5, fill: 'none', stroke: color, strokeWidth: 6 };
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100">
      <Circle {...ring} strokeOpacity={0.2} />
      <Circle {...ring} strokeLinecap="round" strokeDasharray="66 183" />
    </Svg>
  );
}

/**
 * A radius of 100 gives a full circle up to a side of 200; beyond that the corners alone would be
 * round.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 100,
  },
});
