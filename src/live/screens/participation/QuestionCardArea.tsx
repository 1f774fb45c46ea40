import { Activity, memo } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { useCustomTranslation } from '@/core/services/translation';
import { AppText } from '@/widgets/AppText';
import { JumbleAnswerSlots } from '../../parts/play/JumbleWords';
import { TurnIn } from '../../parts/play/TurnIn';
import { mcqConfig } from '../../rules/mcqConfig';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { AnsweredCount } from './AnsweredCount';
import { cardStyles } from './cardStyles';
import { EndFace } from './EndFace';
import { GridGround } from './GridGround';
import { LeaderboardExplanationCard } from './LeaderboardExplanationCard';
import type { PlayProps } from './playProps';
import { QuestionCard } from './QuestionCard';
import { ResultFace } from './ResultFace';

type Props = Pick<PlayProps, 'quiz' | 'play' | 'actions' | 'userId'> & { question: QuestionInPlay };

/**
 * The card: the question, its result, the leaderboard, and at last the end of the quiz. Question and
 * leaderboard stay built while they are hidden, so that a new one only has to change its texts.
 */
export const QuestionCardArea = memo(function QuestionCardArea(props: Props) {
  const { question, quiz, play, actions, userId } = props;
  const { stage, phase } = play;
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The leaderboard is made ready for a new question while that one is already being read.
  const { questionId, answerExplanation } = useAfterPaint(question.question);
  const isKnockout = quiz.mcqType === 'knockout';
  const hasEnded = stage === 'ended';
  const hasBoard = !hasEnded && (phase === 'leaderboard' || phase === 'over');
  const lifeline = mcqConfig.lifelines.find(({ label }) => label === question.selectedLifeline);
  const isHelped = lifeline && stage === 'playing' && phase !== 'leaderboard';
  return (
    <View style={[styles.card, isHelped && styles.helpedCard]}>
      <GridGround />
      {isHelped ? (
        <View testID="play.usedLifeline" style={styles.tag}>
          <AppText style={styles.tagText}>{translationFn(lifeline.text)}</AppText>
        </View>
      ) : null}
      <Activity mode={!hasEnded && phase === 'answering' ? 'visible' : 'hidden'}>
        <QuestionFace question={question} play={play} actions={actions} />
      </Activity>
      {!hasEnded && phase === 'result' ? (
        <ResultFace question={question} isKnockout={isKnockout} />
      ) : null}
      <Activity mode={hasBoard ? 'visible' : 'hidden'}>
        <LeaderboardExplanationCard
          key={questionId}
          currentLeaderboard={play.currentLeaderboard}
          answerExplanation={answerExplanation}
          userId={userId}
        />
      </Activity>
      {hasEnded ? (
        <EndFace
          isKnockout={isKnockout}
          knockoutWinnersIds={play.knockoutWinnersIds}
          userId={userId}
          ownRow={play.currentLeaderboard.find(({ userInfo }) => userInfo._id === userId)}
        />
      ) : null}
    </View>
  );
});

function QuestionFace({ question, play, actions }: Pick<Props, 'question' | 'play' | 'actions'>) {
  const styles = cardStyles(useColors());
  const Frame = question.flippedWithQuestionId ? TurnIn : View;
  return (
    <Frame style={styles.face}>
      <QuestionCard question={question.question} times={question.times}>
        {question.task.kind === 'jumble' ? (
          <JumbleAnswerSlots
            question={question}
            task={question.task}
            resetSelectedJumbleWordSequence={actions.resetSelectedJumbleWordSequence}
          />
        ) : null}
      </QuestionCard>
      <AnsweredCount count={play.totalUserAnsweredCount} />
    </Frame>
  );
}
