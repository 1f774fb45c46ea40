import { useEffect } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useAsker } from '@/core/services/asker';
import { connection } from '@/platform/connection';
import type { Absence } from '@/platform/createReturns';
import { useIsFocused } from './useRoute';

/**
 * Runs each time that the player comes to the screen: opens it, or is back from another screen, from
 * another app or without a network; and when somebody signs in there. Good for what may have changed
 * meanwhile. `absence` is given to those who were not in the app, or had no network.
 */
export function useOnVisit(visit: (absence?: Absence) => void): void {
  const { on, afterPaint } = useLifetime();
  const isFocused = useIsFocused();
  const asker = useAsker();
  const arrive = useStableCallback((absence?: Absence) => {
    if (isFocused) visit(absence);
  });
  useEffect(() => afterPaint(arrive), [afterPaint, arrive, asker, isFocused]);
  useEffect(() => on(connection.onReturn(arrive)), [arrive, on]);
}
