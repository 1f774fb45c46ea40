import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { getSelectionHint } from '../../rules/selectionHint';
import { AnswerOptions, type AnswerActions } from './AnswerOptions';
import type { Rival } from './TextOptionsList';
import { TurnIn } from './TurnIn';

type Props = {
  question: QuestionInPlay;
  /** The time for answers is over. */
  isRevealed: boolean;
  actions: AnswerActions;
  rival?: Rival;
};

/** The answers, below a line that says how to give them. */
export function AnswerPane({ question, isRevealed, actions, rival }: Props) {
  const Frame = question.flippedWithQuestionId ? TurnIn : View;
  return (
    <>
      <Hint question={question} isRevealed={isRevealed} />
      <Frame style={styles.options}>
        <AnswerOptions
          question={question}
          isRevealed={isRevealed}
          rival={rival}
          selectOption={actions.selectOption}
          selectJumbleWord={actions.selectJumbleWord}
          selectNumber={actions.selectNumber}
          moveOption={actions.moveOption}
        />
      </Frame>
    </>
  );
}

/** An empty line keeps its place, so that the answers do not jump. */
function Hint({ question, isRevealed }: Pick<Props, 'question' | 'isRevealed'>) {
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
  hint: {
    // Two lines on a narrow phone.
    minHeight: 18,
    fontFamily: 'Urbanist-SemiBold',
    fontSize: 13.5,
    lineHeight: 17,
    textAlign: 'center',
  },
  options: { flex: 1 },
});
