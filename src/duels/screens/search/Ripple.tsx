/*
 * Sends a fading ring outwards from the circle in an endless loop of two-second laps. One animated
 * value runs from 0 to 1 and drives both size and opacity, so the two cannot drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';

const LAP = 2000;

/** A ring that leaves the circle again and again, like a call into the distance. */
export function Ripple({ size }: { size: number }) {
  const { shadesSaffron: borderColor } = useColors();
  const isStill = useReducedMotion();
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the value stays 0: a ring at the circle's own size, at opacity 0.8.
    if (isStill) return;
    const lap = Animated.timing(way, {
      toValue: 1,
      duration: LAP,
      useNativeDriver: nativeDriver,
    });
    const laps = Animated.loop(lap);
    laps.start();
    return () => laps.stop();
  }, [isStill, way]);
  const scale = way.interpolate({ inputRange: [0, 1], outputRange: [1, 1.35] });
  // Reaches 0 as the lap ends, which hides the jump back to the start. For a size of 280 the ring
  // is then 378 wide; midway it is 329 wide at opacity 0.4.
  const opacity = way.interpolate({ inputRange: [0, 1], outputRange: [0.8, 0] });
  const round = { width: size, height: size, borderRadius: size / 2, borderColor };
  return (
    <Animated.View aria-hidden style={[styles.ring, round, { opacity, transform: [{ scale }] }]} />
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute', borderWidth: 3 } });
