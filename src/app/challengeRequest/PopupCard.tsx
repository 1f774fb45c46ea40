/*
 * Lays a dimmed sheet over the screen and lets a card slide and fade in at its top. One animated
 * value drives both movements, and useDismissal gives the card the props that go with closing it.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { useDismissal } from '@/widgets/layers/useDismissal';

type Props = { onClose: () => void; children: ReactNode };

/** A card that comes down from the top of the dimmed screen. */
export function PopupCard({ onClose, children }: Props) {
  const styles = cardStyles(useColors());
  const { top } = useInsets();
  const { frame } = useDismissal(onClose);
  // Made once and kept in state: a new value at each render would put the card back to its start.
  const [arrival] = useState(() => new Animated.Value(0));
  // Runs once per mount, since arrival never changes, so new content in a card that stays does not
  // slide in again.
  useEffect(() => {
    const timing = { toValue: 1, duration: 220, useNativeDriver: nativeDriver };
    Animated.timing(arrival, timing).start();
  }, [arrival]);
  // Halfway, at 0.5, the card is 40 above its place and half visible. The top margin is not
  // animated: with an inset of 47 it is 71.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [-80, 0] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: arrival }]}>
      <Animated.View
        {...frame}
        testID="challengeRequest"
        role="dialog"
        aria-modal
        style={[styles.card, { marginTop: 24 + top, transform: [{ translateY }] }]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The card is 380 wide on a screen of 400; from about 505 on, the maximum of 480 holds.
 */
const cardStyles = stylesFor((colors) =>
  StyleSheet.create({
    shade: { alignItems: 'center', backgroundColor: colors.fillOverlay },
    card: {
      width: '95%',
      maxWidth: 480,
      gap: 16,
      padding: 16,
      outlineStyle: 'solid',
      outlineWidth: 0,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemeTertiary,
    },
  }),
);
