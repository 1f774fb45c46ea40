import { useLayoutEffect } from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { AppRoutes } from './AppRoutes';
import { start } from './start';

/** A browser tells them after the first picture, which would otherwise be empty. */
const unmeasured = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  // Before the first picture: the stored theme then is there in time.
  useLayoutEffect(start, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured}>
      <AppRoutes />
    </SafeAreaProvider>
  );
}
