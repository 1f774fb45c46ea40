/*
 * Shows its children on a card above the rest of the app while `isVisible` holds. The outer
 * component draws nothing in its own place: it hands the card to the layers. The card fades in
 * with its shade, grows to full size, and closes through the caller, who has to turn `isVisible`
 * off.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { useDismissal } from './layers/useDismissal';
import { useLayer } from './layers/useLayer';
import { Tappable } from './Tappable';

/**
 * With `onClose` alone, all ways out call it. With both, a press beside the card calls `onClose`
 * and the others `onBack`. With `onBack` alone, the press does nothing.
 */
type CardProps = {
  children: ReactNode;
  /** Called for a press beside the card, the back key and Escape; without it they do nothing. */
  onClose?: () => void;
  /** For a question that is not answered by a press beside it: the back key and Escape alone. */
  onBack?: () => void;
  /** Laid over the card's own. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A card in the middle of the dimmed screen. */
export function Popup({ isVisible, ...card }: CardProps & { isVisible: boolean }) {
  useLayer(isVisible ? <Card {...card} /> : null);
  return null;
}

function Card({ children, onClose, onBack = onClose, style, testID }: CardProps) {
  const styles = popupStyles(useColors());
  // Held in state, made once by the function, so a new draw of the card does not set the arrival
  // back to 0.
  const [arrival] = useState(() => new Animated.Value(0));
  // Runs once for each mounted card, over 160 ms. The value drives only opacity and a transform,
  // which the native driver can animate; it could not take a width or a height.
  useEffect(() => {
    const timing = { toValue: 1, duration: 160, useNativeDriver: nativeDriver };
    Animated.timing(arrival, timing).start();
  }, [arrival]);
  // Wrapped, since neither callback has to be given.
  const { frame } = useDismissal(() => onBack?.());
  // A card 400 wide begins at 368.
  const scale = arrival.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] });
  // The shade is drawn first and so lies beneath the card. It is out of the tab order and hidden
  // from screen readers, which are left with the dialog.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: arrival }]}>
      <Tappable
        isSteady
        role="none"
        aria-hidden
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, styles.shade]}
        onPress={onClose}
      />
      <KeyboardRoom style={styles.layer}>
        <Animated.View
          {...frame}
          testID={testID}
          role="dialog"
          aria-modal
          style={[styles.card, { transform: [{ scale }] }, style]}
        >
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            {children}
          </ScrollView>
        </Animated.View>
      </KeyboardRoom>
    </Animated.View>
  );
}

/**
 * `flexShrink` lets a tall card give way to the room there is, and its content then scrolls.
 * `overflow` cuts that content at the round corners.
 */
const popupStyles = stylesFor((colors) =>
  StyleSheet.create({
    layer: { alignItems: 'center', justifyContent: 'center', padding: 20 },
    shade: { backgroundColor: colors.fillOverlay },
    card: {
      flexShrink: 1,
      width: '100%',
      maxWidth: 400,
      overflow: 'hidden',
      outlineStyle: 'solid',
      outlineWidth: 0,
      borderRadius: 20,
      backgroundColor: colors.backgroundSecondary,
    },
    content: { padding: 20 },
  }),
);
