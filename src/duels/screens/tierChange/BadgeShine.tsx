import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { badgeMaskMap, badgeMaskViewBox } from '@/assets/badgeMaskMap';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { Path, Svg } from '@/widgets/svg/svg';

type Props = { badge: RatingBadge };

const WIDTH = 40;

/**
 * A bar of light that runs over a badge again and again, in a square of the badge's mask size.
 * The bar is a window through which the badge's outline shows: what is in it moves and turns
 * against it and so stands still.
 */
export const BadgeShine = (props: Props) => (useReducedMotion() ? null : <RunningBar {...props} />);

function RunningBar({ badge: { maskKey, maskSize } }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pass = { toValue: 1, duration: 2000, useNativeDriver: nativeDriver };
    const passes = Animated.loop(Animated.timing(progress, pass));
    passes.start();
    return passes.stop;
  }, [progress]);

  const length = maskSize * Math.SQRT2 + 20;
  const [left, top] = [(maskSize - WIDTH) / 2, (maskSize - length) / 2];
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const bar = [{ translateX: between(-length, length) }, { rotate: '45deg' }];
  const outline = [{ rotate: '-45deg' }, { translateX: between(length, -length) }];
  return (
    <View aria-hidden style={[styles.square, { width: maskSize, height: maskSize }]}>
      <Animated.View style={[styles.bar, { left, top, height: length, transform: bar }]}>
        <Animated.View style={[styles.outline, { left: -left, top: -top, transform: outline }]}>
          <Svg width={maskSize} height={maskSize} viewBox={badgeMaskViewBox}>
            <Path d={badgeMaskMap[maskKey]} fill="#FFFFFF" fillOpacity={0.32} />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  square: { pointerEvents: 'none' },
  bar: { position: 'absolute', width: WIDTH, overflow: 'hidden' },
  outline: { position: 'absolute' },
});
