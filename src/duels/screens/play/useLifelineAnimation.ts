/*
 * Drives a chip through three phases: open while inactive, active while it swells and shrinks,
 * then used. A timer of 2 × 1000 ms sets the last phase, not the end of the pulse, so the phases
 * keep their timing under reduced motion, when no pulse starts.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useReducedMotion } from '@/platform/useReducedMotion';

const HALF = 1000;

/** A chip swells for two seconds when its lifeline is used; until the next question it is used up. */
export function useLifelineAnimation(isActive: boolean) {
  const { after } = useLifetime();
  const isStill = useReducedMotion();
  const [scale] = useState(() => new Animated.Value(1));
  const [hasPulsed, setHasPulsed] = useState(false);
  useEffect(() => {
    if (!isActive) return;
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: HALF, useNativeDriver: nativeDriver });
    const pulse = Animated.sequence([to(2.2), to(1)]);
    if (!isStill) pulse.start();
    const stopWaiting = after(2 * HALF, () => setHasPulsed(true));
    // Runs when isActive falls: a chip caught at scale 1.6 goes back to 1, and hasPulsed is
    // cleared for the next use.
    return () => {
      stopWaiting();
      pulse.stop();
      scale.setValue(1);
      setHasPulsed(false);
    };
  }, [after, isActive, isStill, scale]);
  const phase = !isActive ? 'open' : hasPulsed ? 'used' : 'active';
  return { phase, scale } as const;
}
