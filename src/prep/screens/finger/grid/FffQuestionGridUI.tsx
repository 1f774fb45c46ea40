/*
 * Draws a level's questions as a scrolling list under a line of progress. Whether there are
 * questions decides between the list and AbsentState, which gets the phase and the retry. A press
 * travels from a row back to the caller as a place in the list, and isSolved decides both the
 * count and the look of each row.
 */
import { StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { PageScroll } from '@/widgets/page/PageScroll';
import { Tappable } from '@/widgets/Tappable';
import { isSolved, type FffQuestion } from '../../../rules/fingerQuestion';

type Props = {
  quizLevel: number;
  /**
   * Undefined means there is no list to show yet. An empty array still counts as a list, and gives
   * a progress of 0/0.
   */
  questions?: readonly FffQuestion[];
  phase: LoadedPhase;
  onRetry: () => void;
  /**
   * Takes the place in the list, from 0: pressing the row marked Q3 gives 2.
   */
  onQuestionPress: (index: number) => void;
};

export function FffQuestionGridUI(props: Props) {
  const { quizLevel, questions, phase, onRetry, onQuestionPress } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <GamePage header={{ gameName: `${translationFn(textKeys.set)} ${quizLevel}` }}>
      {questions ? (
        <PageScroll contentContainerStyle={styles.content}>
          <AppText
            testID="finger.progress"
            style={[textStyles(colors).subHeadlineBold, { color: colors.nonAdaptableLightText }]}
          >
            {`${questions.filter(isSolved).length}/${questions.length} ${translationFn(textKeys.completed)}`}
          </AppText>
          {questions.map((question, index) => (
            <QuestionRow
              key={question.questionId}
              question={question}
              number={index + 1}
              onPress={() => onQuestionPress(index)}
            />
          ))}
        </PageScroll>
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

/** In letters. Longer questions are cut here, and can be read whole in the quiz. */
const LONGEST = 120;

/**
 * A text of exactly 120 letters stays whole. One of 121 becomes its first 120 and three dots, 123
 * in all, so the result can be longer than the limit.
 */
const shorten = (text: string) => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text);

/**
 * The number counts from 1, as it is shown to the player and used in the test ID.
 */
type RowProps = { question: FffQuestion; number: number; onPress: () => void };

function QuestionRow({ question, number, onPress }: RowProps) {
  const { translationFn } = useCustomTranslation();
  const isDone = isSolved(question);
  // Used for both the visible text and the spoken label, so a long question is cut in both. The
  // label adds the word for completed, since the tick is only a picture.
  const text = `Q${number}. ${shorten(question.questionString)}`;
  return (
    <Tappable
      testID={`finger.question.${number}`}
      label={isDone ? `${text} ${translationFn(textKeys.completed)}` : text}
      onPress={onPress}
      style={[styles.row, isDone && styles.solvedRow]}
    >
      <AppText style={[styles.question, isDone && styles.solved]}>{text}</AppText>
      {isDone ? <Picture source={generalImages.icTick} style={styles.tick} /> : null}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  absent: { flex: 1 },
  content: { gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#3A6FE0',
    backgroundColor: '#12295E',
  },
  solvedRow: { borderColor: '#3C5560', backgroundColor: '#1E2D34' },
  question: { flex: 1, fontFamily: 'Urbanist-SemiBold', fontSize: 17, color: '#FFFFFF' },
  // It can still be read.
  solved: { opacity: 0.7 },
  tick: { width: 30, height: 30 },
});
