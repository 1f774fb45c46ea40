/*
 * Draws a bar with one button, held to the page's column width and kept clear of the screen's
 * lower inset. The props go to the button unchanged, and the bar hands its layout to useFoot.
 */
import { StyleSheet, View } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = { title: string; onPress: () => void; disabled?: boolean; testID: string };

/** The one way on, at the foot of a screen. */
export function StartBar(props: Props) {
  const styles = barStyles(useColors());
  // The inset is added at drawing time, because the sheet below is kept per theme and can't hold
  // it: an inset of 34 makes a padding of 48.
  const { bottom } = useInsets();
  return (
    <View onLayout={useFoot()} style={[styles.bar, { paddingBottom: 14 + bottom }]}>
      <PrimaryButton {...props} style={column} />
    </View>
  );
}

const barStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: {
      paddingHorizontal: 16,
      paddingTop: 12,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemePrimary,
    },
  }),
);
