import { routes, type RouteName } from '@/core/config/routes';
import { uncheckedNavigation, type Target } from '@/core/navigation/navigation';
import type { NavigationParams } from '@/core/navigation/stack';

const isRouteName = (name: unknown): name is RouteName =>
  (Object.values(routes) as unknown[]).includes(name);

/** The screen that the player had wanted before signing in, with its data. */
export const findWanted = (wanted?: NavigationParams) =>
  isRouteName(wanted?.screenName)
    ? { name: wanted.screenName, params: { data: wanted } }
    : undefined;

/** Ends sign-in and sign-up: what the player had wanted lies above Home; `last` (an offer) on top. */
export function openAfterSignIn(wanted?: NavigationParams, last?: Target): void {
  const wantedScreen = findWanted(wanted);
  uncheckedNavigation.reset([
    { name: routes.home },
    ...(wantedScreen ? [wantedScreen] : []),
    ...(last ? [last] : []),
  ]);
}
