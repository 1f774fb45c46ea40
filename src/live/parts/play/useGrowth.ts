import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';

/** Runs from 0 to 1 once the component is there. */
export function useGrowth(duration: number, easing = Easing.out(Easing.cubic)): Animated.Value {
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration, easing, useNativeDriver: nativeDriver };
    const animation = Animated.timing(growth, timing);
    animation.start();
    return () => animation.stop();
    // Once: what is given later changes nothing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [growth]);
  return growth;
}
