/*
 * Picks one of three faces for the result: time is up, wrong or correct. The order of the checks
 * matters, because a missing answer is dealt with before right and wrong are told apart. Each face
 * shows its verdict and also announces it. The two faces for a lost question announce the solution
 * as well, which they do not draw.
 */
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { GrowIn } from './GrowIn';
import { isCorrectResponse, type QuestionInPlay } from '../../rules/questionInPlay';
import { getSolutionText } from '../../rules/solution';
import { cardStyles } from './cardStyles';

type Props = { question: QuestionInPlay; isKnockout: boolean };

/** What has become of the player's answer. */
export function ResultFace({ question, isKnockout }: Props) {
  // Comes before the knockout check, so a player who did not answer sees that time is up in a
  // knockout too.
  if (!question.isAnswered) return <TimesUp solution={getSolutionText(question)} />;
  if (!isCorrectResponse(question)) {
    const verdict = isKnockout ? textKeys.youAreKnockedOut : textKeys.wrongAnswer;
    return <Wrong verdict={verdict} solution={getSolutionText(question)} />;
  }
  // A knockout shows no points, so `gain` is left out and its row is not drawn.
  if (isKnockout) return <Correct verdict={textKeys.youAreMovingToNextRound} />;
  // A counted answer without a score shows "+0"; one worth 850 shows "+850".
  const { answerPhase, answeredScore = 0 } = question;
  // Keeps its place empty until the service has counted the answer.
  const gain = answerPhase === 'counted' ? `+${answeredScore}` : ' ';
  return <Correct verdict={textKeys.correctAnswer} gain={gain} />;
}

/**
 * A `gain` of one blank still counts as text, so its row is drawn and holds its height until the
 * points arrive.
 */
function Correct({ verdict, gain = '' }: { verdict: TextKey; gain?: string }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(verdict);
  useAnnouncement(text);
  // Trimmed, so that the blank which keeps the place is not handed on as something to say.
  useAnnouncement(gain.trim());
  return (
    <GrowIn testID="play.correct" style={styles.result}>
      <LottieView source={animations.correct} style={styles.animation} />
      <AppText style={styles.verdict}>{text}</AppText>
      {gain ? (
        <AppText testID="play.gain" style={styles.gain}>
          {gain}
        </AppText>
      ) : null}
    </GrowIn>
  );
}

/** On the screen the right answer is green. */
function useSolutionAnnouncement(solution: string) {
  const { translationFn } = useCustomTranslation();
  // Without a solution the label is left off too, so no "correct answer" is announced with nothing
  // after it.
  useAnnouncement(solution && `${translationFn(textKeys.correctAnswer)}: ${solution}`);
}

function Wrong({ verdict, solution }: { verdict: TextKey; solution: string }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(verdict);
  useAnnouncement(text);
  useSolutionAnnouncement(solution);
  return (
    <GrowIn testID="play.wrong" style={styles.result}>
      <LottieView source={animations.wrong} style={styles.animation} />
      <AppText style={[styles.verdict, styles.bad]}>{text}</AppText>
    </GrowIn>
  );
}

function TimesUp({ solution }: { solution: string }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(textKeys.timesUp);
  useAnnouncement(text);
  useSolutionAnnouncement(solution);
  return (
    <GrowIn testID="play.timesUp" style={styles.result}>
      <AppText style={[styles.verdict, styles.bad, styles.large]}>{text}</AppText>
    </GrowIn>
  );
}
