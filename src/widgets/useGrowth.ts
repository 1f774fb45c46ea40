import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';

const calm = Easing.out(Easing.cubic);

/** Runs from 0 to 1 once the component is there; for players who want no motion it is 1 at once. */
export function useGrowth(duration: number, easing = calm, delay = 0): Animated.Value {
  const isStill = useReducedMotion();
  const [growth] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    if (isStill) return growth.setValue(1);
    const timing = { toValue: 1, duration, easing, delay, useNativeDriver: nativeDriver };
    const animation = Animated.timing(growth, timing);
    animation.start();
    return () => animation.stop();
  }, [delay, duration, easing, growth, isStill]);
  return growth;
}
