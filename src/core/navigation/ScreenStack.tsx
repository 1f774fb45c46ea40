import { useMemo, type ComponentProps, type ReactElement } from 'react';
import { DefaultTheme, PreventRemoveProvider, ThemeProvider } from '@react-navigation/native';
import { NativeStackView } from '@react-navigation/native-stack';
import type { RouteName } from '@/core/config/routes';
import { appState } from '@/core/services/appState';
import { useColors } from '@/core/theme/useColors';
import { useGuards } from './backGuards';
import { navigation } from './navigation';
import type { ScreenEntry } from './screens';
import type { Route } from './stack';
import { useStack } from './useStack';

export type ScreenStackProps = {
  /** `isAhead`: the screen is built before it is opened. */
  renderScreen: (route: Route, isAhead: boolean) => ReactElement;
  getScreen: (name: RouteName) => ScreenEntry;
};

type NativeProps = ComponentProps<typeof NativeStackView>;
type Descriptor = NativeProps['descriptors'][string];

/** All that the view uses of React Navigation's container, whose place `navigation` takes. */
const container: unknown = {
  dispatch: navigation.dispatch,
  getState: navigation.getState,
  // Events about a screen's movement: nothing in the app listens to them.
  emit: () => undefined,
};

/** React Navigation draws the stack on phones: movements, gestures and the header are theirs. */
export function ScreenStack({ renderScreen, getScreen }: ScreenStackProps) {
  const state = useStack(navigation.getState);
  const { isGuarded } = useGuards();

  const describe = (route: Route, isAhead = false): Descriptor => {
    const { headerShown = false, isGame } = getScreen(route.name);
    return {
      route,
      navigation: container as Descriptor['navigation'],
      render: () => renderScreen(route, isAhead),
      options: {
        headerShown,
        gestureEnabled: !isGuarded(route.key),
        // Where it is left open, a swipe that begins anywhere goes back since iOS 26.
        fullScreenGestureEnabled: isGame ? false : undefined,
      },
    };
  };
  const routes = state.routes as Route[];
  return (
    <ThemeProvider value={useTheme()}>
      <PreventRemoveProvider>
        <NativeStackView
          state={state}
          navigation={container as NativeProps['navigation']}
          describe={(route, isAhead) => describe(route as Route, isAhead)}
          descriptors={Object.fromEntries(routes.map((route) => [route.key, describe(route)]))}
        />
      </PreventRemoveProvider>
    </ThemeProvider>
  );
}

/** The colours of the header that some screens show, and of the ground below all. */
function useTheme() {
  const { labelsPrimary: text, backgroundThemePrimary: background } = useColors();
  return useMemo(() => {
    const colors = { ...DefaultTheme.colors, primary: text, text, background, card: background };
    return { ...DefaultTheme, dark: appState.get().darkMode, colors };
  }, [text, background]);
}
