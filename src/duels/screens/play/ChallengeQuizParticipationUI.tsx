import { Activity, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AnswerPane } from '@/live/parts/play/AnswerPane';
import { blankQuestion } from '@/live/parts/play/blankQuestion';
import { CutOff } from '@/live/parts/play/CutOff';
import { LifelineBar } from '@/live/parts/play/LifelineBar';
import { PlayHeader } from '@/live/parts/play/PlayHeader';
import { SessionSheet } from '@/live/parts/play/SessionSheet';
import type { QuestionInPlay } from '@/live/rules/questionInPlay';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { GradientBackground } from '@/widgets/GradientBackground';
import { useFoot } from '@/widgets/layers/useFoot';
import { DuelCardArea } from './DuelCardArea';
import type { DuelPlayProps } from './duelPlayProps';
import { playStyles } from './playStyles';
import { Scoreboard } from './Scoreboard';
import { TimerBorder } from './TimerBorder';

/** The stage on which a duel is played. It stands before the first question, which only fills it in. */
export function ChallengeQuizParticipationUI(props: DuelPlayProps) {
  const { play, actions, isResultMissing } = props;
  const { question, stage, session } = play;
  const styles = playStyles(useColors());
  return (
    <>
      <Activity mode={question ? 'visible' : 'hidden'}>
        <Stage {...props} question={question ?? blankQuestion} />
      </Activity>
      {question ? null : (
        <AbsentState
          phase={stage === 'missed' && isResultMissing ? 'gone' : 'loading'}
          onRetry={actions.leave}
          onLeave={actions.leave}
          style={styles.waiting}
        />
      )}
      <SessionSheet
        session={session}
        leave={actions.leave}
        goOnHere={actions.continueParticipationOnNewDevice}
      />
    </>
  );
}

/** Of the screen's height. */
const CARD_SHARE = 0.38;

function Stage(props: DuelPlayProps & { question: QuestionInPlay }) {
  const { question, play, actions, getScore, sides, userId } = props;
  const { top, bottom } = useInsets();
  const height = useWindowDimensions().height - top - bottom;
  const isShort = height < 700;
  const edge = isShort ? 6 : 12;
  const colors = useColors();
  const styles = playStyles(colors);
  const isRunning = play.phase === 'answering';
  const news = play.opponentQuestionAnsweredInfo;
  // Nobody copies: the other one's choice shows once there is nothing left to choose.
  const isClosed = question.isAnswered || !isRunning;
  const rival = useMemo(
    () =>
      isClosed && news
        ? {
            photo: sides.other.photo,
            optionIds: news.selectedOptions.map(({ optionId }) => optionId),
          }
        : undefined,
    [isClosed, news, sides],
  );
  return (
    <GradientBackground
      testID="play"
      direction={90}
      colors={[colors.nonAdaptableDarkBrown, colors.nonAdaptableExtraDarkBrown]}
      style={[styles.screen, { paddingTop: top + edge, paddingBottom: bottom + edge }]}
    >
      <FaintCircles />
      <View style={[styles.column, isShort && styles.shortColumn]}>
        <PlayHeader
          zelkBalance={props.zelkBalance}
          lifelineCount={props.lifelineCount}
          isMute={props.isMute}
          muteUnmuteBackgroundSound={actions.muteUnmuteBackgroundSound}
        >
          <Counter questionIndex={play.questionIndex} questionCount={play.questionCount} />
        </PlayHeader>
        <Scoreboard
          sides={sides}
          userScore={play.userScore}
          opponentScore={play.opponentScore}
          userLifeline={question.selectedLifeline}
          opponentLifeline={news?.redeemedLifeLine}
          getScore={getScore}
          isRunning={isRunning}
          answeredScore={question.answeredScore}
        />
        <View style={[styles.cardPlace, { flexBasis: height * CARD_SHARE }]}>
          <TimerBorder getScore={getScore} isRunning={isRunning}>
            <DuelCardArea
              question={question}
              play={play}
              userId={userId}
              isResultMissing={props.isResultMissing}
              leave={actions.leave}
              resetSelectedJumbleWordSequence={actions.resetSelectedJumbleWordSequence}
            />
          </TimerBorder>
        </View>
        <View
          onLayout={useFoot(edge + bottom)}
          style={[styles.answerPlace, isShort && styles.shortColumn]}
        >
          <View style={styles.lifelinePlace}>
            {play.stage === 'ended' ? null : (
              <LifelineBar
                question={question}
                isRevealed={!isRunning}
                lifelines={props.lifelines}
                selectLifeLine={actions.selectLifeLine}
                submitResponse={actions.submitResponse}
              />
            )}
          </View>
          <AnswerPane question={question} isRevealed={!isRunning} actions={actions} rival={rival} />
        </View>
        {play.isCutOff ? <CutOff /> : null}
      </View>
    </GradientBackground>
  );
}

function Counter({
  questionIndex,
  questionCount,
}: {
  questionIndex: number;
  questionCount: number;
}) {
  const styles = playStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <AppText
      testID="play.progress"
      role="progressbar"
      aria-valuenow={questionIndex + 1}
      aria-valuemax={questionCount}
      style={styles.counter}
    >
      {`${translationFn(textKeys.question)} ${questionIndex + 1}/${questionCount}`}
    </AppText>
  );
}
