/*
 * Switches a live quiz between its question stage and a plain page for when there is nothing to
 * answer. The stage stays mounted under a hidden Activity, filled with a blank question until a
 * real one comes; its state survives while it is hidden, but its effects are torn down and start
 * again on showing. Within the stage the card and the options take the fresh question, while the
 * score bar, the count boxes and the lifelines take a copy that may lag a frame behind. The review
 * sheet and the session sheet lie beside both, so they can open whichever of the two is showing.
 */
import { Activity, memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { useColors } from '@/core/theme/useColors';
import { BottomSheet } from '@/widgets/BottomSheet';
import { Celebration } from '@/widgets/Celebration';
import { FaintCircles } from '@/widgets/FaintCircles';
import { Page } from '@/widgets/page/Page';
import { blankQuestion } from '../../parts/play/blankQuestion';
import { CutOff } from '../../parts/play/CutOff';
import { LifelineBar } from '../../parts/play/LifelineBar';
import { PlayColumn } from '../../parts/play/PlayColumn';
import { PlayHeader } from '../../parts/play/PlayHeader';
import { QuestionCountBoxes } from '../../parts/play/QuestionCountBoxes';
import { SessionSheet } from '../../parts/play/SessionSheet';
import { ReviewAndRating } from '../../parts/review/ReviewAndRating';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { Play } from '../../services/play/play';
import { OptionsPane } from './OptionsPane';
import { OwnResult } from './OwnResult';
import type { PlayProps } from './playProps';
import { QuestionCardArea } from './QuestionCardArea';
import { ScoreBar } from './ScoreBar';
import { WithoutQuestion } from './WithoutQuestion';

/** Made once, so that it is never drawn again. */
const ground = <FaintCircles />;

/** A live quiz while it is played. It is built before the first question, which only has to fill it in. */
export function PrizedQuizParticipationUI(props: PlayProps) {
  const { stage, question } = props.play;
  // A question may still be held when the player is out, so the stage has the last word: either of
  // these two hides it. The stage 'ended' is not among them, because the result is drawn on the
  // same card.
  const isOut = stage === 'wasKnockedOut' || stage === 'missed';
  const isOpen = question !== undefined && !isOut;
  return (
    <>
      <Activity mode={isOpen ? 'visible' : 'hidden'}>
        <Stage {...props} question={question ?? blankQuestion} />
      </Activity>
      {isOpen ? null : (
        <WithoutQuestion
          stage={stage}
          isKnockout={props.quiz.mcqType === 'knockout'}
          leave={props.actions.discontinueParticipationOnDevice}
        />
      )}
      <Overlays
        session={props.play.session}
        quiz={props.quiz}
        actions={props.actions}
        bottomSheetModalRef={props.bottomSheetModalRef}
        route={props.route}
      />
    </>
  );
}

/**
 * The question is required here, unlike in the play itself, so nothing below has to ask whether
 * there is one yet.
 */
type StageProps = PlayProps & { question: QuestionInPlay };

/** The question and its answers are on the screen first, a frame before what stands around them. */
const useAround = ({ play, question, lifelines }: StageProps) =>
  useAfterPaint(useMemo(() => ({ play, question, lifelines }), [lifelines, play, question]));

function Stage(props: StageProps) {
  const { question, play, actions, quiz, userId } = props;
  const { nonAdaptiveVividPurple: backgroundColor } = useColors();
  // Play, question and lifelines travel in one memoised object, so they change together, and a
  // redraw for another reason, such as a new balance, does not count as news. Mixing a value from
  // here with a fresh one could pair the old question with the new index.
  const around = useAround(props);
  // Taken from the late copy, so that the score bar, which is keyed by the late index and start
  // time, does not run for a question it has not been given yet. The options get the fresh phase
  // instead.
  const isRunning = around.play.phase === 'answering';
  // Taken from the fresh play: the result replaces lifelines and options at once, and the last
  // score is hidden in the same draw.
  const hasEnded = play.stage === 'ended';
  return (
    <Page isGame testID="play" style={{ backgroundColor }}>
      {ground}
      <PlayColumn
        head={
          <>
            <PlayHeader
              zelkBalance={props.zelkBalance}
              lifelineCount={props.lifelineCount}
              isMute={props.isMute}
              muteUnmuteBackgroundSound={actions.muteUnmuteBackgroundSound}
            />
            <View style={hasEnded && styles.unseen}>
              <ScoreBar
                key={`${around.play.questionIndex} ${around.question.times.startsAt}`}
                getScore={props.getScore}
                isRunning={isRunning}
                answeredScore={around.question.answeredScore}
              />
            </View>
            <QuestionCountBoxes
              questionCount={around.play.questionCount}
              questionIndex={around.play.questionIndex}
            />
          </>
        }
        card={
          <QuestionCardArea
            question={question}
            play={play}
            actions={actions}
            quiz={quiz}
            userId={userId}
          />
        }
        notice={play.isCutOff ? <CutOff /> : null}
      >
        {hasEnded ? (
          play.outcome && <OwnResult {...play.outcome} />
        ) : (
          <>
            <View style={styles.lifelinePlace}>
              <LifelineBar
                question={around.question}
                isRevealed={!isRunning}
                lifelines={around.lifelines}
                selectLifeLine={actions.selectLifeLine}
                submitResponse={actions.submitResponse}
              />
            </View>
            <OptionsPane
              question={question}
              phase={play.phase}
              participationMetrics={play.participationMetrics}
              isKnockout={quiz.mcqType === 'knockout'}
              actions={actions}
            />
          </>
        )}
      </PlayColumn>
      {hasEnded && hasWon(play) ? <Celebration /> : null}
    </Page>
  );
}

/**
 * Either sign is enough: a knockout can be won without an outcome at hand, and a prize counts as
 * soon as it is defined, even if its value were 0.
 */
const hasWon = ({ knockoutResult, outcome }: Play) =>
  outcome?.prize !== undefined || knockoutResult === 'won';

/**
 * Of the whole play only the session is let in. Passing the play itself would redraw the sheets
 * with each change of phase or count.
 */
type OverlaysProps = Pick<PlayProps, 'quiz' | 'actions' | 'bottomSheetModalRef' | 'route'> &
  Pick<PlayProps['play'], 'session'>;

/**
 * The memo compares the five props by identity, so it helps only as long as the quiz, the actions,
 * the ref and the route stay the same objects between draws.
 */
const Overlays = memo(function Overlays(props: OverlaysProps) {
  const { session, quiz, actions, bottomSheetModalRef, route } = props;
  return (
    <>
      <BottomSheet bottomSheetRef={bottomSheetModalRef} enableManualClose>
        <ReviewAndRating
          mcqId={quiz._id}
          mcqTitle={quiz.title}
          bottomSheetRef={bottomSheetModalRef}
          onReviewRatingBSClose={actions.onReviewRatingBSClose}
          route={route}
        />
      </BottomSheet>
      <SessionSheet
        session={session}
        leave={actions.discontinueParticipationOnDevice}
        goOnHere={actions.continueParticipationOnNewDevice}
      />
    </>
  );
});

/**
 * Opacity hides the score bar yet keeps its room, so the head does not change its height when the
 * quiz ends.
 */
const styles = StyleSheet.create({
  // The score of the last question would be taken for the result.
  unseen: { opacity: 0 },
  lifelinePlace: { height: 46 },
});
