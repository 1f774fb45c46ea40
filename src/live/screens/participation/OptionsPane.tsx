import { Activity, memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { AnswerOptions } from '../../parts/play/AnswerOptions';
import { TurnIn } from '../../parts/play/TurnIn';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { getSelectionHint } from '../../rules/selectionHint';
import { ParticipationMetricsTiles } from './ParticipationMetricsTiles';
import type { PlayProps } from './playProps';

type Props = Pick<PlayProps, 'quiz' | 'play' | 'actions'> & { question: QuestionInPlay };

/**
 * The answers; after the result how the others have done. The answers stay built while they are
 * hidden, so that the next question only has to change their texts.
 */
export const OptionsPane = memo(function OptionsPane({ question, quiz, play, actions }: Props) {
  const { phase, participationMetrics, stage } = play;
  const isRevealed = phase !== 'answering';
  // Until the next question is there.
  const isBoardTime = phase === 'leaderboard' || phase === 'over' || stage === 'ended';
  // Drawn bit by bit after the leaderboard itself, so that nothing stutters.
  const mayHaveTiles = useDeferredValue(isBoardTime && participationMetrics !== undefined);
  const hasTiles = mayHaveTiles && isBoardTime;
  const Frame = question.flippedWithQuestionId ? TurnIn : View;
  return (
    <View style={styles.pane}>
      {hasTiles ? (
        <ParticipationMetricsTiles
          metrics={participationMetrics}
          isKnockout={quiz.mcqType === 'knockout'}
        />
      ) : null}
      <Activity mode={hasTiles ? 'hidden' : 'visible'}>
        <Hint question={question} isRevealed={isRevealed} />
        <Frame style={styles.options}>
          <AnswerOptions
            question={question}
            isRevealed={isRevealed}
            selectOption={actions.selectOption}
            selectJumbleWord={actions.selectJumbleWord}
            selectNumber={actions.selectNumber}
            moveOption={actions.moveOption}
          />
        </Frame>
      </Activity>
    </View>
  );
});

/** Its place stays when there is nothing to say. */
function Hint({ question, isRevealed }: { question: QuestionInPlay; isRevealed: boolean }) {
  const { nonAdaptableLightText: color } = useColors();
  const { translationFn } = useCustomTranslation();
  const hint = isRevealed ? undefined : getSelectionHint(question);
  return (
    <AppText testID="play.hint" style={[styles.hint, { color }]}>
      {translationFn(hint)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  hint: {
    height: 18,
    fontFamily: 'Urbanist-SemiBold',
    fontSize: 13.5,
    lineHeight: 17,
    textAlign: 'center',
  },
  options: { flex: 1 },
});
