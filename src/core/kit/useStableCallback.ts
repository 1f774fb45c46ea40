import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that stays the same while it always runs what the last drawing gave. */
export function useStableCallback<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const newest = useRef(run);
  useLayoutEffect(() => {
    newest.current = run;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
