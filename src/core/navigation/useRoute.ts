import { createContext, useContext, useSyncExternalStore } from 'react';
import type { RouteName } from '@/core/config/routes';
import { navigation } from './navigation';
import type { InputOf } from './screens';
import type { Route } from './stack';

export const RouteContext = createContext<Route | null>(null);

/** The route of the screen that asks. */
export function useRoute(): Route {
  const route = useContext(RouteContext);
  if (!route) throw new Error('useRoute() is for screens of the stack.');
  return route;
}

/**
 * What a screen was opened with; a link may have brought less than the screen asks for. The name is for
 * the types alone.
 */
export const readInput = <Name extends RouteName>({ params }: Route, _screen: Name) =>
  (params.data ?? {}) as Partial<InputOf<Name>>;

/** The input of the screen that asks. It gives its own name. */
export const useScreenData = <Name extends RouteName>(screen: Name) =>
  readInput(useRoute(), screen);

/** Whether the screen that asks is the one on top. What belongs to none lies over all of them. */
export function useIsFocused(): boolean {
  const key = useContext(RouteContext)?.key;
  const isTop = () => key === undefined || navigation.getCurrentRoute().key === key;
  return useSyncExternalStore(navigation.subscribe, isTop, isTop);
}
