import { uncheckedNavigation } from '@/core/navigation/navigation';
import type { Opening } from '@/core/navigation/screens';

/** Opens what a table of targets names, and tells the screen which one has opened it. */
export function openScreen(opener: { name: string }, { screen, data }: Opening): void {
  uncheckedNavigation.navigate(screen, { openedBy: opener.name, data });
}
