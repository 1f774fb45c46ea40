import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { useNewest } from '@/core/kit/useNewest';
import { useBackKey } from '@/core/navigation/backGuards';
import { useDialogFocus } from './dialogFocus';

/**
 * The back key, Escape and a press beside the box all ask for the same: the result is for that
 * press. Where the player may not close it, the back key goes on to the screen.
 */
export function useDismissal(
  box: RefObject<ComponentRef<typeof View> | null>,
  onDismiss: () => void,
  isAllowed: boolean = true,
) {
  const dismiss = useNewest(() => {
    if (isAllowed) onDismiss();
    return isAllowed;
  });
  useBackKey(dismiss, isAllowed);
  useDialogFocus(box, dismiss);
  return dismiss;
}
