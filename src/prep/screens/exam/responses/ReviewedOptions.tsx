/*
 * Lists the options of a question with their letters, marking the right ones in green and the
 * wrongly chosen ones in red. The right options come from the question and the chosen ones from
 * the response, and both are matched to an option by optionId. An option in neither list stays
 * plain.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import type { ExamQuestion, ExamResponse } from '../../../rules/examRecords';
import { getLetter } from '../../../rules/fingerQuestion';

type Props = { question: ExamQuestion; response?: ExamResponse };

/** Says which one is right, and which one the player took for it. */
export function ReviewedOptions({ question, response }: Props) {
  const colors = useColors();
  const styles = optionStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { options, correctOptions = [] } = question;
  // Without a response, or without a selection in it, nothing counts as chosen and only the right
  // options are marked.
  const { userSelectedOptions = [] } = response ?? {};
  // The keys are also the names of styles in optionStyles, so one look picks the words, the icon
  // and the box together. as const keeps the icon names as literal types instead of plain strings.
  const marks = {
    right: { name: textKeys.correctAnswer, icon: 'checkCircle', color: colors.labelsGreen },
    wrong: { name: textKeys.wrongAnswer, icon: 'close', color: colors.labelsRed },
  } as const;
  // The place counts from 0 and is turned into the letter by getLetter, while the test id counts
  // from 1.
  return options.map(({ optionId, optionString }, place) => {
    const isIn = (list: readonly { optionId: Id }[]) =>
      list.some((option) => option.optionId === optionId);
    // Being right is asked first, so an option that is both correct and chosen shows as right, not
    // as wrong. If B is correct and the player took C, B is marked right, C is marked wrong, and
    // the others get no mark.
    const look = isIn(correctOptions) ? 'right' : isIn(userSelectedOptions) ? 'wrong' : undefined;
    // Undefined for a plain option, which then has neither a second line nor an icon.
    const mark = look && marks[look];
    return (
      <View
        key={optionId}
        testID={`responses.option.${place + 1}`}
        style={[styles.option, look && styles[look]]}
      >
        <View style={styles.words}>
          <AppText style={text.subHeadlineSemiBold}>
            {`${getLetter(place)}. ${optionString}`}
          </AppText>
          {mark ? (
            <AppText style={[text.captionSemiBold, { color: mark.color }]}>
              {translationFn(mark.name)}
            </AppText>
          ) : null}
        </View>
        {mark ? <Icon name={mark.icon} size={20} color={mark.color} /> : null}
      </View>
    );
  });
}

/**
 * right and wrong are applied after option and replace only its border colour and background. The
 * border width stays the same, so a mark does not change the size of the frame.
 */
const optionStyles = stylesFor((colors) =>
  StyleSheet.create({
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: 48,
      paddingHorizontal: 14,
      paddingVertical: 8,
      borderRadius: 12,
      borderWidth: 1.5,
      borderColor: colors.separatorNonOpaque,
    },
    words: { flex: 1, gap: 2 },
    right: { borderColor: colors.shadesGreen, backgroundColor: 'rgba(52, 199, 89, 0.12)' },
    wrong: { borderColor: colors.shadesRed, backgroundColor: 'rgba(255, 69, 58, 0.12)' },
  }),
);
