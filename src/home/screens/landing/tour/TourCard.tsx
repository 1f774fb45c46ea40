/*
 * Draws one step of the tour: a speech bubble with the mascot's lines, and under it the mascot
 * beside the invitation to tap. The words and picture come from `tourSteps` by index, and the side
 * of the mascot is decided by the caller. Bubble and mascot share one animated value, so they
 * arrive together. The card takes no presses; they reach the tour that lies under it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useAppProvider } from '@/core/services/useAppProvider';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { tapToContinue, tourSteps } from './tourSteps';

type Props = { step: number; isMascotLeft: boolean };

/** What the mascot says at a step, with the mascot under it. */
export function TourCard({ step, isMascotLeft }: Props) {
  const colors = useColors();
  const styles = tourStyles(colors);
  const text = textStyles(colors);
  // Any language but English gets the Hindi lines, as the steps hold only these two.
  const language = useAppProvider().language === 'en' ? 'en' : 'hi';
  const arrival = useArrival();
  // `step` must be a valid index of `tourSteps`. The computed key takes the lines of the chosen
  // language out under one name.
  const { picture, [language]: lines } = tourSteps[step];
  // The other lines are keyed by their own text, so no two of them in a step may be alike. At step
  // 0 the headline breaks off, and the coloured text drawn after it completes the sentence.
  const [headline, ...more] = lines;
  // The first is read out with the tour itself.
  useAnnouncement(step > 0 ? lines.join(' ') : undefined);
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.card, { opacity: arrival }]}>
        <AppText style={[text.subHeadlineSemiBold, styles.faint]}>
          {`Brannet (${step + 1}/${tourSteps.length})`}
        </AppText>
        <AppText style={[text.headlineSemiBold, styles.ink]}>
          {headline}
          {step === 0 ? (
            <AppText style={{ color: colors.shadesOrange }}>{` ${textKeys.vorNelle}`}</AppText>
          ) : null}
        </AppText>
        {more.map((line) => (
          <AppText key={line} style={[text.subHeadlineMedium, styles.faint, styles.line]}>
            {line}
          </AppText>
        ))}
        <View style={[styles.tail, isMascotLeft ? styles.tailLeft : styles.tailRight]} />
      </Animated.View>
      <View style={[styles.row, isMascotLeft && styles.reversed]}>
        <View style={styles.hint}>
          <AppText style={[text.bodySemiBold, styles.hintText]}>{tapToContinue[language]}</AppText>
        </View>
        <Animated.Image
          source={picture}
          style={[styles.mascot, { opacity: arrival, transform: [{ scale: arrival }] }]}
        />
      </View>
    </View>
  );
}

/** From 0.8 to 1 with each step. */
function useArrival() {
  // One value for the life of the card. It never goes back to 0.8 by itself; the arrival replays
  // because the tour keys the card by its step and so mounts a new one.
  const [arrival] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    // Only opacity and scale hang on this value, both of which the native driver can animate; a
    // layout property such as height could not be added to it.
    const timing = { toValue: 1, duration: 300, useNativeDriver: nativeDriver };
    Animated.timing(arrival, timing).start();
  }, [arrival]);
  return arrival;
}

/**
 * The tail is a square turned by 45 degrees in the card's colour, with its lower corner sticking
 * out. Its centre lies 52 + 11 = 63 from the card's edge, close to the middle of the mascot, 120 /
 * 2 = 60. If the mascot's width changes, move the tail too. The row is reversed to put the mascot
 * on the left, and the tail has to change sides with it.
 */
const tourStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      top: '28%',
      width: '100%',
      maxWidth: 480,
      alignSelf: 'center',
      gap: 12,
      paddingHorizontal: 20,
      pointerEvents: 'none',
    },
    card: {
      gap: 6,
      padding: 18,
      borderRadius: 25,
      backgroundColor: colors.nonAdaptableLightText,
    },
    tail: {
      position: 'absolute',
      bottom: -9,
      width: 22,
      height: 22,
      borderRadius: 4,
      backgroundColor: colors.nonAdaptableLightText,
      transform: [{ rotate: '45deg' }],
    },
    tailLeft: { left: 52 },
    tailRight: { right: 52 },
    ink: { lineHeight: 25, color: colors.nonAdaptableDarkText },
    faint: { color: colors.nonAdaptableSecondaryLightText },
    line: { lineHeight: 22 },
    row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    reversed: { flexDirection: 'row-reverse' },
    // Of its own ground: the titles of Home shine through behind it.
    hint: {
      paddingHorizontal: 14,
      paddingVertical: 8,
      borderRadius: 18,
      backgroundColor: colors.nonAdaptableDarkText,
    },
    hintText: { color: colors.nonAdaptableLightText },
    mascot: { width: 120, height: 130 },
  }),
);
