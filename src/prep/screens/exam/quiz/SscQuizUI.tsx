/*
 * Draws the page of a running test: a bar with the clock and the submit button, the question with
 * its options, and the steps below. The phase chooses between three bodies: the notice that time
 * is up, a wait for the result, and the question itself. Nothing is kept here; presses go to the
 * run, and the state it changes comes back as props. The submit button in the bar hands nothing
 * in, it only asks the run to show the summary.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SpokenText } from '@/widgets/SpokenText';
import type { ExamQuestion } from '../../../rules/examRecords';
import type { ExamRun, ExamState } from '../../../services/exam/examRun';
import type { Paper } from '../../../services/exam/papers';
import { ExamClock } from './ExamClock';
import { ExamOptions } from './ExamOptions';
import { QuestionRow } from './QuestionRow';
import { TimesUp } from './TimesUp';

/**
 * Shared by the page and by Steps, which gets the whole set plus the question on show.
 */
export type QuizProps = {
  run: ExamRun;
  exam: ExamState;
  questions: readonly ExamQuestion[];
  quizLevel: number;
  paper: Paper;
  onBackPress: () => void;
};

export function SscQuizUI(props: QuizProps) {
  const { run, exam, questions, quizLevel, paper, onBackPress } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Needs a list that is not empty and an index inside it, because the fields of the question are
  // read below without a check.
  const question = questions[exam.index];
  const isTimeUp = exam.phase === 'timeUp';
  // False again once the result is there. The question is then drawn until the owner moves on to
  // the scores, which may take a while if another screen has the focus.
  const isAwaited = exam.phase === 'over' && !exam.result;
  // Steps goes away together with the question, so there is no moving on while none is shown.
  // During the wait for the result onRetry is given onBackPress, so a retry there leaves the test
  // and sends nothing again. The question's id is the key of the scroll view: a new question
  // mounts a new one, which starts at the top and not where the last one was scrolled to.
  return (
    <Page
      bar={{
        title: `${translationFn(textKeys.level)} ${quizLevel}: ${translationFn(paper.name)}`,
        onBackPress,
        customBottomComponent: (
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
        ),
      }}
      foot={isTimeUp || isAwaited ? null : <Steps {...props} question={question} />}
    >
      {isTimeUp ? (
        <TimesUp />
      ) : isAwaited ? (
        <AbsentState phase="loading" onRetry={onBackPress} style={styles.absent} />
      ) : (
        <PageBody scrollsInside>
          <QuestionRow run={run} exam={exam} question={question} />
          <PageScroll key={question.questionId} contentContainerStyle={styles.content}>
            <SpokenText
              role="heading"
              testID="exam.question"
              style={[textStyles(colors).headlineSemiBold, styles.question]}
            >
              {question.questionString}
            </SpokenText>
            <ExamOptions run={run} exam={exam} question={question} />
          </PageScroll>
        </PageBody>
      )}
    </Page>
  );
}

/** Previous and next. On the first and the last question one is missing, and the other keeps its place. */
function Steps({ run, exam, questions, question }: QuizProps & { question: ExamQuestion }) {
  const { translationFn } = useCustomTranslation();
  const { index, picks, busy } = exam;
  const isLast = index === questions.length - 1;
  // Compared with undefined and not tested for truth, so a pick of 0 would count as a pick too.
  const hasPick = picks[question.questionId] !== undefined;
  const [save, and, next] = [textKeys.save, textKeys.and, textKeys.next].map(translationFn);
  // With 5 questions, index 0 has no previous button. Index 4 without a pick has no next button,
  // as there is nothing to save and nowhere to go; with a pick the button stays and its title is
  // just save. Before the last question the title is save and next with a pick, and next without
  // one. isBusy looks for the id of this question, so a save still running for another one does
  // not show here.
  return (
    <PageFoot>
      {index > 0 ? (
        <PrimaryButton
          testID="exam.previous"
          look="outlined"
          title={translationFn(textKeys.previous)}
          onPress={run.goBack}
        />
      ) : (
        <View />
      )}
      {hasPick || !isLast ? (
        <PrimaryButton
          testID="exam.next"
          isBusy={busy.includes(question.questionId)}
          title={hasPick ? (isLast ? save : `${save} ${and} ${next}`) : next}
          onPress={() => void run.goOn()}
        />
      ) : (
        <View />
      )}
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  absent: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  submit: { minWidth: 110 },
  content: { paddingTop: 16, gap: 16 },
  question: { lineHeight: 26 },
});
