/**
 * Tells how many milliseconds ago it was started. While a phone sleeps, its running time stands and its clock
 * goes on; a clock that is set back says too little. So the one that says more is right.
 */
export function startStopwatch(): () => number {
  const clock = Date.now();
  const running = performance.now();
  return () => Math.max(Date.now() - clock, performance.now() - running);
}
