import { useEffect, type RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Leads a screen reader into what has opened over the screen. */
export function useDialogFocus(box: RefObject<View | null>, _onEscape: () => void) {
  useEffect(() => {
    if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [box]);
}
