import { useCallback, useLayoutEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/**
 * The newest request wins. The returned function resolves with what `load` gives, or with
 * nothing when a newer call has overtaken it or the component is gone.
 */
export function useNewestRequest<Args extends unknown[], Answer>(
  load: (...args: Args) => Promise<Answer>,
): (...args: Args) => Promise<Answer | undefined> {
  const count = useRef(0);
  const ask = useStableCallback(load);
  useLayoutEffect(
    () => () => {
      count.current += 1;
    },
    [],
  );
  return useCallback(
    async (...args) => {
      const own = (count.current += 1);
      try {
        const answer = await ask(...args);
        return own === count.current ? answer : undefined;
      } catch (error) {
        if (own === count.current) throw error;
        return undefined;
      }
    },
    [ask],
  );
}
