import type { RouteName } from '@/core/config/routes';
import type { InputArgument } from '@/core/navigation/screens';
import type { Stack } from '@/core/navigation/stack';

type Opener = { name?: string } | null | undefined;

/** Opens a screen and tells it which one has opened it. */
export function navigateToComponent<Name extends RouteName>(
  navigation: Pick<Stack, 'navigate'>,
  route: Opener,
  screenName: Name,
  ...[data]: InputArgument<Name>
): void {
  navigation.navigate(screenName, { openedBy: route?.name, data });
}
