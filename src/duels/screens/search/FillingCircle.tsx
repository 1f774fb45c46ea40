/*
 * Fills a circle by sliding a coloured square up behind a round window. The square starts one full
 * height too low, where the vessel cuts it off, and ends level with it. For a size of 280 the
 * shift runs from 280 to 0 and is 140, half full, at half the time.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';

/** A round vessel that fills with colour within so many seconds. */
export function FillingCircle({ time, size }: { time: number; size: number }) {
  const styles = circleStyles(useColors());
  const isStill = useReducedMotion();
  // Made once from the first size; a later size would not move the starting point.
  const [level] = useState(() => new Animated.Value(size));
  useEffect(() => {
    // With reduced motion the level stays at its start and the circle remains empty.
    if (isStill) return;
    const filling = Animated.timing(level, {
      toValue: 0,
      duration: time * 1000,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    filling.start();
    return () => filling.stop();
  }, [isStill, level, time]);
  const square = { width: size, height: size };
  return (
    <View aria-hidden style={[styles.vessel, square, { borderRadius: size / 2 }]}>
      <Animated.View style={[styles.filling, square, { transform: [{ translateY: level }] }]} />
    </View>
  );
}

const circleStyles = stylesFor((colors) =>
  StyleSheet.create({
    vessel: {
      position: 'absolute',
      overflow: 'hidden',
      backgroundColor: colors.fillSecondary,
    },
    filling: { backgroundColor: colors.shadesSaffron },
  }),
);
