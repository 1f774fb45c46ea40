/*
 * Draws a row of buttons for a quiz, one for each action that `getPracticeActions` gives, in the
 * same order. It keeps no state; a press hands the action to `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useColors } from '@/core/theme/useColors';
import { LookUpButton } from '@/quiz/parts/LookUpButton';
import { textKeys } from '@/texts/textKeys';
import { getPracticeActions, type PracticeAction } from '../rules/practiceQuiz';

type Props = {
  quiz: PracticeQuiz;
  /**
   * The action also serves as key, test id and name of the text, so each one needs an entry in
   * `textKeys`.
   */
  onPress: (action: PracticeAction) => void;
  size?: 'large' | 'small';
};

/** What can be done with the quiz now: play it, go on with it, or see what came of it. */
export function PracticeQuizButtons({ quiz, onPress, size }: Props) {
  // Outlines the `response` button alone.
  const { labelsPrimary } = useColors();
  return (
    <View style={styles.row}>
      {getPracticeActions(quiz).map((action) => (
        <LookUpButton
          key={action}
          testID={`practiceQuiz.${action}`}
          size={size}
          text={textKeys[action]}
          outline={action === 'response' ? labelsPrimary : undefined}
          onPress={() => onPress(action)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
