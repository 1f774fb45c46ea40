import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import type { GlidingViewProps } from './GlidingView';

/**
 * While anything moves with every frame, a browser holds each touch back for one of them. For slow
 * things like the time that is left, that is too high a price: they go in steps too small to see.
 */
const STEP = 60;
const SLOW = 1000;

export function GlidingView({ x, ms, style, children }: GlidingViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const place = useRef(x);

  useLayoutEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const from = place.current;
    if (ms < SLOW) {
      place.current = x;
      node.style.transition = `transform ${ms}ms linear`;
      node.style.transform = `translateX(${x}px)`;
      return;
    }
    const began = performance.now();
    const move = () => {
      const share = Math.min(1, (performance.now() - began) / ms);
      place.current = from + (x - from) * share;
      node.style.transform = `translateX(${place.current}px)`;
      if (share === 1) stop();
    };
    const timer = setInterval(move, STEP);
    const stop = () => clearInterval(timer);
    node.style.transition = '';
    move();
    return stop;
  }, [x, ms]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
