import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { ErrorBoundary } from './ErrorBoundary';
import { openLayers } from './layers/openLayers';

const getTopScreen = () => navigation.getCurrentRoute().key;

/** Where sheets, dialogs and menus appear: once in the app, after the screens. */
export function BottomSheetHost() {
  const layers = useSyncExternalStore(openLayers.subscribe, openLayers.get, openLayers.get);
  const topScreen = useSyncExternalStore(navigation.subscribe, getTopScreen, getTopScreen);
  return layers.map(({ key, route, content }) => {
    // A layer stays with its screen: it waits below when another screen is opened from it.
    const isCovered = route !== null && route.key !== topScreen;
    return (
      <RouteContext key={key} value={route}>
        <View style={[StyleSheet.absoluteFill, styles.layer, isCovered && styles.covered]}>
          <ErrorBoundary where={`layer over ${route?.name ?? 'the app'}`}>{content}</ErrorBoundary>
        </View>
      </RouteContext>
    );
  });
}

const styles = StyleSheet.create({
  // A sheet that has not risen yet stands below the window.
  layer: { overflow: 'hidden', pointerEvents: 'box-none' },
  covered: { display: 'none' },
});
