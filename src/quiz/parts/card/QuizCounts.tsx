/*
 * Tells in one line how many people a quiz has, with a SlotBar above it while registration is
 * limited and the quiz is not over. useCounts picks the words, and an empty text from it leaves
 * out the line with its icon.
 */
import { StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { SlotBar } from './SlotBar';

type Props = { quiz: Mcq; isOver: boolean };

/** Who has taken part; before it is over, who is registered. */
export function QuizCounts({ quiz, isOver }: Props) {
  const colors = useColors();
  const { captionRegular, labelsSecondary } = textStyles(colors);
  const text = useCounts(quiz, isOver);
  return (
    <>
      {quiz.isRegistrationLimited && !isOver ? <SlotBar quiz={quiz} /> : null}
      {text ? (
        <View style={styles.counts}>
          <Icon name="people" size={16} color={colors.labelsSecondary} />
          <AppText style={[captionRegular, labelsSecondary, styles.count]}>{text}</AppText>
        </View>
      ) : null}
    </>
  );
}

/**
 * The order of the checks matters: a quiz that is over tells its participants even if its
 * registration was limited.
 */
function useCounts(quiz: Mcq, isOver: boolean) {
  const { translationFn } = useCustomTranslation();
  const { registrationCount = 0, participantCount = 0, maxAllowedRegistrations = 0 } = quiz;
  const { participated, registered, placeholderSlotsFilledOfPlaceholder } = textKeys;
  if (isOver)
    return participantCount > 0 ? `${participantCount} ${translationFn(participated)}` : '';
  // Shown at zero as well, unlike the other two counts. With 12 registered and 50 allowed, the
  // text is filled with 12 and 50.
  if (quiz.isRegistrationLimited)
    return formatString(translationFn(placeholderSlotsFilledOfPlaceholder), {
      filledSlots: registrationCount,
      totalSlots: maxAllowedRegistrations,
    });
  // Nobody registered gives an empty text, so no line is drawn.
  return registrationCount > 0 ? `${registrationCount} ${translationFn(registered)}` : '';
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { flexShrink: 1 },
});
