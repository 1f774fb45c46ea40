import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';
import type { SteadyRowProps } from './SteadyRow';

/** A row to scroll through that goes along when what is seen in it moves: it stays where it is on the screen. */
export function SteadyRow({ shift, getOffset: _, ...props }: SteadyRowProps) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const last = useRef(shift);
  useLayoutEffect(() => {
    const box: HTMLElement | undefined = row.current?.getScrollableNode();
    if (box) box.scrollLeft += shift - last.current;
    last.current = shift;
  }, [shift]);
  return <ScrollView {...props} ref={row} horizontal />;
}
