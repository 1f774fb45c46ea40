import { useEffect, useRef, type ComponentRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { fingers } from '@/widgets/fingers';

type Options = {
  /** Changes whenever the wait for the next turn begins anew. */
  since: unknown;
  isOn: boolean;
  interval: number;
  turn: () => void;
};

/**
 * Calls `turn` after each interval while the banner or photo is in sight. It pauses while a finger is down and below
 * another screen, and stays off for players who want no motion. The result goes to the view around it.
 */
export function useTurning({ since, isOn, interval, turn }: Options) {
  const { every } = useLifetime();
  const { height } = useWindowDimensions();
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  const ref = useRef<ComponentRef<typeof View>>(null);
  const turnInSight = useStableCallback(() =>
    ref.current?.measureInWindow((_x, top, _width, ownHeight) => {
      if (top < height && top + ownHeight > 0 && !fingers.areDown()) turn();
    }),
  );
  useEffect(() => {
    if (isOn && isFocused && !isStill) return every(interval, turnInSight);
  }, [every, interval, isFocused, isOn, isStill, since, turnInSight]);
  return { ref };
}
