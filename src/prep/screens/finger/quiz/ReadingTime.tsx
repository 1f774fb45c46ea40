/*
 * Shows the countdown that fills the place of the options during reading. It subscribes to the
 * signal itself, so the parent need not redraw for each second.
 */
import { StyleSheet, View } from 'react-native';
import type { createSignal } from '@/core/kit/createSignal';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { READING_TIME } from '../../../services/finger/fingerPlay';

/** What is left until the options come. */
export function ReadingTime({ seconds }: { seconds: ReturnType<typeof createSignal<number>> }) {
  const { translationFn } = useCustomTranslation();
  // The signal counts up from the start, and this turns it round: with 2 seconds gone,
  // READING_TIME - 2 is shown. The count must not pass READING_TIME, or the number would fall
  // below 0.
  const left = READING_TIME - useSlice(seconds, (count) => count);
  return (
    <View role="timer" style={styles.box}>
      <AppText style={styles.text}>{translationFn(textKeys.timerStartsIn)}</AppText>
      <AppText style={styles.number}>{left}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  text: { fontFamily: 'Urbanist-SemiBold', fontSize: 18, color: '#FFFFFF' },
  number: { fontFamily: 'Urbanist-ExtraBold', fontSize: 72, lineHeight: 86, color: '#FFD54A' },
});
