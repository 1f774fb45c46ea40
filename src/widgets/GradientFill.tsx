import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

type Point = { x: number; y: number };

export type GradientFillProps = {
  colors: readonly [string, string, ...string[]];
  start: Point;
  end: Point;
  borderRadius: number;
};

/** Fills its parent with colours that run into each other. */
export const GradientFill = ({ borderRadius, ...gradient }: GradientFillProps) => (
  <LinearGradient {...gradient} style={[StyleSheet.absoluteFill, { borderRadius }]} />
);
