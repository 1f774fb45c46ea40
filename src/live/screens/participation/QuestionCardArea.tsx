import { Activity, memo } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useAfterPaint } from '@/core/kit/useAfterPaint';
import { cardStyles } from '../../parts/play/cardStyles';
import { LifelineTag } from '../../parts/play/LifelineTag';
import { QuestionFace } from '../../parts/play/QuestionFace';
import { ResultFace } from '../../parts/play/ResultFace';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { EndFace } from './EndFace';
import { GridGround } from './GridGround';
import { LeaderboardExplanationCard } from './LeaderboardExplanationCard';
import type { PlayProps } from './playProps';

type Props = Pick<PlayProps, 'quiz' | 'play' | 'actions' | 'userId'> & { question: QuestionInPlay };

/**
 * The card: the question, its result, the leaderboard, and at last the end of the quiz. Question and
 * leaderboard stay built while they are hidden, so that a new one only has to change its texts.
 */
export const QuestionCardArea = memo(function QuestionCardArea(props: Props) {
  const { question, quiz, play, actions, userId } = props;
  const { stage, phase } = play;
  const styles = cardStyles(useColors());
  // The leaderboard is made ready for a new question while that one is already being read.
  const { questionId, answerExplanation } = useAfterPaint(question.question);
  const isKnockout = quiz.mcqType === 'knockout';
  const hasEnded = stage === 'ended';
  const hasBoard = !hasEnded && (phase === 'leaderboard' || phase === 'over');
  const lifeline =
    stage === 'playing' && phase !== 'leaderboard' ? question.selectedLifeline : undefined;
  return (
    <View style={[styles.card, lifeline && styles.helpedCard]}>
      <GridGround />
      {lifeline ? <LifelineTag label={lifeline} /> : null}
      <Activity mode={!hasEnded && phase === 'answering' ? 'visible' : 'hidden'}>
        <QuestionFace
          question={question}
          answeredCount={play.totalUserAnsweredCount}
          resetSelectedJumbleWordSequence={actions.resetSelectedJumbleWordSequence}
        />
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
      {hasEnded ? <EndFace isKnockout={isKnockout} knockoutResult={play.knockoutResult} /> : null}
    </View>
  );
});
