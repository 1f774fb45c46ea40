import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/**
 * Has a screen reader say what has just come onto the screen. Each new text is said once. React Native's
 * `role="alert"` is silent on phones.
 */
export function useAnnouncement(text: string | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
