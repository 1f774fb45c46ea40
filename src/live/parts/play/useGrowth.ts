/*
 * Gives a component an animated value that starts growing after mounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';

const calm = Easing.out(Easing.cubic);

/** Runs from 0 to 1 once the component is there. */
export function useGrowth(duration: number, easing = calm): Animated.Value {
  // Created once and kept, so renders do not reset it.
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration, easing, useNativeDriver: nativeDriver };
    const animation = Animated.timing(growth, timing);
    animation.start();
    // Stops a run that is still going on unmounting or new timing.
    return () => animation.stop();
  }, [duration, easing, growth]);
  return growth;
}
