import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GrowIn } from '../../parts/play/GrowIn';
import { cardStyles } from './cardStyles';

type Props = { isKnockout: boolean; knockoutWinnersIds?: readonly string[]; userId: string };

/** The quiz is over. */
export function EndFace({ isKnockout, knockoutWinnersIds = [], userId }: Props) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  if (isKnockout && knockoutWinnersIds.length > 0) {
    return <Winners isWinner={knockoutWinnersIds.includes(userId)} />;
  }
  return (
    <GrowIn testID="play.end" style={styles.result}>
      <LottieView source={animations.successTick} style={styles.tick} />
      <AppText style={styles.verdict}>
        {translationFn(isKnockout ? textKeys.knockoutCompleted : textKeys.quizCompleted)}
      </AppText>
    </GrowIn>
  );
}

function Winners({ isWinner }: { isWinner: boolean }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [large, small] = isWinner
    ? [textKeys.congratulations, textKeys.youAreOneOfThem]
    : [textKeys.unfortunately, textKeys.youCouldNotAbleToShineToday];
  const ink = isWinner ? styles.good : styles.bad;
  return (
    <GrowIn testID="play.end" style={styles.result}>
      {isWinner ? <LottieView source={animations.trophy} style={styles.animation} /> : null}
      <AppText style={[styles.verdict, styles.good]}>
        {translationFn(textKeys.weGotOurKnockoutWinners)}
      </AppText>
      <AppText style={[styles.verdict, styles.cheer, ink]}>{translationFn(large)}</AppText>
      <AppText style={[styles.verdict, ink]}>{translationFn(small)}</AppText>
    </GrowIn>
  );
}
