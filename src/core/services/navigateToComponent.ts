import type { RouteName } from '@/core/config/routes';
import type { Stack } from '@/core/navigation/stack';

type Opener = { name?: string } | null | undefined;

/** Opens a screen and tells it which one has opened it. */
export function navigateToComponent(
  navigation: Pick<Stack, 'navigate'>,
  route: Opener,
  screenName: RouteName,
  data?: unknown,
): void {
  navigation.navigate(screenName, { openedBy: route?.name, data });
}
