import type { ComponentType } from 'react';
import type { RouteName } from '@/core/config/routes';

/** How a folder names its screens: each is read when it is first opened. */
export type ScreenEntry = {
  load: () => Promise<ComponentType>;
  /** Shows the phone's own header with the route's name and a back control. */
  headerShown?: boolean;
};

export type Screens = Partial<Record<RouteName, ScreenEntry>>;
