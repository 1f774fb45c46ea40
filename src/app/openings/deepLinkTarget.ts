import type { RouteName } from '@/core/config/routes';

/** What a link or a notification opens; the empty record opens nothing. */
export type DeepLinkTarget = { screenName?: RouteName; data?: Record<string, unknown> };
