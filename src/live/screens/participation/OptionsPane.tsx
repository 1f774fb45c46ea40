import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useCustomTranslation } from '@/texts/translation';
import { AppText } from '@/widgets/AppText';
import { AnswerOptions } from '../../parts/play/AnswerOptions';
import { TurnIn } from '../../parts/play/TurnIn';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { getSelectionHint } from '../../rules/selectionHint';
import { ParticipationMetricsTiles } from './ParticipationMetricsTiles';
import type { PlayProps } from './playProps';

type Props = Pick<PlayProps, 'quiz' | 'play' | 'actions'> & { question: QuestionInPlay };

/** The answers; after the result how the others have done. */
export function OptionsPane({ question, quiz, play, actions }: Props) {
  const { phase, participationMetrics } = play;
  const isRevealed = phase !== 'answering';
  if (isRevealed && phase !== 'result' && participationMetrics) {
    const isKnockout = quiz.mcqType === 'knockout';
    return (
      <View style={styles.pane}>
        <ParticipationMetricsTiles metrics={participationMetrics} isKnockout={isKnockout} />
      </View>
    );
  }
  const { questionId } = question.question;
  const options = (
    <AnswerOptions
      key={questionId}
      question={question}
      isRevealed={isRevealed}
      selectOption={actions.selectOption}
      selectJumbleWord={actions.selectJumbleWord}
      selectNumber={actions.selectNumber}
      moveOption={actions.moveOption}
      openImageViewerModel={actions.openImageViewerModel}
      closeImageViewerModel={actions.closeImageViewerModel}
    />
  );
  return (
    <View style={styles.pane}>
      <Hint question={question} isRevealed={isRevealed} />
      {question.flippedWithQuestionId ? (
        <TurnIn key={questionId} style={styles.options}>
          {options}
        </TurnIn>
      ) : (
        <View style={styles.options}>{options}</View>
      )}
    </View>
  );
}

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
  pane: { height: 336 },
  hint: {
    height: 24,
    fontFamily: 'Urbanist-SemiBold',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  options: { flex: 1 },
});
