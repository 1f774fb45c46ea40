import { useEffect } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';

/** The screen on which the player waits comes first. */
const SETTLED = 1000;

/**
 * Builds the play of a quiz while the player waits for it, and anew when the quiz changes. What `build`
 * returns takes it back.
 */
export function useBuiltAhead(quiz: object | undefined, build: () => () => void) {
  const { after } = useLifetime();
  const begin = useNewest(build);
  useEffect(() => {
    if (!quiz) return;
    let takeBack = after(SETTLED, () => {
      takeBack = begin();
    });
    return () => takeBack();
  }, [after, begin, quiz]);
}
