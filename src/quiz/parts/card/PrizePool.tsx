/*
 * Shows a quiz's prize pool as a trophy beside two lines, the amount above its name. Putting the
 * name below, not beside, keeps the block narrow, which suits the half of PrizedQuizCard that it
 * shares with the feedback menu.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** What can be won, on a card with little room beside its banner. */
export function PrizePool({ quiz }: { quiz: Partial<Pick<Mcq, 'overallPrizePoolInInr'>> }) {
  const { caption2Medium, labelsSecondary, subHeadlineExtraBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Makes one stop for a screen reader, which then reads the amount together with its name.
  return (
    <View accessible style={styles.pool}>
      <Picture source={generalImages.icPrize} style={styles.trophy} />
      <View>
        <AppText style={subHeadlineExtraBold}>{formatPrize(quiz.overallPrizePoolInInr)}</AppText>
        <AppText style={[caption2Medium, labelsSecondary]}>
          {translationFn(textKeys.prizePool)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pool: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  trophy: { width: 24, height: 24 },
});
