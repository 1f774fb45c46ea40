import { useLayoutEffect } from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { AppRoutes } from './AppRoutes';
import { start } from './start';

export function App() {
  // Before the first picture: the stored theme then is there in time.
  useLayoutEffect(start, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AppRoutes />
    </SafeAreaProvider>
  );
}
