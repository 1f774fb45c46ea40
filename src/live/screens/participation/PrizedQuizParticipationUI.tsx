import { Activity, memo, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { BottomSheet } from '@/widgets/BottomSheet';
import { Celebration } from '@/widgets/Celebration';
import { FaintCircles } from '@/widgets/FaintCircles';
import { useFoot } from '@/widgets/layers/useFoot';
import { blankQuestion } from '../../parts/play/blankQuestion';
import { CutOff } from '../../parts/play/CutOff';
import { LifelineBar } from '../../parts/play/LifelineBar';
import { PlayHeader } from '../../parts/play/PlayHeader';
import { QuestionCountBoxes } from '../../parts/play/QuestionCountBoxes';
import { SessionSheet } from '../../parts/play/SessionSheet';
import { ReviewAndRating } from '../../parts/review/ReviewAndRating';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { Play } from '../../services/play/play';
import { OptionsPane } from './OptionsPane';
import { participationUIStyles } from './participationUIStyles';
import type { PlayProps } from './playProps';
import { QuestionCardArea } from './QuestionCardArea';
import { ScoreBar } from './ScoreBar';
import { WithoutQuestion } from './WithoutQuestion';

/** The same for ever, so that it is never drawn again. */
const ground = <FaintCircles />;

/** The stage on which a live quiz is played. It stands before the first question, which only fills it in. */
export function PrizedQuizParticipationUI(props: PlayProps) {
  const { stage, question } = props.play;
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

/** Of the screen's height. */
const CARD_SHARE = 0.42;

type StageProps = PlayProps & { question: QuestionInPlay };

/** The question and its answers are on the screen first, a frame before what stands around them. */
const useAround = ({ play, question, lifelines }: StageProps) =>
  useAfterPaint(useMemo(() => ({ play, question, lifelines }), [lifelines, play, question]));

function Stage(props: StageProps) {
  const { question, play, actions, quiz, userId } = props;
  const { top, bottom } = useInsets();
  const height = useWindowDimensions().height - top - bottom;
  const isShort = height < 700;
  const edge = isShort ? 6 : 12;
  const styles = participationUIStyles(useColors());
  const shown = { question, play, actions, quiz };
  const around = useAround(props);
  const isRunning = around.play.phase === 'answering';
  return (
    <View
      testID="play"
      style={[styles.screen, { paddingTop: top + edge, paddingBottom: bottom + edge }]}
    >
      {ground}
      <View style={[styles.column, isShort && styles.shortColumn]}>
        <PlayHeader
          zelkBalance={props.zelkBalance}
          lifelineCount={props.lifelineCount}
          isMute={props.isMute}
          muteUnmuteBackgroundSound={actions.muteUnmuteBackgroundSound}
        />
        <ScoreBar
          key={`${around.play.questionIndex} ${around.question.times.startsAt}`}
          getScore={props.getScore}
          isRunning={isRunning}
          answeredScore={around.question.answeredScore}
        />
        <QuestionCountBoxes
          questionCount={around.play.questionCount}
          questionIndex={around.play.questionIndex}
        />
        <View style={[styles.cardPlace, { flexBasis: height * CARD_SHARE }]}>
          <QuestionCardArea {...shown} userId={userId} />
        </View>
        <View
          onLayout={useFoot(edge + bottom)}
          style={[styles.answerPlace, isShort && styles.shortColumn]}
        >
          <View style={styles.lifelinePlace}>
            {play.stage === 'ended' ? null : (
              <LifelineBar
                question={around.question}
                isRevealed={!isRunning}
                lifelines={around.lifelines}
                selectLifeLine={actions.selectLifeLine}
                submitResponse={actions.submitResponse}
              />
            )}
          </View>
          <OptionsPane {...shown} />
        </View>
        {play.isCutOff ? <CutOff /> : null}
      </View>
      {play.stage === 'ended' && isAmongWinners(play, userId) ? <Celebration /> : null}
    </View>
  );
}

/** Of a knockout only some; every other quiz is worth a party. */
const isAmongWinners = ({ knockoutWinnersIds }: Play, userId: string) =>
  knockoutWinnersIds?.includes(userId) ?? true;

type OverlaysProps = Pick<PlayProps, 'quiz' | 'actions' | 'bottomSheetModalRef' | 'route'> &
  Pick<PlayProps['play'], 'session'>;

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
