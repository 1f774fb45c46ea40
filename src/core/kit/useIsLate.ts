import { useEffect, useState } from 'react';
import { useLifetime } from './useLifetime';

/** How long a player looks at what loads or is busy before they are shown a way out. */
export const PATIENCE = 2_500;

/** Whether what runs has taken longer than a player waits. */
export function useIsLate(isRunning = true, patience = PATIENCE): boolean {
  const { after } = useLifetime();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const stop = after(patience, () => setIsLate(true));
    return () => {
      stop();
      setIsLate(false);
    };
  }, [after, isRunning, patience]);
  return isLate;
}
