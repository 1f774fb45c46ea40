import { ScrollView, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import type { ExamQuestion } from '../../../rules/examRecords';
import type { ExamRun, ExamState } from '../../../services/exam/examRun';
import type { Paper } from '../../../services/exam/papers';
import { ExamClock } from './ExamClock';
import { ExamOptions } from './ExamOptions';
import { QuestionRow } from './QuestionRow';
import { TimesUp } from './TimesUp';

export type QuizProps = {
  run: ExamRun;
  exam: ExamState;
  questions: readonly ExamQuestion[];
  quizLevel: number;
  paper: Paper;
  onBackPress: () => void;
};

/** What the bar takes, with the clock in it. */
const BAR = 110;

export function SscQuizUI(props: QuizProps) {
  const { run, exam, questions, quizLevel, paper, onBackPress } = props;
  const colors = useColors();
  const styles = quizStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { top, bottom } = useInsets();
  const question = questions[exam.index];
  return (
    <View style={[styles.screen, { paddingTop: BAR + top }]}>
      <TopBar
        title={`${translationFn(textKeys.level)} ${quizLevel}: ${translationFn(paper.name)}`}
        onBackPress={onBackPress}
        customBottomComponent={
          <View style={styles.tools}>
            <ExamClock seconds={run.seconds} />
            <PrimaryButton
              testID="exam.submit"
              size="small"
              disabled={exam.phase !== 'open'}
              title={translationFn(textKeys.submit)}
              onPress={() => run.showSummary(true)}
              style={styles.submit}
            />
          </View>
        }
      />
      {exam.phase === 'timeUp' ? (
        <TimesUp />
      ) : (
        <>
          <QuestionRow run={run} exam={exam} question={question} />
          <ScrollView
            key={question.questionId}
            style={styles.body}
            contentContainerStyle={styles.content}
          >
            <AppText
              role="heading"
              testID="exam.question"
              style={[textStyles(colors).headlineSemiBold, styles.question]}
            >
              {question.questionString}
            </AppText>
            <ExamOptions run={run} exam={exam} question={question} />
          </ScrollView>
          <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
            <Steps {...props} question={question} />
          </View>
        </>
      )}
    </View>
  );
}

function Steps({ run, exam, questions, question }: QuizProps & { question: ExamQuestion }) {
  const styles = quizStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { index, picks, busy } = exam;
  const isLast = index === questions.length - 1;
  const hasPick = picks[question.questionId] !== undefined;
  const [save, and, next] = [textKeys.save, textKeys.and, textKeys.next].map(translationFn);
  return (
    <>
      {index > 0 ? (
        <PrimaryButton
          testID="exam.previous"
          look="outlined"
          title={translationFn(textKeys.previous)}
          onPress={run.goBack}
          style={styles.step}
        />
      ) : (
        <View style={styles.step} />
      )}
      {hasPick || !isLast ? (
        <PrimaryButton
          testID="exam.next"
          isBusy={busy.includes(question.questionId)}
          title={hasPick ? (isLast ? save : `${save} ${and} ${next}`) : next}
          onPress={() => void run.goOn()}
          style={styles.step}
        />
      ) : (
        <View style={styles.step} />
      )}
    </>
  );
}

const quizStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    tools: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    submit: { minWidth: 110 },
    body: { flex: 1 },
    content: { ...column, padding: 16, gap: 16 },
    question: { lineHeight: 26 },
    foot: {
      ...column,
      flexDirection: 'row',
      gap: 12,
      paddingTop: 12,
      paddingHorizontal: 16,
    },
    step: { flex: 1 },
  }),
);
