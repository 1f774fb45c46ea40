import type { RouteName } from '@/core/config/routes';

/** What a screen is opened with: its input, and the name of the screen that opened it. */
export type ScreenParams = { data?: unknown; openedBy?: string; navigationParams?: unknown };

export type Route = { key: string; name: RouteName; params: ScreenParams };
export type Target = { name: RouteName; params?: ScreenParams };

/**
 * The app's one stack of screens, as plain data outside React: anything may navigate at any
 * time, and the drawing follows.
 */
export function createStack(first: RouteName) {
  let count = 0;
  const opened = ({ name, params = {} }: Target): Route => ({
    key: `${name}-${++count}`,
    name,
    params,
  });
  let routes: readonly Route[] = [opened({ name: first })];
  const listeners = new Set<() => void>();

  const become = (next: readonly Route[]) => {
    routes = next;
    [...listeners].forEach((listener) => listener());
  };
  const withoutTop = () => routes.slice(0, -1);

  return {
    getRoutes: () => routes,
    getCurrentRoute: () => routes[routes.length - 1],
    canGoBack: () => routes.length > 1,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Returns to the screen of that name when the stack holds one, else opens it on top. */
    navigate(name: RouteName, params: ScreenParams = {}) {
      const at = routes.findLastIndex((route) => route.name === name);
      if (at < 0) return become([...routes, opened({ name, params })]);
      become([...routes.slice(0, at), { ...routes[at], params }]);
    },

    push: (name: RouteName, params?: ScreenParams) => become([...routes, opened({ name, params })]),

    replace: (name: RouteName, params?: ScreenParams) =>
      become([...withoutTop(), opened({ name, params })]),

    /** Takes screens off the top; the lowest one always stays. */
    pop: (screens = 1) => become(routes.slice(0, Math.max(1, routes.length - screens))),

    popToTop: () => become(routes.slice(0, 1)),

    /** Takes a screen away that the phone has already swiped off, with all above it. */
    dismiss(key: string) {
      const at = routes.findIndex((route) => route.key === key);
      if (at > 0) become(routes.slice(0, at));
    },

    reset: (targets: readonly [Target, ...Target[]]) => become(targets.map(opened)),
  };
}

export type Stack = ReturnType<typeof createStack>;
