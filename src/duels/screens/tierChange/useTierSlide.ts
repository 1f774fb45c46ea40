import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useReducedMotion } from '@/platform/useReducedMotion';

export type TierSlide = ReturnType<typeof useTierSlide>;

const DELAY = 500;
const STEP = 400;

/** How far the old badge and the new one stand beside their place, and whether they have arrived. */
export function useTierSlide(isPromotion: boolean, width: number) {
  const isStill = useReducedMotion();
  const [{ oldX, newX, slide }] = useState(() =>
    createSlide(isPromotion, width, isStill ? 0 : STEP),
  );
  const [isOver, setIsOver] = useState(false);
  const { after, on } = useLifetime();
  useEffect(() => {
    after(DELAY, () => slide.start(({ finished }) => finished && setIsOver(true)));
    on(slide.stop);
  }, [after, on, slide]);
  return { oldX, newX, isOver };
}

/**
 * The old badge winds up, swings back and leaves while the new one comes in from the other side:
 * towards the left after a promotion, towards the right after a demotion. In no time they just change
 * places.
 */
function createSlide(isPromotion: boolean, width: number, duration: number) {
  const side = isPromotion ? 1 : -1;
  const swing = isPromotion ? 30 : -10;
  const oldX = new Animated.Value(0);
  const newX = new Animated.Value(side * width);
  const move = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
  const slide = Animated.sequence([
    move(oldX, -swing),
    move(oldX, swing),
    Animated.parallel([move(oldX, -side * width), move(newX, 0)]),
  ]);
  return { oldX, newX, slide };
}
