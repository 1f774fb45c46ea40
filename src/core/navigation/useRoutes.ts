import { useEffect, useSyncExternalStore } from 'react';
import { backKey } from '@/platform/backKey';
import { navigation } from './navigation';

function goBack() {
  if (!navigation.canGoBack()) return false;
  navigation.pop();
  return true;
}

/** The screens to draw, lowest first. While they are drawn, the back key takes off the top one. */
export function useRoutes() {
  useEffect(() => backKey.on(goBack), []);
  return useSyncExternalStore(navigation.subscribe, navigation.getRoutes, navigation.getRoutes);
}
