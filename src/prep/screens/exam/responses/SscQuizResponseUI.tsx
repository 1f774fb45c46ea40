/*
 * Shows one question of a finished test for review: its number, the marks it brought, the options
 * with right and wrong marked, and the explanation. Paging is steered from outside: the buttons in
 * the foot ask for the page before or after through onPageChange, and the owner passes the new
 * page and question back in. Without a question the absent state with its retry fills the body,
 * while the bar and the foot stay.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { ExamQuestion, ExamResponse, ExamResult } from '../../../rules/examRecords';
import { MarksChip } from '../MarksChip';
import { useTestTitle } from '../useTestTitle';
import { ReviewedOptions } from './ReviewedOptions';

type Props = {
  test: Pick<ExamResult, 'quizType' | 'quizLevel'>;
  phase: LoadedPhase;
  question?: ExamQuestion;
  /** Absent for a question that was left out. */
  response?: ExamResponse;
  /** From 0. */
  page: number;
  /**
   * The number of questions, which sets the last page: 10 questions end at page 9.
   */
  total: number;
  onRetry: () => void;
  onPageChange: (page: number) => void;
  onBackPress: () => void;
};

export function SscQuizResponseUI(props: Props) {
  const { test, phase, question, page, total, onRetry, onPageChange, onBackPress } = props;
  const { translationFn } = useCustomTranslation();
  const { title } = useTestTitle(test);
  // Previous stops at page 0 and next at total - 1, so the page asked for stays inside the list.
  // With a total of 0 both are disabled, since page 0 is not below -1. The page is the key of the
  // scroll view, so another question mounts a new one and starts at its top.
  return (
    <Page
      bar={{ title, onBackPress }}
      foot={
        <PageFoot>
          <PrimaryButton
            testID="responses.previous"
            look="outlined"
            disabled={page === 0}
            title={translationFn(textKeys.previous)}
            onPress={() => onPageChange(page - 1)}
          />
          <PrimaryButton
            testID="responses.next"
            color="#FF9500"
            disabled={page >= total - 1}
            title={translationFn(textKeys.next)}
            onPress={() => onPageChange(page + 1)}
          />
        </PageFoot>
      }
    >
      {question ? (
        <PageScroll key={page} contentContainerStyle={styles.content}>
          <Review {...props} question={question} />
        </PageScroll>
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </Page>
  );
}

function Review({ question, response, page }: Props & { question: ExamQuestion }) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Without a response the marks count as 0 and isAnswerCorrect stays undefined.
  const { marksScored = 0, isAnswerCorrect } = response ?? {};
  // Zero marks show no chip. Marks of 2 read +2, while marks of -0.5 read -0.5, because String
  // brings the minus sign itself. isGood follows isAnswerCorrect and not the sign of the marks.
  return (
    <>
      <View style={styles.row}>
        <AppText testID="responses.number" style={text.largeHeadlineBold}>{`Q${page + 1}`}</AppText>
        {marksScored === 0 ? null : (
          <MarksChip
            isGood={isAnswerCorrect}
            text={marksScored > 0 ? `+${marksScored}` : String(marksScored)}
          />
        )}
      </View>
      <Heading text={translationFn(textKeys.question)} />
      <AppText style={[text.subHeadlineSemiBold, styles.text]}>{question.questionString}</AppText>
      <Heading text={translationFn(textKeys.options)} />
      <ReviewedOptions question={question} response={response} />
      <Heading text={translationFn(textKeys.answerExplanation)} />
      <AppText testID="responses.explanation" style={[text.subHeadlineMedium, styles.text]}>
        {question.answerExplanation}
      </AppText>
    </>
  );
}

/**
 * Gives the parts of a review the same look. It takes text that is already translated, so the
 * lookup is the caller's part.
 */
function Heading({ text }: { text: string }) {
  const colors = useColors();
  return (
    <AppText role="heading" style={[textStyles(colors).bodyBold, { color: colors.labelsOrange }]}>
      {text}
    </AppText>
  );
}

/**
 * The gap in content falls between the options as well, because neither Review nor ReviewedOptions
 * puts a container around what it returns.
 */
const styles = StyleSheet.create({
  absent: { flex: 1 },
  content: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { lineHeight: 24 },
});
