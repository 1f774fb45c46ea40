/*
 * Asks for a last look before the test is handed in: a popup with a count for each status, a
 * submit button and one button to get out. While the test is being sent the way out is shut. If
 * useIsLate finds that the sending takes too long, it opens again, but then leads out of the test
 * and not back to it. The sheet is only read here, and what the buttons do is left to the owner's
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLate } from '@/core/kit/useIsLate';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import {
  countStatuses,
  isMarked,
  type AnswerSheet,
  type AnswerStatus,
} from '../../../rules/answerSheet';
import type { ExamQuestion } from '../../../rules/examRecords';
import { statusLooks } from './statusLooks';

type Props = {
  /** On its way to the service. */
  isSending: boolean;
  questions: readonly ExamQuestion[];
  sheet: AnswerSheet;
  onSubmit: () => void;
  /**
   * Back to the test, with nothing handed in.
   */
  onClose: () => void;
  /** Out of the test, which is handed in all the same. */
  onLeave: () => void;
};

/**
 * The order of the boxes in the summary. The type refuses an unknown status but does not notice a
 * missing one, so a new status has to be added here by hand or it gets no box.
 */
const order: readonly AnswerStatus[] = [
  'answered',
  'answered_and_review',
  'not_answered',
  'not_visited',
  'review',
];

/** What has been done in the test, before it is handed in. */
export function SscSubmitConfirmationModal(props: Props & { isVisible: boolean }) {
  const { isVisible, isSending, onClose, onLeave } = props;
  const { translationFn } = useCustomTranslation();
  const isLate = useIsLate(isSending);
  // At rest the button goes back to the test; once the sending is late it leaves the test, and its
  // title changes from cancel to go back along with it.
  const close = isLate ? onLeave : onClose;
  // False only while sending and not yet late. Then the button is disabled and onBack is
  // undefined, so the summary cannot be dismissed in the middle of a normal submit.
  const canClose = isLate || !isSending;
  // Both onBack and the button use close and canClose, so the two ways out always do the same.
  return (
    <Popup
      testID="summary"
      isVisible={isVisible}
      onBack={canClose ? close : undefined}
      style={styles.card}
    >
      <Summary {...props} />
      <PrimaryButton
        testID="summary.cancel"
        look="outlined"
        disabled={!canClose}
        title={translationFn(isLate ? textKeys.goBack : textKeys.cancel)}
        onPress={close}
        style={styles.close}
      />
    </Popup>
  );
}

function Summary({ isSending, questions, sheet, onSubmit }: Props) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const ids = questions.map(({ questionId }) => questionId);
  // Each box shows its count against the whole test: 3 answered questions out of 10 read 3 / 10.
  const counts = countStatuses(sheet, ids);
  // The submit button stays busy for as long as isSending holds, also when the sending is late;
  // only the other button changes then.
  return (
    <View style={styles.content}>
      <AppText role="heading" style={[text.largeHeadlineBold, styles.centred]}>
        {translationFn(textKeys.testSummary)}
      </AppText>
      <AppText style={[text.bodyMedium, styles.centred]}>
        {translationFn(textKeys.recheckAndSubmit)}
      </AppText>
      <View style={styles.boxes}>
        {order.map((status) => (
          <StatBox key={status} status={status} text={`${counts[status]} / ${questions.length}`} />
        ))}
      </View>
      <PrimaryButton
        testID="summary.submit"
        color="#FF9500"
        isBusy={isSending}
        title={translationFn(textKeys.submit)}
        onPress={onSubmit}
      />
    </View>
  );
}

function StatBox({ status, text }: { status: AnswerStatus; text: string }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Orange goes to the two statuses that hold an answer, so a question that is only marked for
  // review stays grey. The bookmark is a separate matter and is decided by isMarked.
  const hasAnswer = status === 'answered' || status === 'answered_and_review';
  const color = hasAnswer ? colors.labelsOrange : colors.labelsPrimary;
  const borderColor = hasAnswer ? '#FF9500' : '#999999';
  return (
    <View testID={`summary.${status}`} style={[styles.box, { borderColor }]}>
      <AppText style={[textStyles(colors).headlineBold, { color }]}>{text}</AppText>
      <AppText style={[textStyles(colors).captionSemiBold, styles.centred]}>
        {translationFn(statusLooks[status].label)}
      </AppText>
      {isMarked(status) ? (
        <View style={styles.badge}>
          <Icon name="bookmark" size={20} color="#EB1E1E" />
        </View>
      ) : null}
    </View>
  );
}

/**
 * A basis of 47% leaves room for two boxes and the gap between them, so the five statuses make
 * rows of 2, 2 and 1, with the last one centred. The badge is taken out of the flow and sticks out
 * over the top edge, so it does not shift the words.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderStyle: 'dashed', borderColor: '#B0B0B0' },
  content: { gap: 12 },
  close: { marginTop: 12 },
  centred: { textAlign: 'center' },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  box: {
    flexBasis: '47%',
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 6,
    borderWidth: 1.5,
    borderRadius: 12,
  },
  badge: { position: 'absolute', top: -5, right: 4 },
});
