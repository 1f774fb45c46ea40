import { useCallback, useRef, useState } from 'react';
import { useStableCallback } from './useStableCallback';

/**
 * An action that a second press cannot start while the first runs, from the same instant on.
 * Beside it stands whether it runs, for the look of the button.
 */
export function useOneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, isRunning: boolean] {
  const isTaken = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const act = useStableCallback(action);
  const run = useCallback(
    async (...args: Args) => {
      if (isTaken.current) return;
      isTaken.current = true;
      setIsRunning(true);
      try {
        await act(...args);
      } finally {
        isTaken.current = false;
        setIsRunning(false);
      }
    },
    [act],
  );
  return [run, isRunning];
}
