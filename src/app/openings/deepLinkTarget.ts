import type { RouteName } from '@/core/config/routes';
import type { WithInput } from '@/core/navigation/screens';

/** What a link or a notification opens; the empty record opens nothing. */
export type DeepLinkTarget =
  | { [Name in RouteName]: { screenName: Name } & WithInput<Name> }[RouteName]
  | { screenName?: undefined; data?: undefined };
