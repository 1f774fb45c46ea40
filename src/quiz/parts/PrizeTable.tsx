/*
 * Draws a row per rank range from the distribution that prizedQuizManager works out for the quiz.
 * The selected pool lives with the caller: it comes in as a prop, and a tap on the tab strip only
 * reports the new value through onPoolChange. The same pool then picks both the prize and the
 * zelks of each row, so the two amounts belong together.
 */
import { StyleSheet, View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { TabStrip } from '@/widgets/TabStrip';
import { prizedQuizManager } from '../rules/prizedQuizManager';
import { PrizeAmount } from './card/PrizeAmount';

/** The prizes of the full pool, or of the places taken so far. */
export type Pool = 'fixed' | 'current';

type Props = { quiz: Mcq; pool: Pool; onPoolChange: (pool: Pool) => void; testID: string };

/** What each rank wins. */
export function PrizeTable({ quiz, pool, onPoolChange, testID }: Props) {
  const { subHeadlineBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const isPoolGrowing = quiz.isRegistrationLimited && Boolean(quiz.maxAllowedRegistrations);
  // A pool of 'current' counts only while the tabs are shown; for other quizzes the full prizes
  // appear whatever the caller passes.
  const isCurrent = isPoolGrowing && pool === 'current';
  const { totalPrizeDistributionInfo, zelksDistributionInfo } =
    prizedQuizManager.getRangedPrizeDistribution(quiz);
  return (
    <View style={styles.table}>
      {isPoolGrowing ? (
        <TabStrip
          testID={`${testID}.prizes`}
          tabs={[
            { value: 'fixed', label: translationFn(textKeys.max) },
            { value: 'current', label: translationFn(textKeys.current) },
          ]}
          selected={pool}
          onSelect={onPoolChange}
        />
      ) : null}
      {Object.entries(totalPrizeDistributionInfo).map(([ranks, { totalPrize, currentPrize }]) => {
        // Both maps are read with the same rank key, so each range in the prize map needs its
        // entry among the zelks, or this destructuring throws.
        const { totalZelks, currentZelks } = zelksDistributionInfo[ranks];
        // The prize includes the zelks: a prize of 100 with 30 zelks is shown as 70 in cash and 30
        // zelks.
        const prize = isCurrent ? currentPrize : totalPrize;
        const zelks = isCurrent ? currentZelks : totalZelks;
        return (
          <View key={ranks} testID={`${testID}.prize`} style={styles.prize}>
            <AppText style={subHeadlineBold}>{`# ${ranks}`}</AppText>
            <PrizeAmount cash={prize - zelks} zelks={zelks} style={subHeadlineBold} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 14 },
  prize: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
