/*
 * Draws the closing face of a quiz and has the same words announced. A given `knockoutResult`
 * leads to three lines about the winners, worded by whether the player is one of them; without it,
 * a tick with a single line of completion appears. `isKnockout` merely picks the wording of that
 * line.
 */
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { cardStyles } from '../../parts/play/cardStyles';
import { GrowIn } from '../../parts/play/GrowIn';
import type { KnockoutResult } from '../../services/play/play';

type Props = {
  isKnockout: boolean;
  knockoutResult?: KnockoutResult;
};

/** The quiz is over. What it has brought the player stands below the card. */
export function EndFace({ isKnockout, knockoutResult }: Props) {
  // A knockout without a result so far still gets a face: `Completed` with the knockout text. Any
  // result other than 'won' counts as not winning.
  return knockoutResult ? (
    <Winners isWinner={knockoutResult === 'won'} />
  ) : (
    <Completed isKnockout={isKnockout} />
  );
}

function Completed({ isKnockout }: { isKnockout: boolean }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(isKnockout ? textKeys.knockoutCompleted : textKeys.quizCompleted);
  useAnnouncement(text);
  return (
    <GrowIn testID="play.end" style={styles.result}>
      <LottieView source={animations.successTick} style={styles.tick} />
      <AppText style={styles.verdict}>{text}</AppText>
    </GrowIn>
  );
}

function Winners({ isWinner }: { isWinner: boolean }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [large, small] = isWinner
    ? [textKeys.congratulations, textKeys.youAreOneOfThem]
    : [textKeys.unfortunately, textKeys.youCouldNotAbleToShineToday];
  // For those who did not win this is `false`, which React Native skips in a style array, so the
  // last two lines go without the `good` style.
  const ink = isWinner && styles.good;
  const texts = [textKeys.weGotOurKnockoutWinners, large, small].map(translationFn);
  // Joined into one string, so that the three lines are announced together and in the order shown.
  useAnnouncement(texts.join(' '));
  return (
    <GrowIn testID="play.end" style={styles.result}>
      <AppText style={[styles.verdict, styles.good]}>{texts[0]}</AppText>
      <AppText style={[styles.verdict, styles.cheer, ink]}>{texts[1]}</AppText>
      <AppText style={[styles.verdict, ink]}>{texts[2]}</AppText>
    </GrowIn>
  );
}
