/*
 * Draws one answer option as a pill between two lines. The look, decided outside, sets fill, ink
 * and opacity, while isPicked is kept apart from it for the radio state. A picked tile whose
 * answer is being checked pulses through usePulse; for the other looks that same value rests at 1
 * and serves as normal opacity.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import type { Colors } from '@/core/theme/themes';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import type { OptionLook } from '../../../rules/showQuestion';

type Props = {
  /** From 1. */
  place: number;
  text: string;
  look: OptionLook;
  /** Also once the look tells which option was right. */
  isPicked: boolean;
  /** Picked, and nobody knows yet whether it is right. */
  isWaiting: boolean;
  /**
   * Without it the tile is disabled. A hidden or picked tile is disabled even with it, so the same
   * option cannot be pressed twice.
   */
  onPress?: () => void;
};

/**
 * Looks other than 'right' and 'picked' share the blue fill; dimmed and hidden tiles differ by
 * opacity alone.
 */
const getFill = (colors: Colors, look: OptionLook) => {
  if (look === 'right') return colors.shadesNonAdaptableLimeGreen;
  if (look === 'picked') return colors.shadesNonAdaptableGoldenYellow;
  return colors.shadesNonAdaptableRoyalBlue;
};

/**
 * Looks left out here take the pulse value through ??. The 0 for hidden survives that operator,
 * whereas || would replace it and show the tile. A hidden tile still takes up its row, so the
 * other options do not move.
 */
const opacities: Partial<Record<OptionLook, number>> = { hidden: 0, dimmed: 0.62 };

export function OptionTile({ place, text, look, isPicked, isWaiting, onPress }: Props) {
  const colors = useColors();
  const styles = optionTileStyles(colors);
  const { translationFn } = useCustomTranslation();
  const isRight = look === 'right';
  // The right answer and the pick have light fills, so both need the dark ink.
  const isChosen = isRight || look === 'picked';
  const ink = isChosen ? colors.nonAdaptableDarkText : colors.nonAdaptableLightText;
  const pulse = usePulse(isWaiting && look === 'picked');
  return (
    <Animated.View
      aria-hidden={look === 'hidden'}
      style={[styles.row, { opacity: opacities[look] ?? pulse }]}
    >
      <View style={styles.line} />
      <Tappable
        role="radio"
        testID={`show.option.${place}`}
        label={isRight ? `${text}, ${translationFn(textKeys.correctAnswer)}` : undefined}
        disabled={!onPress || look === 'hidden' || look === 'picked'}
        aria-checked={isPicked}
        onPress={onPress}
        style={[styles.tile, { backgroundColor: getFill(colors, look) }]}
      >
        <AppText style={[styles.text, { color: ink }]}>{text}</AppText>
        {isRight ? (
          <View style={styles.tick}>
            <Icon name="checkCircle" size={22} color={ink} />
          </View>
        ) : null}
      </Tappable>
      <View style={styles.line} />
    </Animated.View>
  );
}

/** A heartbeat, until the player sees whether the pick was right. */
function usePulse(isOn: boolean) {
  const isStill = useReducedMotion();
  // One Animated.Value for the life of the tile. A new one on each render would cut the running
  // loop off from the style.
  const [pulse] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // With reduced motion no loop starts and the tile stays at full opacity.
    if (!isOn || isStill) return;
    const to = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 300, useNativeDriver: nativeDriver });
    // Down to 0.6 in 300 ms and back to 1 in 300 ms, so one beat lasts 600 ms.
    const beat = Animated.loop(Animated.sequence([to(0.6), to(1)]));
    beat.start();
    return () => {
      beat.stop();
      // Stopping can leave the value anywhere between 0.6 and 1. Without this reset the tile would
      // stay faint once the verdict is shown.
      pulse.setValue(1);
    };
  }, [isOn, isStill, pulse]);
  return pulse;
}

const optionTileStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    line: { flex: 1, height: 2, backgroundColor: colors.shadesNonAdaptableLightYellow },
    tile: {
      width: '90%',
      maxWidth: 460,
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 40,
      paddingVertical: 4,
      borderRadius: 24,
      borderWidth: 2,
      borderColor: colors.shadesNonAdaptableLightYellow,
    },
    text: { fontFamily: 'Urbanist-Bold', fontSize: 16, textAlign: 'center' },
    tick: { position: 'absolute', end: 12 },
  }),
);
