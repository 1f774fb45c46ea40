/*
 * Draws a hand centred on `x` that bobs up and down without end, or rests when the system asks for
 * reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';

const SIDE = 44;

/** A hand that taps at what is below it. */
export function Pointer({ x, bottom }: { x: number; bottom: number }) {
  const isStill = useReducedMotion();
  // Created once and kept, so that renders do not restart the movement.
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill) return;
    const move = (toValue: number) =>
      Animated.timing(height, {
        toValue,
        duration: 450,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: nativeDriver,
      });
    // Up by 10 and back, 450 ms each way, so one tap takes 900 ms.
    const tapping = Animated.loop(Animated.sequence([move(-10), move(0)]));
    tapping.start();
    // The loop has no end of its own and must be stopped on unmount or when motion is reduced.
    return () => tapping.stop();
  }, [height, isStill]);
  return (
    <Animated.Image
      source={homeImages.imgTourPointer}
      style={[
        styles.hand,
        { left: x - SIDE / 2, bottom: bottom + 4, transform: [{ translateY: height }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  hand: { position: 'absolute', width: SIDE, height: SIDE, pointerEvents: 'none' },
});
