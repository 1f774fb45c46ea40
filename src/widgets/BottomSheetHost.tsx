import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { RouteContext } from '@/core/navigation/useRoute';
import { ErrorBoundary } from './ErrorBoundary';
import { openLayers } from './layers/openLayers';
import { outOfSight } from './layers/outOfSight';
import { isWaiting, useTopLayer, useTopScreen } from './layers/topLayer';

/** Where sheets, dialogs and menus appear: once in the app, after the screens. */
export function BottomSheetHost() {
  const layers = useSyncExternalStore(openLayers.subscribe, openLayers.get, openLayers.get);
  const topLayer = useTopLayer();
  const topScreen = useTopScreen();
  return layers.map((layer) => {
    const { key, route, content } = layer;
    return (
      <RouteContext key={key} value={route}>
        <View
          collapsable={false}
          aria-hidden={key !== topLayer}
          style={[StyleSheet.absoluteFill, styles.layer, isWaiting(layer, topScreen) && outOfSight]}
        >
          <ErrorBoundary where={`layer over ${route?.name ?? 'the app'}`}>{content}</ErrorBoundary>
        </View>
      </RouteContext>
    );
  });
}

const styles = StyleSheet.create({
  // A sheet that has not risen yet stands below the window.
  layer: { overflow: 'hidden', pointerEvents: 'box-none' },
});
