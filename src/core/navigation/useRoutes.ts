import { useSyncExternalStore } from 'react';
import { navigation } from './navigation';

export const useRoutes = () =>
  useSyncExternalStore(navigation.subscribe, navigation.getRoutes, navigation.getRoutes);
