import { useWindowDimensions, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { sentenceCase } from '@/core/kit/text';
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

/** The card: the question, its result, the leaderboard, and at last the end of the quiz. */
export function QuestionCardArea({ question, ...props }: Props) {
  const { selectedLifeline } = question;
  const styles = cardStyles(useColors());
  const lifeline = mcqConfig.lifelines.find(({ label }) => label === selectedLifeline);
  const isHelped = lifeline && props.play.stage === 'playing' && props.play.phase !== 'leaderboard';
  return (
    <View style={[styles.card, isHelped && styles.helpedCard]}>
      <GridGround />
      {isHelped ? (
        <View testID="play.usedLifeline" style={styles.tag}>
          <AppText style={styles.tagText}>{sentenceCase(lifeline.text)}</AppText>
        </View>
      ) : null}
      <Face question={question} {...props} />
    </View>
  );
}

function Face({ question, quiz, play, actions, userId }: Props) {
  const styles = cardStyles(useColors());
  const isLow = useWindowDimensions().height < 700;
  const isKnockout = quiz.mcqType === 'knockout';
  const { questionId, answerExplanation } = question.question;
  if (play.stage === 'ended') {
    const { knockoutWinnersIds } = play;
    return (
      <EndFace isKnockout={isKnockout} knockoutWinnersIds={knockoutWinnersIds} userId={userId} />
    );
  }
  if (play.phase === 'result') return <ResultFace question={question} isKnockout={isKnockout} />;
  if (play.phase !== 'answering') {
    return (
      <LeaderboardExplanationCard
        key={questionId}
        currentLeaderboard={play.currentLeaderboard}
        answerExplanation={answerExplanation}
        userId={userId}
      />
    );
  }
  const Frame = question.flippedWithQuestionId ? TurnIn : View;
  return (
    <Frame key={questionId} style={styles.face}>
      <QuestionCard question={question.question} times={question.times} isLow={isLow}>
        {question.task.kind === 'jumble' ? (
          <JumbleAnswerSlots
            question={question}
            task={question.task}
            resetSelectedJumbleWordSequence={actions.resetSelectedJumbleWordSequence}
          />
        ) : null}
      </QuestionCard>
      {isLow ? null : <AnsweredCount count={play.totalUserAnsweredCount} />}
    </Frame>
  );
}
