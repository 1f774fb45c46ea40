import { useEffect } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';

/** Milliseconds that the screen on which the player waits gets to be drawn first. */
const SETTLED = 1000;

/**
 * Builds the play of a quiz while the player waits for it, and anew when its terms change: see
 * `getPlayTerms`. Without terms there is nothing to wait for. What `build` returns takes it back.
 */
export function useBuiltAhead(terms: string | undefined, build: () => () => void) {
  const { after } = useLifetime();
  const begin = useStableCallback(build);
  useEffect(() => {
    if (!terms) return;
    let takeBack = after(SETTLED, () => {
      takeBack = begin();
    });
    return () => takeBack();
  }, [after, begin, terms]);
}
