/*
 * Counts a shown number towards its value by raising a step on a timer and easing out what is
 * left; with reduced motion the value stands there at once.
 */
import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useReducedMotion } from '@/platform/useReducedMotion';

const STEPS = 24;

/** Runs to the value within a second. */
export function useCountUp(value: number, from = 0): number {
  const { every } = useLifetime();
  const isStill = useReducedMotion();
  const [step, setStep] = useState(0);
  const isThere = isStill || step >= STEPS;
  useEffect(() => {
    if (!isThere) return every(1000 / STEPS, () => setStep((before) => before + 1));
  }, [every, isThere]);
  // At step 12 of 24 a quarter of the way is left: from 0 to 100 it shows 75.
  const rest = (1 - step / STEPS) ** 2;
  return isThere ? value : Math.round(value + (from - value) * rest);
}
