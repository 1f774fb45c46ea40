import { Activity, memo, useDeferredValue } from 'react';
import { View } from 'react-native';
import { AnswerPane } from '../../parts/play/AnswerPane';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { ParticipationMetricsTiles } from './ParticipationMetricsTiles';
import type { PlayProps } from './playProps';

type Props = Pick<PlayProps, 'quiz' | 'play' | 'actions'> & { question: QuestionInPlay };

/**
 * The answers; after the result how the others have done. The answers stay built while they are
 * hidden, so that the next question only has to change their texts.
 */
export const OptionsPane = memo(function OptionsPane({ question, quiz, play, actions }: Props) {
  const { phase, participationMetrics, stage } = play;
  // Until the next question is there.
  const isBoardTime = phase === 'leaderboard' || phase === 'over' || stage === 'ended';
  // Drawn bit by bit after the leaderboard itself, so that nothing stutters.
  const mayHaveTiles = useDeferredValue(isBoardTime && participationMetrics !== undefined);
  const hasTiles = mayHaveTiles && isBoardTime;
  return (
    <View style={{ flex: 1 }}>
      {hasTiles ? (
        <ParticipationMetricsTiles
          metrics={participationMetrics}
          isKnockout={quiz.mcqType === 'knockout'}
        />
      ) : null}
      <Activity mode={hasTiles ? 'hidden' : 'visible'}>
        <AnswerPane question={question} isRevealed={phase !== 'answering'} actions={actions} />
      </Activity>
    </View>
  );
});
