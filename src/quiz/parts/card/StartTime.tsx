import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { Iso } from '@/core/services/records/common';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';

/** Day and hour of a quiz at the two ends of a line, which stays empty without them. */
export function StartTime({ startDate }: { startDate: Iso | undefined }) {
  const { captionRegular, labelsSecondary } = textStyles(useColors());
  const { date, time } = formatDateTime(startDate);
  return (
    <View accessible style={styles.times}>
      <AppText style={[captionRegular, labelsSecondary]}>{date}</AppText>
      <AppText style={[captionRegular, labelsSecondary]}>{time}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
