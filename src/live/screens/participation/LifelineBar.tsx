/*
 * Decides which buttons stand under a question: lifelines, the submit button or both. The choice
 * follows from the kind of task and from whether the player has picked something in a question
 * with several answers. The bar keeps no state of its own; presses go to `selectLifeLine` and
 * `submitResponse`, and the next props bring the new look.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { Lifeline } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { hasSeveralAnswers } from '../../rules/answering';
import type { LifelineInfo } from '../../rules/mcqConfig';
import type { QuestionInPlay } from '../../rules/questionInPlay';

type Props = {
  question: QuestionInPlay;
  /** The time for answers is over. */
  isRevealed: boolean;
  /**
   * The label is the React key of a button and the value handed to `selectLifeLine`, so it must be
   * unique in the list.
   */
  lifelines: readonly LifelineInfo[];
  selectLifeLine: (label: Lifeline) => void;
  submitResponse: () => void;
};

/** The help that a player can take, and what finishes an answer of several parts. */
export const LifelineBar = memo(function LifelineBar(props: Props) {
  const { question, isRevealed, lifelines, selectLifeLine, submitResponse } = props;
  const styles = barStyles(useColors());
  const isChoice = question.task.kind === 'choice';
  // Turns true with the first pick and false again if the last pick is taken back, whereupon the
  // lifelines return in place of the submit button.
  const hasPicks = hasSeveralAnswers(question) && question.selectedOptionIds.length > 0;
  // A choice question offers the whole list until there are picks. Other kinds of task keep just
  // 'flip_the_question': out of three lifelines including that one, one button remains, with the
  // submit button beside it from the start.
  const offered = hasPicks
    ? []
    : lifelines.filter(({ label }) => isChoice || label === 'flip_the_question');
  // A choice question with a single answer gets no submit button here. Where the button is drawn,
  // it can be pressed until the question is answered or revealed; the lifelines depend on their
  // own `isDisabled` and `isLocked` instead.
  return (
    <View style={styles.bar}>
      {offered.map((lifeline) => (
        <LifelineButton
          key={lifeline.label}
          lifeline={lifeline}
          onPress={() => selectLifeLine(lifeline.label)}
        />
      ))}
      {hasPicks || !isChoice ? (
        <SubmitButton isOpen={!question.isAnswered && !isRevealed} onPress={submitResponse} />
      ) : null}
    </View>
  );
});

type ButtonProps = { lifeline: LifelineInfo; onPress: () => void };

function LifelineButton({ lifeline, onPress }: ButtonProps) {
  const { label, text, amount, isDisabled, isLocked } = lifeline;
  const colors = useColors();
  const styles = barStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Both states block the press and take the closed colours. A lifeline that is merely locked
  // shows the lock at full opacity; a disabled one is faded and has no lock, even if it is locked
  // too. The price appears on open buttons whose amount is not 0.
  const isClosed = isDisabled || isLocked;
  return (
    <Tappable
      testID={`play.lifeline.${label}`}
      disabled={isClosed}
      onPress={onPress}
      style={[styles.button, isClosed && styles.closedButton, isDisabled && styles.usedButton]}
    >
      {isLocked && !isDisabled ? (
        <Icon name="lock" size={16} color={colors.nonAdaptiveLightGrayTransparent} />
      ) : null}
      <AppText style={[styles.text, isClosed && styles.closedText]}>{translationFn(text)}</AppText>
      {isClosed || amount === 0 ? null : (
        <View style={styles.price}>
          <Picture source={generalImages.icZelk} style={styles.coin} />
          <AppText style={styles.amount}>{amount}</AppText>
        </View>
      )}
    </Tappable>
  );
}

/**
 * When closed it keeps its place and is dimmed, so the bar does not change its layout after an
 * answer.
 */
function SubmitButton({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const styles = barStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID="play.submit"
      disabled={!isOpen}
      onPress={onPress}
      style={[styles.button, styles.submit, !isOpen && styles.closedSubmit]}
    >
      <AppText style={styles.submitText}>{translationFn(textKeys.submit)}</AppText>
    </Tappable>
  );
}

/**
 * `flex` shares out the width: beside one lifeline (1) the submit button (2) takes two thirds of
 * what the gap leaves, and alone it fills the bar.
 */
const barStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', gap: 10, height: 54 },
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      borderRadius: 18,
      borderBottomWidth: 4,
      borderColor: colors.nonAdaptableMidnightBlue,
      backgroundColor: colors.nonAdaptiveAmethystPurple,
    },
    closedButton: { backgroundColor: colors.nonAdaptableMidnightBlue },
    usedButton: { opacity: 0.55 },
    text: { fontFamily: 'Urbanist-ExtraBold', fontSize: 16, color: colors.nonAdaptableLightText },
    closedText: { color: colors.nonAdaptiveLightGrayTransparent },
    price: { flexDirection: 'row', alignItems: 'center', gap: 3 },
    coin: { width: 16, height: 16 },
    amount: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.shadesGoldYellow },
    submit: { flex: 2, backgroundColor: colors.shadesGoldYellow },
    closedSubmit: { opacity: 0.45 },
    submitText: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 18,
      color: colors.nonAdaptableDarkText,
    },
  }),
);
