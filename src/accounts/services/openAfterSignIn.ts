import { routes, type RouteName } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import type { Target } from '@/core/navigation/stack';
import type { NavigationParams } from '@/core/services/askForLoginBottomSheetWithRef';

const isRouteName = (name: unknown): name is RouteName =>
  (Object.values(routes) as unknown[]).includes(name);

/**
 * Ends sign-in and sign-up: the screen that the player had wanted comes back with its data, above
 * Home; `last` (an offer) lies on top.
 */
export function openAfterSignIn(wanted?: NavigationParams, last?: Target): void {
  const name = wanted?.screenName;
  const wantedScreen = isRouteName(name) ? [{ name, params: { data: wanted } }] : [];
  navigation.reset([{ name: routes.home }, ...wantedScreen, ...(last ? [last] : [])]);
}
