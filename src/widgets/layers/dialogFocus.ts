import { useEffect, type ComponentRef, type RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Leads a screen reader into what has opened over the screen. */
export function useDialogFocus(
  box: RefObject<ComponentRef<typeof View> | null>,
  _onEscape: () => void,
) {
  useEffect(() => {
    if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [box]);
}
