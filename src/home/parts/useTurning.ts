import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useIsFocused } from '@/core/navigation/useRoute';

type Options = {
  /** Changes whenever the wait for the next turn begins anew. */
  since: unknown;
  isOn: boolean;
  interval: number;
  turn: () => void;
};

/**
 * Turns something to its next page after each interval. It rests under a finger and below another
 * screen, and ends with its own.
 */
export function useTurning({ since, isOn, interval, turn }: Options) {
  const { every } = useLifetime();
  const isFocused = useIsFocused();
  const [isHeld, setIsHeld] = useState(false);
  const turnNewest = useNewest(turn);
  useEffect(() => {
    if (isOn && isFocused && !isHeld) return every(interval, turnNewest);
  }, [every, interval, isFocused, isHeld, isOn, since, turnNewest]);
  const hold = () => setIsHeld(true);
  const release = () => setIsHeld(false);
  return { onTouchStart: hold, onTouchEnd: release, onTouchCancel: release };
}
