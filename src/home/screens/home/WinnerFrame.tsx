/*
 * Draws a rounded stage as vector art and centres its children on top of it. The height follows
 * from the given width, and the art is drawn in fixed units of 384 by 200 that stretch with the
 * frame. Later shapes cover earlier ones, so the order in the drawing is background, rays, glow,
 * floor, lamps.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Circle,
  Defs,
  Ellipse,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from '@/widgets/svg/svg';

/** Width to height. */
const SHAPE = 1.92;

/** A stage with lamps and rays of light; what it holds stands in its middle. */
export function WinnerFrame({ width, children }: { width: number; children: ReactNode }) {
  // A width of 384 gives a height of 200, the same proportions as the view box, so the art fills
  // the frame without empty bands. Half the height as radius makes the short ends full half
  // circles.
  const height = width / SHAPE;
  return (
    <View style={[styles.frame, { width, height, borderRadius: height / 2 }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Stage />
      </View>
      {children}
    </View>
  );
}

/** Rays from the lamp in the middle of the ceiling. */
const rays = ['M192 0L60 200H120Z', 'M192 0L150 200H234Z', 'M192 0L264 200H324Z'];
/**
 * Eleven centres, 28 apart, from 52 to 332. The sixth is at 52 + 5 * 28 = 192, the middle of the
 * 384 wide drawing, so the row is symmetrical.
 */
const lamps = Array.from({ length: 11 }, (_, at) => 52 + at * 28);

const Stage = () => (
  <Svg width="100%" height="100%" viewBox="0 0 384 200">
    <Defs>
      <LinearGradient id="winnerStage" x1="0%" y1="0%" x2="0%" y2="100%">
        <Stop offset="0%" stopColor="#6D3BE0" />
        <Stop offset="100%" stopColor="#1D0E55" />
      </LinearGradient>
      <RadialGradient id="winnerLight">
        <Stop offset="0%" stopColor="#FFE7A3" stopOpacity={0.85} />
        <Stop offset="100%" stopColor="#FFE7A3" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Rect width={384} height={200} fill="url(#winnerStage)" />
    {rays.map((ray) => (
      <Path key={ray} d={ray} fill="#FFE7A3" fillOpacity={0.1} />
    ))}
    <Circle cx={192} cy={96} r={120} fill="url(#winnerLight)" />
    <Ellipse cx={192} cy={196} rx={96} ry={22} fill="#FFC852" />
    <Ellipse cx={192} cy={190} rx={96} ry={20} fill="#FFE692" />
    {lamps.map((x) => (
      <Circle key={x} cx={x} cy={8} r={3} fill="#FFE692" />
    ))}
  </Svg>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
