/*
 * Draws one short message as a bar that fades and slides in, at a place that depends on what else
 * is on the screen. The colours come with the message or are derived from its type and the theme.
 * Hiding the bar is left to whoever renders it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import type { SnackbarMessage, SnackbarType } from '@/core/services/snackbarRef';
import { getLegible } from '@/core/theme/legible';
import { textStyles } from '@/core/theme/textStyles';
import type { Colors } from '@/core/theme/themes';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { AppText } from '@/widgets/AppText';
import { useTopLayer } from '@/widgets/layers/topLayer';
import { useFootHeight } from '@/widgets/layers/useFoot';
import { BAR_HEIGHT } from '@/widgets/TopBar';

const grounds = {
  success: 'shadesGreen',
  error: 'shadesRed',
  warning: 'shadesSalmonRed',
} as const;

/**
 * The default type has no entry in `grounds` and must be handled first; it swaps the theme's label
 * and background colours.
 */
function getColors(type: SnackbarType, colors: Colors) {
  if (type === 'default') {
    return { background: colors.labelsPrimary, text: colors.backgroundPrimary };
  }
  // The ground and the text colour come back as a pair, so use the returned fill and not the
  // colour that was passed in.
  const { fill, ink } = getLegible(
    colors[grounds[type]],
    colors.nonAdaptableLightText,
    colors.backgroundPrimary,
  );
  return { background: fill, text: ink };
}

/** Short messages keep clear of the buttons that the player may want next, and of a page's title. */
function usePlace() {
  const { top, bottom } = useInsets();
  const isSheetOpen = useTopLayer() !== undefined;
  const foot = useFootHeight();
  // At the bottom it would lie on the buttons of the sheet.
  if (isSheetOpen) return { top: 12 + top };
  // The page wants its lower part free.
  if (foot === Infinity) return { top: 12 + top + BAR_HEIGHT };
  // The larger distance wins. With a bottom inset of 34 and a foot of 80 it is 92, from max(74,
  // 92); without a foot it is 74.
  return { bottom: Math.max(40 + bottom, 12 + foot) };
}

export function SnackbarBar({ message, type, colors: own }: SnackbarMessage) {
  const colors = useColors();
  const place = usePlace();
  const { background, text } = own ?? getColors(type, colors);
  // Made once and kept across renders. A message that replaces another while the bar is mounted
  // therefore appears at once, without a second arrival.
  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: 160, useNativeDriver: nativeDriver };
    Animated.timing(arrival, timing).start();
  }, [arrival]);
  // The same value drives opacity and position: the bar starts 24 points lower and rises into
  // place as it becomes opaque.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <View style={[styles.place, place]}>
      <Animated.View
        testID="snackbar"
        style={[
          styles.bar,
          { backgroundColor: background, opacity: arrival, transform: [{ translateY }] },
        ]}
      >
        <AppText style={[textStyles(colors).bodySemiBold, { color: text }]}>{message}</AppText>
      </Animated.View>
    </View>
  );
}

/**
 * The bar lets touches through to what lies under it, and on wide screens it stops growing at 480
 * and stays centred.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'none' },
  bar: { width: '100%', maxWidth: 480, padding: 16, borderRadius: 10 },
});
