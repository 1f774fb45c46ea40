/*
 * Shows the first and the last day of an event side by side: each date is cut down to its day and
 * handed to `Fact`, which draws nothing for an empty string.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { Fact } from './Fact';

type Props = Pick<Quizathon, 'startDate' | 'endDate'>;

/** From when to when an event runs. */
export function EventDates({ startDate, endDate }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View accessible style={styles.dates}>
      <Fact name={translationFn(textKeys.startDate)} value={formatDateTime(startDate).date} />
      <Fact isLast name={translationFn(textKeys.endDate)} value={formatDateTime(endDate).date} />
    </View>
  );
}

/**
 * With `wrap` the end date moves to a line of its own where both do not fit.
 */
const styles = StyleSheet.create({
  dates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
