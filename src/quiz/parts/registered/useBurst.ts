/*
 * Plays the opening animation of the success page and tells when the content may be used. After a
 * wait of 200 ms the disc runs through its steps in sequence, and when the last one ends the
 * content fades in. One value drives the disc's scale, the other the content's opacity.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useReducedMotion } from '@/platform/useReducedMotion';

type Step = {
  toValue: number;
  duration: number;
  easing: (value: number) => number;
  delay?: number;
};

/** The disc swells, settles, and at last fills the screen. */
const steps: readonly Step[] = [
  { toValue: 1.2, duration: 200, easing: Easing.out(Easing.ease) },
  { toValue: 0.95, duration: 180, easing: Easing.inOut(Easing.quad) },
  { toValue: 1.05, duration: 150, easing: Easing.out(Easing.quad) },
  { toValue: 1, duration: 100, easing: Easing.linear },
  { toValue: 4, duration: 300, easing: Easing.ease, delay: 500 },
];

/** A green disc with a tick bursts, then the content appears. `onStart` comes with the first move. */
export function useBurst(onStart: () => void) {
  // Kept in state so that the same value lives through all renders; a new one would cut the
  // running animation off from the view.
  const [tickBGAnimationValue] = useState(() => new Animated.Value(0.7));
  const [showContentAnimationValue] = useState(() => new Animated.Value(0));
  const [isContentShown, setIsContentShown] = useState(false);
  const isStill = useReducedMotion();
  const { after, on } = useLifetime();
  const burst = useStableCallback(() => {
    onStart();
    // With reduced motion the moves jump to their ends, but a step's `delay` stays, so the tick
    // can still be seen for half a second.
    const move = (value: Animated.Value, step: Step) =>
      Animated.timing(value, {
        ...step,
        duration: isStill ? 0 : step.duration,
        useNativeDriver: nativeDriver,
      });
    // The durations and the one delay add up to 1430 ms, so the content starts to appear about
    // 1630 ms after mounting.
    const moves = Animated.sequence(steps.map((step) => move(tickBGAnimationValue, step)));
    moves.start(({ finished }) => {
      // A stopped sequence also calls back, with `finished` false; the content must not be shown
      // then.
      if (!finished) return;
      setIsContentShown(true);
      move(showContentAnimationValue, { toValue: 1, duration: 600, easing: Easing.ease }).start();
    });
    on(moves.stop);
  });
  useEffect(() => after(200, burst), [after, burst]);
  return { tickBGAnimationValue, showContentAnimationValue, isContentShown };
}
