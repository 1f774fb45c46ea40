import type { ComponentType } from 'react';
import type { RouteName } from '@/core/config/routes';

/**
 * How a folder names its screens: each is read when it is first opened. Those that every start needs
 * come with the app's own code, and are drawn at once.
 */
export type ScreenEntry = (
  { load: () => Promise<ComponentType> } | { get: () => ComponentType }
) & {
  /** Shows the phone's own header with the route's name and a back control. */
  headerShown?: boolean;
  /** While it is played, a finger that moves sideways answers: only one from the very edge goes back. */
  isGame?: boolean;
};

export type Screens = Partial<Record<RouteName, ScreenEntry>>;
