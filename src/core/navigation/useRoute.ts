import { createContext, useContext, useSyncExternalStore } from 'react';
import { navigation } from './navigation';
import type { Route } from './stack';

export const RouteContext = createContext<Route | null>(null);

/** The route of the screen that asks. */
export function useRoute(): Route {
  const route = useContext(RouteContext);
  if (!route) throw new Error('useRoute() is for screens of the stack.');
  return route;
}

/** The input that the screen was opened with. */
export function useScreenData<Data>(): Partial<Data> {
  return (useRoute().params.data ?? {}) as Partial<Data>;
}

/** Whether the screen that asks is the one on top. */
export function useIsFocused(): boolean {
  const { key } = useRoute();
  const topKey = () => navigation.getCurrentRoute().key;
  return useSyncExternalStore(navigation.subscribe, topKey, topKey) === key;
}
