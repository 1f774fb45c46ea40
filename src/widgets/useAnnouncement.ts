import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** What has just come onto the screen, for players who hear it. Each new text is said once. */
export function useAnnouncement(text: string | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
