import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useReducedMotion } from '@/platform/useReducedMotion';

const STEP = 3_000;
/** How far the card leans, in points: its text can still be read. */
const LEAN = 70;

/** Shows a newcomer how the card is swiped: first left, then right. It ends with its question. */
export function useTutorial(pan: Animated.ValueXY, isOn: boolean): 'left' | 'right' | undefined {
  const { after } = useLifetime();
  const isStill = useReducedMotion();
  const [step, setStep] = useState<'left' | 'right' | undefined>('left');

  useEffect(() => {
    if (!isOn) return;
    const stops = [after(STEP, () => setStep('right')), after(2 * STEP, () => setStep(undefined))];
    return () => stops.forEach((stop) => stop());
  }, [after, isOn]);

  useEffect(() => {
    if (!isOn || isStill) return;
    const move = (x: number, y: number, duration: number) =>
      Animated.timing(pan, { toValue: { x, y }, duration, useNativeDriver: nativeDriver });
    const lean = Animated.sequence([
      move(-LEAN, -10, 2_000),
      move(0, 0, 1_000),
      move(LEAN, -10, 2_000),
      move(0, 0, 1_000),
    ]);
    lean.start();
    return () => {
      lean.stop();
      pan.setValue({ x: 0, y: 0 });
    };
  }, [isOn, isStill, pan]);

  return isOn ? step : undefined;
}
