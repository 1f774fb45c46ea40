/*
 * Tells the player how the question went, in one of three faces tested in this order: not
 * answered, wrong, correct. A knockout quiz words the last two as leaving or moving on, and shows
 * no points, while other quizzes add the points gained.
 */
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GrowIn } from '../../parts/play/GrowIn';
import { isCorrectResponse, type QuestionInPlay } from '../../rules/questionInPlay';
import { cardStyles } from './cardStyles';

type Props = { question: QuestionInPlay; isKnockout: boolean };

/** What has become of the player's answer. */
export function ResultFace({ question, isKnockout }: Props) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // This has to come first: without it, a player who gave no answer would be judged by the check
  // for a right one. The wording is the same for knockout quizzes.
  if (!question.isAnswered) {
    return (
      <GrowIn testID="play.timesUp" style={styles.result}>
        <AppText style={[styles.verdict, styles.bad, styles.large]}>
          {translationFn(textKeys.timesUp)}
        </AppText>
      </GrowIn>
    );
  }
  if (!isCorrectResponse(question)) {
    const verdict = isKnockout ? textKeys.youAreKnockedOut : textKeys.wrongAnswer;
    return (
      <GrowIn testID="play.wrong" style={styles.result}>
        <LottieView source={animations.wrong} style={styles.animation} />
        <AppText style={[styles.verdict, styles.bad]}>{translationFn(verdict)}</AppText>
      </GrowIn>
    );
  }
  // Outside a knockout the points follow below. Until the answer phase is 'counted' a single space
  // keeps the line's height; then a score of 740 reads "+740", and a missing one "+0".
  const verdict = isKnockout ? textKeys.youAreMovingToNextRound : textKeys.correctAnswer;
  return (
    <GrowIn testID="play.correct" style={styles.result}>
      <LottieView source={animations.correct} style={styles.animation} />
      <AppText style={styles.verdict}>{translationFn(verdict)}</AppText>
      {isKnockout ? null : (
        <AppText testID="play.gain" style={styles.gain}>
          {/* Its place is there before the service has counted it. */}
          {question.answerPhase === 'counted' ? `+${question.answeredScore ?? 0}` : ' '}
        </AppText>
      )}
    </GrowIn>
  );
}
