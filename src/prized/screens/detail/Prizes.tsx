/*
 * Frames the prizes of a quiz under a heading and lets the phase choose between a loader, a retry
 * button and the table. The chosen pool is state of this component: PrizeTable is given it and
 * reports a change through setPool.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PrizeTable, type Pool } from '@/quiz/parts/PrizeTable';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

type Props = { quiz: Mcq; phase: LoadedPhase; onRetry: () => void };

/** A list brings no prizes: they come with the details. */
export function Prizes({ quiz, phase, onRetry }: Props) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Stays above the table, which is taken away whenever the phase is not 'ready', so a reload does
  // not put the player back on the full pool.
  const [pool, setPool] = useState<Pool>('fixed');
  // The three checks exclude one another, so at most one part stands under the heading, and
  // onRetry can be pressed only after a failure.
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
        <PrizeTable testID="quizDetail" quiz={quiz} pool={pool} onPoolChange={setPool} />
      ) : null}
    </View>
  );
}
