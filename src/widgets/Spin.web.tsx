import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Turns what it holds for ever; the browser does it by itself, however busy the page is. */
export const Spin = ({ children }: { children: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.turning]}>{children}</View>
);

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '0.9s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
