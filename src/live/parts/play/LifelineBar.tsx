/*
 * Draws the row with the lifelines on offer, the submit button, or both. Which of them appear
 * follows from the kind of task and from whether a question with several answers already has
 * picks. Both parts report through callbacks and keep no state, so the bar changes only with its
 * props and the theme.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Lifeline } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { hasSeveralAnswers } from '../../rules/answering';
import type { LifelineInfo } from '../../rules/mcqConfig';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { LifelineButton } from './LifelineButton';

type Props = {
  question: QuestionInPlay;
  /** The time for answers is over. */
  isRevealed: boolean;
  lifelines: readonly LifelineInfo[];
  selectLifeLine: (label: Lifeline) => void;
  submitResponse: () => void;
};

/** The help that a player can take, and what finishes an answer of several parts. */
export const LifelineBar = memo(function LifelineBar(props: Props) {
  const { question, isRevealed, lifelines, selectLifeLine, submitResponse } = props;
  const styles = barStyles(useColors());
  const isChoice = question.task.kind === 'choice';
  // Both conditions matter: in a choice with a single answer, a selected option neither hides the
  // lifelines nor brings up the submit button.
  const hasPicks = hasSeveralAnswers(question) && question.selectedOptionIds.length > 0;
  // With picks the belt makes way for the submit button. Otherwise a choice offers the whole list,
  // and another kind of task, such as a jumble, keeps flip_the_question alone.
  const offered = hasPicks
    ? []
    : lifelines.filter(({ label }) => isChoice || label === 'flip_the_question');
  // A choice without picks shows only the belt, and one with picks only the submit button. Other
  // tasks show the submit button from the start, with the belt beside it if a lifeline is left
  // after the filter.
  return (
    <View style={styles.bar}>
      {offered.length > 0 ? (
        <View style={styles.belt}>
          {offered.map((lifeline, at) => (
            <LifelineButton
              key={lifeline.label}
              lifeline={lifeline}
              isFirst={at === 0}
              onPress={selectLifeLine}
            />
          ))}
        </View>
      ) : null}
      {hasPicks || !isChoice ? (
        <SubmitButton isOpen={!question.isAnswered && !isRevealed} onPress={submitResponse} />
      ) : null}
    </View>
  );
});

/**
 * The bar works out isOpen. A closed button stays in its place, dimmed and disabled, so the row
 * does not change its layout when the time is over.
 */
function SubmitButton({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const styles = barStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID="play.submit"
      disabled={!isOpen}
      onPress={onPress}
      style={[styles.submit, !isOpen && styles.closedSubmit]}
    >
      <AppText style={styles.submitText}>{translationFn(textKeys.submit)}</AppText>
    </Tappable>
  );
}

/**
 * Beside the belt the submit button gets two thirds: a bar 310 wide has 300 left after the gap,
 * 100 for the belt and 200 for the button. Alone, either one fills the row.
 */
const barStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: { flex: 1, flexDirection: 'row', gap: 10 },
    // All on one ground, so that nobody takes them for answers.
    belt: {
      flex: 1,
      flexDirection: 'row',
      borderRadius: 23,
      backgroundColor: colors.nonAdaptiveAmethystPurple,
    },
    submit: {
      flex: 2,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 23,
      borderBottomWidth: 4,
      borderColor: colors.nonAdaptableMidnightBlue,
      backgroundColor: colors.shadesGoldYellow,
    },
    closedSubmit: { opacity: 0.45 },
    submitText: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 18,
      color: colors.nonAdaptableDarkText,
    },
  }),
);
