import { minute } from '../../core/times';
import type { OneTimeCode } from '../state';

export const codeLife = 10 * minute;
export const codeTries = 5;

export const newCode = (code: string, now: number): OneTimeCode => ({
  code,
  expires: now + codeLife,
  triesLeft: codeTries,
});

/** A code works until it has been right once, wrong five times, or ten minutes have passed. */
export const tryCode = (
  held: OneTimeCode | undefined,
  given: string,
  now: number,
): { isRight: boolean; left?: OneTimeCode } => {
  if (!held || now >= held.expires) return { isRight: false };
  if (held.code === given) return { isRight: true };
  const triesLeft = held.triesLeft - 1;
  return { isRight: false, left: triesLeft > 0 ? { ...held, triesLeft } : undefined };
};
