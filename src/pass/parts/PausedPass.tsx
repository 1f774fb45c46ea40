/*
 * Draws the pass picture on a gradient tile with a pause sign hanging over its lower right corner.
 * It is hidden from screen readers, as the sheet that shows it says the same in words.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';

/** The pass on its tile, and the sign of a pause over the corner. */
export function PausedPass() {
  const colors = useColors();
  const styles = pausedPassStyles(colors);
  return (
    <View aria-hidden>
      <GradientBackground
        colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
        borderRadius={24}
        style={styles.tile}
      >
        <Picture source={generalImages.icPass} style={styles.pass} />
      </GradientBackground>
      <View style={styles.pause}>
        <Icon name="pause" size={30} color={colors.nonAdaptableLightText} />
      </View>
    </View>
  );
}

/**
 * The sign is 47 wide and sits 16 outside the 100 tile, so it covers 31 of the corner each way.
 * Its border has the colour of the background, which makes it look cut out of the tile.
 */
const pausedPassStyles = stylesFor((colors) =>
  StyleSheet.create({
    tile: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
    pass: { width: 60, height: 60 },
    pause: {
      position: 'absolute',
      right: -16,
      bottom: -16,
      width: 47,
      height: 47,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 14,
      borderWidth: 3,
      borderColor: colors.backgroundPrimary,
      backgroundColor: colors.shadesRed,
    },
  }),
);
