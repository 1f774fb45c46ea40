/*
 * Shows the time left in an exam as minutes and seconds, and turns red near the end. It only
 * displays: the seconds come from a signal that the caller owns.
 */
import { StyleSheet, View } from 'react-native';
import type { createSignal } from '@/core/kit/createSignal';
import { useSlice } from '@/core/store/useSlice';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { EXAM_TIME } from '../../../services/exam/examRun';
import { twoDigits } from './statusLooks';

/** From here on it is red. */
const LAST_SECONDS = 60;

/** Reads the seconds itself, so that they redraw the clock alone. */
export function ExamClock({ seconds }: { seconds: ReturnType<typeof createSignal<number>> }) {
  const colors = useColors();
  // The signal counts up, so the rest is taken from the full exam time. With 754 seconds left the
  // clock reads 12:34; at 01:00 it is already red.
  const left = EXAM_TIME - useSlice(seconds, (count) => count);
  const color = left <= LAST_SECONDS ? colors.labelsRed : colors.labelsPrimary;
  return (
    <View role="timer" testID="exam.clock" style={styles.clock}>
      <Icon name="alarm" color={color} />
      <AppText style={[textStyles(colors).headlineBold, { color }]}>
        {`${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
