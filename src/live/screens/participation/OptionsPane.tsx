import { Activity, memo, useDeferredValue } from 'react';
import { View } from 'react-native';
import type { AnswerActions } from '../../parts/play/AnswerOptions';
import { AnswerPane } from '../../parts/play/AnswerPane';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { Play } from '../../services/play/play';
import { ParticipationMetricsTiles } from './ParticipationMetricsTiles';

type Props = Pick<Play, 'phase' | 'participationMetrics'> & {
  question: QuestionInPlay;
  isKnockout: boolean;
  actions: AnswerActions;
};

/**
 * The answers; after the result how the others have done. The answers stay built while they are
 * hidden, so that the next question only has to change their texts.
 */
export const OptionsPane = memo(function OptionsPane(props: Props) {
  const { question, phase, participationMetrics, isKnockout, actions } = props;
  // 'over' lasts until the next question is there.
  const isBoardTime = phase === 'leaderboard' || phase === 'over';
  // Drawn bit by bit after the leaderboard itself, so that nothing stutters.
  const mayHaveTiles = useDeferredValue(isBoardTime && participationMetrics !== undefined);
  const hasTiles = mayHaveTiles && isBoardTime;
  return (
    <View style={{ flex: 1 }}>
      {hasTiles ? (
        <ParticipationMetricsTiles metrics={participationMetrics} isKnockout={isKnockout} />
      ) : null}
      <Activity mode={hasTiles ? 'hidden' : 'visible'}>
        <AnswerPane question={question} isRevealed={phase !== 'answering'} actions={actions} />
      </Activity>
    </View>
  );
});
