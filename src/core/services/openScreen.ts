import { uncheckedNavigation } from '@/core/navigation/navigation';
import type { Opening } from '@/core/navigation/screens';

/** Opens what a table of targets names. */
export function openScreen({ screen, data }: Opening): void {
  uncheckedNavigation.navigate(screen, { data });
}
