/*
 * Shows the answer time as a pill-shaped clock. Countdown subscribes to a running signal of
 * seconds and passes the plain number on to ClockFace, which can also be used alone with a fixed
 * number. Both count seconds that have gone by; the subtraction from ANSWER_TIME happens in
 * ClockFace.
 */
import { StyleSheet, View } from 'react-native';
import type { createSignal } from '@/core/kit/createSignal';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { ANSWER_TIME, isTimed } from '../../../services/show/showClock';

/**
 * The signal itself is passed, not its current value, so the parent need not render again at every
 * tick.
 */
type Props = { questionIndex: number; seconds: ReturnType<typeof createSignal<number>> };

/** Reads the seconds itself, so that they redraw the clock alone. */
export const Countdown = ({ questionIndex, seconds }: Props) => (
  <ClockFace questionIndex={questionIndex} seconds={useSlice(seconds, (count) => count)} />
);

/** From here on it is red. */
const LAST_SECONDS = 10;

/** The seconds that are left; empty for a question without a time limit. */
export function ClockFace({ questionIndex, seconds }: { questionIndex: number; seconds: number }) {
  const colors = useColors();
  const styles = clockStyles(colors);
  // Turns time used into time left. Once the count passes ANSWER_TIME the result stays at 0
  // instead of going negative.
  const left = Math.max(0, ANSWER_TIME - seconds);
  return (
    <View
      role="timer"
      testID="show.clock"
      style={[styles.clock, left <= LAST_SECONDS && styles.late]}
    >
      <AppText style={styles.seconds}>{isTimed(questionIndex) ? left : ''}</AppText>
    </View>
  );
}

/**
 * The radius of 26 is half the height of 52. ShowCard builds its top spacing on this height, so a
 * change here needs one there.
 */
const clockStyles = stylesFor((colors) =>
  StyleSheet.create({
    clock: {
      width: 110,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 26,
      borderWidth: 2,
      borderColor: colors.shadesNonAdaptableLightYellow,
      backgroundColor: colors.shadesNonAdaptableRoyalBlue,
    },
    late: { backgroundColor: '#B3261E' },
    seconds: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 28,
      color: colors.nonAdaptableLightText,
    },
  }),
);
