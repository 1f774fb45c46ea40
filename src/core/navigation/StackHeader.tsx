/*
 * Draws a bar with a back control and the route's name, in the theme's colours. A press goes
 * through `navigation`, which changes the stack.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { navigation } from './navigation';
import type { Route } from './stack';

/** The bar that phones draw over some screens, for the browser. */
export function StackHeader({ route }: { route: Route }) {
  const colors = useColors();
  // The back control names its own route by key instead of taking off whatever is on top, so a
  // second press after the screen has gone closes nothing more.
  return (
    <View style={[styles.header, { borderColor: colors.separatorNonOpaque }]}>
      <Pressable
        testID="stack.header.back"
        aria-label="Back"
        role="button"
        onPress={() => navigation.dismiss(route.key)}
        style={styles.headerBack}
      >
        <Text style={[styles.headerText, { color: colors.labelsPrimary }]}>←</Text>
      </Pressable>
      <Text style={[styles.headerText, { color: colors.labelsPrimary }]}>{route.name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 56, borderBottomWidth: 1 },
  headerBack: { paddingHorizontal: 16, paddingVertical: 12 },
  headerText: { fontFamily: 'Urbanist-SemiBold', fontSize: 18 },
});
