/*
 * Lays out a duel while it is played. The outer component keeps Stage mounted behind an Activity
 * and shows a waiting page until play has a question; the session sheet lies beside both. Stage
 * reads from play.phase whether answers are still open, and from that decides what the scoreboard,
 * card, lifeline bar and answers may reveal. It changes nothing itself: what the player does goes
 * out through actions.
 */
import { Activity, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AnswerPane } from '@/live/parts/play/AnswerPane';
import { blankQuestion } from '@/live/parts/play/blankQuestion';
import { CutOff } from '@/live/parts/play/CutOff';
import { LifelineBar } from '@/live/parts/play/LifelineBar';
import { PlayColumn } from '@/live/parts/play/PlayColumn';
import { PlayHeader } from '@/live/parts/play/PlayHeader';
import { SessionSheet } from '@/live/parts/play/SessionSheet';
import type { QuestionInPlay } from '@/live/rules/questionInPlay';
import type { Play } from '@/live/services/play/play';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Page } from '@/widgets/page/Page';
import { DuelCardArea } from './DuelCardArea';
import type { DuelPlayProps } from './duelPlayProps';
import { Scoreboard } from './Scoreboard';
import { TimerBorder } from './TimerBorder';

/** A duel while it is played. It is built before the first question, which only has to fill it in. */
export function ChallengeQuizParticipationUI(props: DuelPlayProps) {
  const { play, actions, isResultMissing } = props;
  // Without a question the page says loading, and turns to gone only when the stage is missed and
  // the result is missing as well. Either of the two alone keeps it loading.
  const { question, stage, session } = play;
  // Activity hides Stage without unmounting it, so the first question only brings new props to a
  // tree that is already built. While it is hidden React keeps the effects of that tree switched
  // off. The blank question spares Stage a check for undefined.
  return (
    <>
      <Activity mode={question ? 'visible' : 'hidden'}>
        <Stage {...props} question={question ?? blankQuestion} />
      </Activity>
      {question ? null : (
        <Page>
          <AbsentState
            phase={stage === 'missed' && isResultMissing ? 'gone' : 'loading'}
            onRetry={actions.leave}
            onLeave={actions.leave}
            style={styles.waiting}
          />
        </Page>
      )}
      <SessionSheet
        session={session}
        leave={actions.leave}
        goOnHere={actions.continueParticipationOnNewDevice}
      />
    </>
  );
}

function Stage(props: DuelPlayProps & { question: QuestionInPlay }) {
  const { question, play, actions, getScore, sides, userId } = props;
  const colors = useColors();
  // True in the answering phase alone. Its opposite serves as isRevealed for the lifeline bar and
  // the answers.
  const isRunning = play.phase === 'answering';
  // Undefined as long as no answer of the opponent is known. The lifeline in it goes to the
  // scoreboard at once; only the choice waits until the question is closed.
  const news = play.opponentQuestionAnsweredInfo;
  // Nobody copies: the other one's choice shows once there is nothing left to choose.
  const isClosed = question.isAnswered || !isRunning;
  // Undefined means that there is nothing to show yet; an empty list means that the opponent is
  // done but chose nothing. News with the options a and c gives both ids once the question is
  // closed. The memo keeps one object between renders, so AnswerPane doesn't get a new rival each
  // time.
  const rival = useMemo(
    () =>
      isClosed && news
        ? {
            photo: sides.other.photo,
            optionIds: news.selectedOptions?.map(({ optionId }) => optionId) ?? [],
          }
        : undefined,
    [isClosed, news, sides],
  );
  // The score goes down as the function getScore, not as a number, so Stage itself need not render
  // while it runs: Scoreboard and TimerBorder follow it on their own. Once the duel has ended the
  // lifeline bar goes, but its place of 46 stays, so the answers below don't move up.
  return (
    <Page isGame testID="play">
      <GradientBackground
        direction={90}
        colors={[colors.nonAdaptableDarkBrown, colors.nonAdaptableExtraDarkBrown]}
        style={StyleSheet.absoluteFill}
      />
      <FaintCircles />
      <PlayColumn
        head={
          <>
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
          </>
        }
        card={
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
        }
        notice={play.isCutOff ? <CutOff /> : null}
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
      </PlayColumn>
    </Page>
  );
}

type CounterProps = Pick<Play, 'questionIndex' | 'questionCount'>;

/**
 * The index counts from zero and players count from one: index 0 of 5 reads 1/5, in the text as
 * well as for screen readers.
 */
function Counter({ questionIndex, questionCount }: CounterProps) {
  const { nonAdaptableLightText: color } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <AppText
      testID="play.progress"
      numberOfLines={1}
      role="progressbar"
      aria-valuenow={questionIndex + 1}
      aria-valuemax={questionCount}
      style={[styles.counter, { color }]}
    >
      {`${translationFn(textKeys.question)} ${questionIndex + 1}/${questionCount}`}
    </AppText>
  );
}

/**
 * These need no theme, so one plain sheet is enough; the counter adds its colour when it is drawn.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1 },
  lifelinePlace: { height: 46 },
  counter: { fontFamily: 'Urbanist-Bold', fontSize: 14 },
});
