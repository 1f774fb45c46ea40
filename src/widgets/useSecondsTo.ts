import { useTimeTo } from './useTimeTo';

/** Whole seconds to the date by the service's clock; 0 once it has come. */
export function useSecondsTo(date: string): number {
  const target = Date.parse(date);
  return Math.max(0, Math.ceil((target - useTimeTo(target)) / 1000));
}
