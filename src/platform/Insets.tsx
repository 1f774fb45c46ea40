import { useContext, type ReactNode } from 'react';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from 'react-native-safe-area-context';

export type Insets = { top: number; right: number; bottom: number; left: number };

const none: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

export const InsetsProvider = ({ children }: { children: ReactNode }): ReactNode => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

/** What the status bar, the notch and the home indicator take of the screen. */
export const useInsets = (): Insets => useContext(SafeAreaInsetsContext) ?? none;
