import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopLayer } from './topLayer';

/** Holds the screens. Screen readers pass them by while a sheet, a dialog or a menu lies over them. */
export function UnderLayers({ children }: { children: ReactNode }) {
  const isCovered = useTopLayer() !== undefined;
  // Were its view not always there, a phone would take all screens down and put them up again.
  return (
    <View collapsable={false} aria-hidden={isCovered} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
