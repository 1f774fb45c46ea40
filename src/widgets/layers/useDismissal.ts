import { useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useBackKey } from '@/core/navigation/backGuards';
import { useDialogFocus } from './dialogFocus';

/**
 * The back key, Escape, its like for VoiceOver and a press beside the box all ask for the same: `dismiss` is for
 * that press, `frame` for the view around what has opened. Where the player may not close it, the back key goes on
 * to the screen.
 */
export function useDismissal(onDismiss: () => void, isAllowed: boolean = true) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const dismiss = useStableCallback(() => {
    if (isAllowed) onDismiss();
    return isAllowed;
  });
  useBackKey(dismiss, isAllowed);
  useDialogFocus(box, dismiss);
  return { dismiss, frame: { ref: box, tabIndex: -1 as const, onAccessibilityEscape: dismiss } };
}
