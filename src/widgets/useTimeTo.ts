import { useEffect, useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';

/** The time, anew whenever another whole second of the way to the target is over. */
export function useTimeTo(target: number): number {
  const { after } = useLifetime();
  const [now, setNow] = useState(serverClock.now);
  useEffect(() => {
    const rest = (target - serverClock.now()) % 1000;
    return after((rest > 0 ? rest : rest + 1000) + 1, () => setNow(serverClock.now()));
  }, [after, target, now]);
  return now;
}
