import type { RouteName } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';

/** Takes the screens of these names off the top; what lies below them stays. */
export function closeScreens(...names: readonly RouteName[]) {
  const open = navigation.getRoutes();
  const below = open.findLastIndex(({ name }) => !names.includes(name));
  const count = open.length - 1 - below;
  if (count > 0) navigation.pop(count);
}
