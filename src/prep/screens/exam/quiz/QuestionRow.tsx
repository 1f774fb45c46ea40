/*
 * Draws the strip above a question: its number, what a right answer gains and a wrong one costs, a
 * bookmark toggle and a button that opens the palette. It holds no state of its own. What it shows
 * comes from the exam state and the question, and both buttons call the run, whose new state
 * reaches the row again through the props.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { getStatus, isMarked } from '../../../rules/answerSheet';
import type { ExamQuestion } from '../../../rules/examRecords';
import type { ExamRun, ExamState } from '../../../services/exam/examRun';
import { MarksChip } from '../MarksChip';

type Props = { run: ExamRun; exam: ExamState; question: ExamQuestion };

/** The question's number and marks, its bookmark, and the way to all questions. */
export function QuestionRow({ run, exam, question }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Read from the sheet and not kept here, so the bookmark changes only once the sheet has
  // changed.
  const hasMark = isMarked(getStatus(exam.sheet, question.questionId));
  const tool = { buttonSize: 44, iconSizePercent: 60 };
  // The index counts from 0, so index 0 reads "Q 1.". A question without negativeMarking falls
  // back to 0 and reads -0, not -undefined.
  return (
    <View style={styles.row}>
      <AppText testID="exam.number" style={textStyles(colors).headlineBold}>
        {`Q ${exam.index + 1}.`}
      </AppText>
      <MarksChip isGood text={`+${question.marks}`} />
      <MarksChip text={`-${question.negativeMarking ?? 0}`} />
      <View style={styles.gap} />
      <ImageButton
        {...tool}
        testID="exam.mark"
        label={translationFn(hasMark ? textKeys.review : textKeys.bookmarkToRevisit)}
        imageSource={<Icon name={hasMark ? 'bookmark' : 'bookmarkBorder'} />}
        tintColor={hasMark ? colors.labelsOrange : colors.iconsPrimary}
        onPress={run.toggleMark}
      />
      <ImageButton
        {...tool}
        testID="exam.palette"
        label={translationFn(textKeys.questionPalette)}
        imageSource={<Icon name="description" />}
        tintColor={colors.iconsPrimary}
        onPress={() => run.showPalette(true)}
      />
    </View>
  );
}

/**
 * column is spread first, so the values named after it win over its own. The empty gap view takes
 * the free width and pushes the two buttons to the far end.
 */
const styles = StyleSheet.create({
  row: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  gap: { flex: 1 },
});
