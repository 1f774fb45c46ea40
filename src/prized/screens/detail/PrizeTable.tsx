/*
 * Lists what each range of ranks wins, with a loader or a retry button in its place until the
 * details are ready. The one piece of state is the chosen pool: the switch sets it and the rows
 * read it. The switch is there only for a quiz with a limit on its places; without one the rows
 * show the full pool whatever was chosen. The amounts come from prizedQuizManager.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { prizedQuizManager } from '@/quiz/rules/prizedQuizManager';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

/** The prizes of the full pool, or of the places taken so far. */
type Pool = 'fixed' | 'current';

/**
 * The order here is the order of the tabs. With "as const" the pools stay the literals 'fixed' and
 * 'current', which fit Pool when a tab hands its own to onSelect.
 */
const pools = [
  { pool: 'fixed', name: textKeys.max },
  { pool: 'current', name: textKeys.current },
] as const;

type Props = { quiz: Mcq; phase: LoadedPhase; onRetry: () => void };

/** What each rank wins. */
export function PrizeTable({ quiz, phase, onRetry }: Props) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Kept here and not in the switch, so the choice lasts while a reload takes the switch and the
  // rows off the screen.
  const [pool, setPool] = useState<Pool>('fixed');
  // The flag alone is not enough: with isRegistrationLimited true and maxAllowedRegistrations 0 or
  // absent there is no switch, and the rows get 'fixed'.
  const isPoolGrowing = quiz.isRegistrationLimited && Boolean(quiz.maxAllowedRegistrations);
  return (
    <View testID="quizDetail.prizes" style={styles.prizes}>
      <AppText role="heading" style={[textStyles(colors).headlineBold, styles.centred]}>
        {translationFn(textKeys.prizePoolDistribution)}
      </AppText>
      {phase === 'loading' ? <LogoLoader /> : null}
      {phase === 'failed' ? (
        <PrimaryButton
          testID="quizDetail.retry"
          look="outlined"
          title={translationFn(textKeys.tryAgain)}
          onPress={onRetry}
        />
      ) : null}
      {phase === 'ready' ? (
        <>
          {isPoolGrowing ? <PoolSwitch selected={pool} onSelect={setPool} /> : null}
          <Rows quiz={quiz} pool={isPoolGrowing ? pool : 'fixed'} />
        </>
      ) : null}
    </View>
  );
}

type SwitchProps = { selected: Pool; onSelect: (pool: Pool) => void };

/**
 * Holds no state: the parent says which tab is selected, and a press only reports its pool. A
 * press on the selected tab sets the same value again, which changes nothing.
 */
function PoolSwitch({ selected, onSelect }: SwitchProps) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View role="tablist" style={styles.tabs}>
      {pools.map(({ pool, name }) => {
        const isSelected = pool === selected;
        return (
          <Tappable
            key={pool}
            testID={`quizDetail.prizes.${pool}`}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(pool)}
            style={[styles.tab, isSelected && styles.selectedTab]}
          >
            <AppText style={[textStyles(colors).bodyBold, isSelected && styles.selectedTabText]}>
              {translationFn(name)}
            </AppText>
          </Tappable>
        );
      })}
    </View>
  );
}

function Rows({ quiz, pool }: { quiz: Mcq; pool: Pool }) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { subHeadlineBold } = textStyles(colors);
  const { totalPrizeDistributionInfo, zelksDistributionInfo } =
    prizedQuizManager.getRangedPrizeDistribution(quiz);
  // Object.entries puts keys that are plain whole numbers first, in rising order, and other keys,
  // such as '4-10', after them in the order in which they were added. That is the order of the
  // rows.
  return Object.entries(totalPrizeDistributionInfo).map(([ranks, { totalPrize, currentPrize }]) => {
    // Both records are read with the same key, so each range of ranks in the prizes needs its
    // entry among the zelks; taking fields out of a missing one would throw.
    const { totalZelks, currentZelks } = zelksDistributionInfo[ranks];
    // The prize includes the zelks, so the cash below is the difference: a prize of 500 with 100
    // zelks is shown as 400 in cash and 100 zelks.
    const [prize, zelks] =
      pool === 'fixed' ? [totalPrize, totalZelks] : [currentPrize, currentZelks];
    return (
      <View key={ranks} testID="quizDetail.prize" style={styles.prize}>
        <AppText style={subHeadlineBold}>{`# ${ranks}`}</AppText>
        <PrizeAmount cash={prize - zelks} zelks={zelks} style={subHeadlineBold} />
      </View>
    );
  });
}
