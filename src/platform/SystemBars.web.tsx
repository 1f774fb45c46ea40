import { useLayoutEffect } from 'react';

import type { SystemBarsProps } from './SystemBars';

/** Gives the page behind the app, and the browser's frame around it, the colour of the screens. */
export function SystemBars({ isDark, color }: SystemBarsProps) {
  useLayoutEffect(() => {
    const { style } = document.documentElement;
    style.backgroundColor = color;
    style.colorScheme = isDark ? 'dark' : 'light';
    document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
  }, [isDark, color]);
  return null;
}
