import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

/** Fills its place and moves sideways out of it. */
export function Slide({ x, children }: { x: Animated.Value; children: ReactNode }) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: x }] }]}>
      {children}
    </Animated.View>
  );
}
