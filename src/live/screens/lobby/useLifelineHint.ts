/*
 * Waits 2 s after a start date is known, swells the returned scale to 1.4 and back, and then calls
 * onHinted. The caller puts the scale on the view that is to swell.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { secondsTo } from './secondsTo';

/** Swells the lifelines once, shortly after the countdown began, and then tells that it has. */
export function useLifelineHint(startDate: string | undefined, onHinted: () => void) {
  const { after, on } = useLifetime();
  const isStill = useReducedMotion();
  const [scale] = useState(() => new Animated.Value(1));
  const tell = useStableCallback(onHinted);
  useEffect(() => {
    // With 10 s or less to go there is no swelling, and onHinted is not called either.
    if (!startDate || secondsTo(startDate) <= 10) return;
    const scaleTo = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 1000, useNativeDriver: nativeDriver });
    // The returned value cancels the wait when the effect ends. With a second each way, onHinted
    // comes about 4 s after the effect began, or after 2 s with reduced motion.
    return after(2000, () => {
      if (isStill) return tell();
      const pulse = Animated.sequence([scaleTo(1.4), scaleTo(1)]);
      on(() => pulse.stop());
      // A pulse that was cut short does not count as a hint.
      pulse.start(({ finished }) => finished && tell());
    });
  }, [after, isStill, on, scale, startDate, tell]);
  return scale;
}
