import { createContext, useCallback, useContext } from 'react';
import type { BottomSheetRef } from '../kit/createBottomSheetRef';
import { useLifetime } from '../kit/useLifetime';
import { navigation } from './navigation';
import { RouteContext } from './useRoute';

/** The sheet whose content asks. */
export const SheetContext = createContext<BottomSheetRef | null>(null);

/**
 * Says at any later moment whether the player has gone on: the caller is no longer drawn, its sheet is
 * closing, or another screen lies on top.
 */
export function useHasLeft(): () => boolean {
  const { isOver } = useLifetime();
  const routeKey = useContext(RouteContext)?.key;
  const sheet = useContext(SheetContext);
  return useCallback(
    () =>
      isOver() ||
      (sheet !== null && sheet.phase.get() !== 'open') ||
      (routeKey !== undefined && navigation.getCurrentRoute().key !== routeKey),
    [isOver, routeKey, sheet],
  );
}
