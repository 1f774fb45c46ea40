import type { RouteName } from '@/core/config/routes';
import { uncheckedNavigation } from '@/core/navigation/navigation';
import type { InputArgument } from '@/core/navigation/screens';

/** Opens a screen with what it asks for. */
export function navigateToComponent<Name extends RouteName>(
  screenName: Name,
  ...[data]: InputArgument<Name>
): void {
  uncheckedNavigation.navigate(screenName, { data });
}
