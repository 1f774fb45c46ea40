/*
 * Picks what the card shows from the stage and phase of play: the question while answers are open,
 * then its result, then the bars, and a closing message once the stage is ended. The stage
 * outranks the phase. For the bars, findStanding gathers the scores from play and question and
 * passes them to getStanding.
 */
import { Activity, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { cardStyles } from '@/live/parts/play/cardStyles';
import { GrowIn } from '@/live/parts/play/GrowIn';
import { LifelineTag } from '@/live/parts/play/LifelineTag';
import { QuestionFace } from '@/live/parts/play/QuestionFace';
import { ResultFace } from '@/live/parts/play/ResultFace';
import { isCorrectResponse, type QuestionInPlay } from '@/live/rules/questionInPlay';
import type { Play } from '@/live/services/play/play';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { getStanding } from '../../rules/standing';
import { BarGraph } from './BarGraph';

type Props = {
  question: QuestionInPlay;
  play: Play;
  userId: string;
  isResultMissing: boolean;
  /**
   * Reaches a button only when the duel has ended and its result is missing.
   */
  leave: () => void;
  resetSelectedJumbleWordSequence: () => void;
};

/** The card: the question, its result, who leads, and at last the end of the duel. */
export const DuelCardArea = memo(function DuelCardArea(props: Props) {
  const { question, play, userId, isResultMissing, leave } = props;
  const { phase, stage } = play;
  // Each face below checks this first, so an ended duel whose phase is still result shows the
  // closing message alone.
  const hasEnded = stage === 'ended';
  const isAnswering = !hasEnded && phase === 'answering';
  // The tag of the lifeline stays for the question and its result, and is gone when the bars come.
  const isHelped = isAnswering || (!hasEnded && phase === 'result');
  // The question is only hidden between rounds, so its tree is kept for the next one. The other
  // faces are mounted when their turn comes and removed after it.
  return (
    <View style={styles.area}>
      {isHelped && question.selectedLifeline ? (
        <LifelineTag label={question.selectedLifeline} />
      ) : null}
      <Activity mode={isAnswering ? 'visible' : 'hidden'}>
        <QuestionFace
          question={question}
          answeredCount={play.totalUserAnsweredCount}
          resetSelectedJumbleWordSequence={props.resetSelectedJumbleWordSequence}
        />
      </Activity>
      {!hasEnded && phase === 'result' ? (
        <ResultFace question={question} isKnockout={false} />
      ) : null}
      {!hasEnded && (phase === 'leaderboard' || phase === 'over') ? (
        <BarGraph standing={findStanding(play, question, userId)} />
      ) : null}
      {hasEnded ? <Completed leave={isResultMissing ? leave : undefined} /> : null}
    </View>
  );
});

/**
 * Only a correct answer gains: one with an answeredScore of 70 gives 70, a wrong or absent one
 * gives 0, and so does a correct one without a score. The opponent's total stays undefined until
 * there is news of an answer.
 */
const findStanding = (play: Play, question: QuestionInPlay, userId: string) =>
  getStanding(play.currentLeaderboard, userId, {
    gain: question.isAnswered && isCorrectResponse(question) ? (question.answeredScore ?? 0) : 0,
    userScore: play.userScore,
    opponentScore: play.opponentScore,
    opponentTotal: play.opponentQuestionAnsweredInfo?.score,
  });

/** Until the result comes, which opens by itself. */
function Completed({ leave }: { leave?: () => void }) {
  const card = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // One text is both shown and announced, so the two can't drift apart.
  const text = `${translationFn(textKeys.challenge)} ${translationFn(textKeys.completed)}`;
  useAnnouncement(text);
  // Without leave there is no button, and the player simply waits for the result.
  return (
    <View testID="play.end" style={card.result}>
      <GrowIn style={styles.completed}>
        <LottieView source={animations.successTick} style={styles.tick} />
        <AppText style={card.verdict}>{text}</AppText>
      </GrowIn>
      {leave ? (
        <PrimaryButton testID="duel.leave" title={translationFn(textKeys.goBack)} onPress={leave} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  completed: { alignItems: 'center' },
  tick: { width: 150, height: 150 },
});
