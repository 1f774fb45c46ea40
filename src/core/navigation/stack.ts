import {
  CommonActions,
  StackActions,
  StackRouter,
  type StackActionType,
} from '@react-navigation/routers';
import { routes as names, type RouteName } from '@/core/config/routes';

/** The screen that somebody wanted before signing in, with its input. */
export type NavigationParams = { screenName?: string } & Record<string, unknown>;

/** What a screen is opened with. */
export type ScreenParams = {
  data?: object;
  /** Of the screens to sign in on: where the player wanted to go. */
  navigationParams?: NavigationParams;
};

export type Route = { key: string; name: RouteName; params: ScreenParams };
type Target = { name: RouteName; params?: ScreenParams };

type StackAction = CommonActions.Action | StackActionType;

const router = StackRouter({});
const options = { routeNames: Object.values(names), routeParamList: {}, routeGetIdList: {} };

/**
 * The app's one stack of screens. React Navigation's router says what an action makes of it; the
 * state is plain data outside React: anything may navigate at any time, and the drawing follows.
 */
export function createStack(first: RouteName) {
  const start = { routes: [{ name: first, params: {} }] };
  let state = router.getRehydratedState(start, options);
  const listeners = new Set<() => void>();

  function become(next: typeof state) {
    state = next;
    [...listeners].forEach((listener) => listener());
  }

  function dispatch(action: StackAction) {
    // The router answers null when the screen of the action is gone, or there is none to close.
    const next = router.getStateForAction(state, action, options);
    if (next) become(router.getRehydratedState(next, options));
  }

  // Every screen is opened through the functions below.
  const getRoutes = () => state.routes as readonly Route[];

  return {
    getState: () => state,
    getRoutes,
    getCurrentRoute: () => getRoutes()[state.index],
    canGoBack: () => state.index > 0,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    dispatch,

    /** Returns to the screen of that name when the stack holds one, else opens it on top. */
    navigate(name: RouteName, params: ScreenParams = {}) {
      dispatch(
        // The router's own way to a new screen does not find one that was built ahead.
        getRoutes().some((route) => route.name === name)
          ? CommonActions.navigate(name, params, { pop: true })
          : StackActions.push(name, params),
      );
    },

    push(name: RouteName, params: ScreenParams = {}) {
      dispatch(StackActions.push(name, params));
    },

    replace(name: RouteName, params: ScreenParams = {}) {
      dispatch(StackActions.replace(name, params));
    },

    /**
     * Builds a screen behind the others. It does nothing before one of the functions above opens it.
     * The result takes back what was not opened.
     */
    preload(name: RouteName, params: ScreenParams = {}) {
      dispatch(CommonActions.preload(name, params));
      const ahead = state.preloadedRoutes.findLast((route) => route.name === name)?.key;
      return () => {
        const preloadedRoutes = state.preloadedRoutes.filter(({ key }) => key !== ahead);
        if (preloadedRoutes.length < state.preloadedRoutes.length) {
          become({ ...state, preloadedRoutes });
        }
      };
    },

    /** Takes screens off the top; the lowest one always stays. */
    pop: (screens = 1) => dispatch(StackActions.pop(screens)),

    popToTop: () => dispatch(StackActions.popToTop()),

    /** Takes a screen away, with all above it. */
    dismiss(key: string) {
      const at = state.routes.findIndex((route) => route.key === key);
      if (at > 0) dispatch(StackActions.pop(state.routes.length - at));
    },

    /** Begins anew: what was built ahead goes too. */
    reset(targets: readonly [Target, ...Target[]]) {
      const routes = targets.map(({ name, params = {} }) => ({ name, params }));
      const next = { ...state, index: routes.length - 1, routes, preloadedRoutes: [] };
      dispatch(CommonActions.reset(next));
    },
  };
}

export type Stack = ReturnType<typeof createStack>;
