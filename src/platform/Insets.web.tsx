/*
 * Reads the insets from CSS custom properties and keeps them in one module-wide value. A resize
 * empties it and tells React, which then measures again.
 */
import { useSyncExternalStore, type ReactNode } from 'react';
import type { Insets } from './Insets';

/** The page's style sheet has them from the browser: see index.html. */
function measure(): Insets {
  const style = getComputedStyle(document.documentElement);
  // '47px' gives 47; an unset property gives NaN, which becomes 0.
  const read = (side: string) => parseInt(style.getPropertyValue(`--inset-${side}`), 10) || 0;
  return { top: read('top'), right: read('right'), bottom: read('bottom'), left: read('left') };
}

let insets: Insets | undefined;
/**
 * useSyncExternalStore compares by identity: a new object from each call would render without end.
 */
const getInsets = () => (insets ??= measure());

function subscribe(listener: () => void) {
  const onTurn = () => {
    insets = undefined;
    listener();
  };
  addEventListener('resize', onTurn);
  return () => removeEventListener('resize', onTurn);
}

export const InsetsProvider = ({ children }: { children: ReactNode }) => children;

export const useInsets = (): Insets => useSyncExternalStore(subscribe, getInsets, getInsets);
