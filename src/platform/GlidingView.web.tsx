import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';

import type { GlidingViewProps } from './GlidingView';

/**
 * Between two steps. While anything moves with every frame, a browser holds each touch back for one
 * of them; for slow things like the time that is left, that is too high a price.
 */
const STEP = 60;

export function GlidingView({ x, ms, style, children }: GlidingViewProps) {
  const view = useRef<View>(null);
  const place = useRef(x);
  const { every } = useLifetime();

  useLayoutEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const from = place.current;
    const began = performance.now();
    const move = () => {
      const share = ms > 0 ? Math.min(1, (performance.now() - began) / ms) : 1;
      place.current = from + (x - from) * share;
      node.style.transform = `translateX(${place.current}px)`;
      if (share === 1) stop();
    };
    const stop = every(STEP, move);
    move();
    return stop;
  }, [every, x, ms]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
