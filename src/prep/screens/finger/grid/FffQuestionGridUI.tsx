import { ScrollView, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { OnDark, useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { PracticeGamesHeader } from '@/quiz/parts/ladder/PracticeGamesHeader';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { isSolved, type FffQuestion } from '../../../rules/fingerQuestion';

type Props = {
  quizLevel: number;
  questions?: readonly FffQuestion[];
  phase: LoadedPhase;
  onRetry: () => void;
  onQuestionPress: (index: number) => void;
};

export function FffQuestionGridUI(props: Props) {
  const { quizLevel, questions, phase, onRetry, onQuestionPress } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.screen}>
      <PracticeGamesHeader
        gameName={`${translationFn(textKeys.set)} ${quizLevel}`}
        headerColor="#1E1E1E"
      />
      {questions ? (
        <ScrollView contentContainerStyle={styles.content}>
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
        </ScrollView>
      ) : (
        <OnDark>
          <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
        </OnDark>
      )}
    </View>
  );
}

/** Longer questions go on in the quiz. */
const LONGEST = 120;

const shorten = (text: string) => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text);

type RowProps = { question: FffQuestion; number: number; onPress: () => void };

function QuestionRow({ question, number, onPress }: RowProps) {
  const { translationFn } = useCustomTranslation();
  const isDone = isSolved(question);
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
  screen: { flex: 1, backgroundColor: '#131F24' },
  absent: { flex: 1 },
  content: { ...column, padding: 16, gap: 12 },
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
