import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something that happens on the screen, after what it is saying. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
