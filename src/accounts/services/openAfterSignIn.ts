import { routes, type RouteName } from '@/core/config/routes';
import { uncheckedNavigation, type Target } from '@/core/navigation/navigation';
import type { NavigationParams } from '@/core/navigation/stack';

const isRouteName = (name: unknown): name is RouteName =>
  (Object.values(routes) as unknown[]).includes(name);

/**
 * Ends sign-in and sign-up: the screen that the player had wanted comes back with its data, above
 * Home; `last` (an offer) lies on top.
 */
export function openAfterSignIn(wanted?: NavigationParams, last?: Target): void {
  const name = wanted?.screenName;
  const wantedScreen = isRouteName(name) ? [{ name, params: { data: wanted } }] : [];
  uncheckedNavigation.reset([{ name: routes.home }, ...wantedScreen, ...(last ? [last] : [])]);
}
