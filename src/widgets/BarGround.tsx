import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';

/** Fills a bar over the top of a page. Its colour alone would let the page's words shine through. */
export function BarGround() {
  const { backgroundThemePrimary, menuPrimary } = useColors();
  return (
    <View
      aria-hidden
      style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: backgroundThemePrimary }]}
    >
      <View style={[styles.colour, { backgroundColor: menuPrimary }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', borderBottomLeftRadius: 28, borderBottomRightRadius: 28 },
  colour: { flex: 1 },
});
