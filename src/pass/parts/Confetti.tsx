/*
 * Draws a burst of paper pieces whose whole flight is derived from one animated value. The path of
 * each piece is worked out once, when the module loads, so a render only turns these numbers into
 * interpolations of `progress`. The component starts no animation itself: whoever owns the value
 * drives it.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';

const COUNT = 36;

/** Directions turned by the golden angle look random, and are the same each time. */
const pieces = Array.from({ length: COUNT }, (_, index) => {
  const angle = index * 2.39996;
  // Runs from 0.55 to 1 in steps of 0.05: index 3 gives 21 % 10 = 1, so 0.6.
  const force = 0.55 + ((index * 7) % 10) / 20;
  // `rise` stays between -270 and -10, so each piece goes up first. Every third piece is a 10 by
  // 10 dot, the others are strips.
  return {
    x: Math.cos(angle) * 190 * force,
    rise: -140 - Math.sin(angle) * 130 * force,
    fall: 260 + ((index * 53) % 160),
    turns: (index % 2 ? 1 : -1) * (1 + (index % 3)),
    width: index % 3 ? 8 : 10,
    height: index % 3 ? 14 : 10,
    borderRadius: index % 3 ? 2 : 5,
  };
});

/** Bursts from the middle of its place and rains down while `progress` goes from 0 to 1. */
export const Confetti = memo(function Confetti({ progress }: { progress: Animated.Value }) {
  const colors = useColors();
  const inks = [
    colors.shadesSaffron,
    colors.shadesSalmonRed,
    colors.shadesMint,
    colors.shadesLightCream,
    colors.shadesBlue,
  ];
  // Takes one value for each of the four stops: most of the way out by 0.12, the highest point at
  // 0.3, then the long fall.
  const path = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 0.12, 0.3, 1], outputRange });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.place]}>
      {pieces.map(({ x, rise, fall, turns, ...look }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            look,
            {
              backgroundColor: inks[index % inks.length],
              opacity: progress.interpolate({
                inputRange: [0, 0.01, 0.75, 1],
                outputRange: [0, 1, 1, 0],
              }),
              transform: [
                { translateX: path(0, x * 0.7, x, x * 1.15) },
                { translateY: path(0, rise * 0.8, rise, fall) },
                {
                  rotate: progress.interpolate({
                    inputRange: [0, 1],
                    outputRange: ['0deg', `${turns * 360}deg`],
                  }),
                },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
});

/**
 * Pieces placed absolutely do not push each other aside, so centring lets all of them start from
 * one point.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  piece: { position: 'absolute' },
});
