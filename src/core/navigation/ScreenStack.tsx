import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenStack as NativeStack, ScreenStackItem } from 'react-native-screens';
import { useColors } from '@/core/theme/useColors';
import { useIsGuarded } from './backGuards';
import { navigation } from './navigation';
import { useRoutes } from './useRoutes';
import type { Route } from './stack';

export type ScreenStackProps = {
  renderScreen: (route: Route) => ReactNode;
  isHeaderShown: (route: Route) => boolean;
};

export function ScreenStack({ renderScreen, isHeaderShown }: ScreenStackProps) {
  const routes = useRoutes();
  return (
    <NativeStack style={styles.fill}>
      {routes.map((route) => (
        <Item key={route.key} route={route} headerShown={isHeaderShown(route)}>
          {renderScreen(route)}
        </Item>
      ))}
    </NativeStack>
  );
}

function Item(props: { route: Route; headerShown: boolean; children: ReactNode }) {
  const { route, headerShown, children } = props;
  const colors = useColors();
  const isGuarded = useIsGuarded(route.key);
  return (
    <ScreenStackItem
      screenId={route.key}
      activityState={2}
      style={StyleSheet.absoluteFill}
      contentStyle={{ flex: 1, backgroundColor: colors.backgroundThemePrimary }}
      headerConfig={{
        hidden: !headerShown,
        title: route.name,
        color: colors.labelsPrimary,
        backgroundColor: colors.backgroundThemePrimary,
      }}
      gestureEnabled={!isGuarded}
      // Else a swipe anywhere goes back since iOS 26, also the one that moves a slider.
      fullScreenSwipeEnabled={false}
      nativeBackButtonDismissalEnabled={false}
      onHeaderBackButtonClicked={() => navigation.dismiss(route.key)}
      onDismissed={() => navigation.dismiss(route.key)}
    >
      {children}
    </ScreenStackItem>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
