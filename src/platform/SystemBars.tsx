import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';

export interface SystemBarsProps {
  isDark: boolean;
  /** The ground of the app's screens. */
  color: string;
}

/** The phone's own bars lie over the app, in letters that can be read on its ground. */
export const SystemBars = ({ isDark }: SystemBarsProps): ReactNode => (
  <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
);
