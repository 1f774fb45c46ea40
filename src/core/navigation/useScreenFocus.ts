import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';

type Place = { isTop: boolean; isFirst: boolean };

/**
 * In the browser, the keyboard and the screen reader go on in the screen that has opened, and where they
 * were before once the player is back. The result is the `ref` of the screen.
 */
export function useScreenFocus({ isTop, isFirst }: Place) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  /** Where they were when another screen came; nothing before that. */
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const screen = ref.current as unknown as HTMLElement | null;
    if (!screen || !isTop) return;
    // The app's first screen has them anyway, and must not wait for it.
    const place = left.current ?? (isFirst ? null : screen);
    // A field of the screen may have taken them already.
    if (!screen.contains(document.activeElement)) place?.focus({ preventScroll: true });
    return () => {
      const here = document.activeElement;
      // A field would bring the phone's keyboard up again.
      const isKept = screen.contains(here) && !here?.matches('input, textarea');
      left.current = isKept ? (here as HTMLElement) : screen;
    };
  }, [isTop, isFirst]);
  return ref;
}
