import { StyleSheet, View } from 'react-native';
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

/** Green is right; red is what the player took for it. */
export function ReviewedOptions({ question, response }: Props) {
  const colors = useColors();
  const styles = optionStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { options, correctOptions = [] } = question;
  const { userSelectedOptions = [], isAnswerCorrect } = response ?? {};
  return options.map(({ optionId, optionString }, place) => {
    const isRight = correctOptions.some((option) => option.optionId === optionId);
    const isWrong = !isRight && userSelectedOptions.some((option) => option.optionId === optionId);
    const text = `${getLetter(place)}. ${optionString}`;
    const state = isRight ? textKeys.correctAnswer : isWrong ? textKeys.wrongAnswer : undefined;
    return (
      <View
        key={optionId}
        testID={`responses.option.${place + 1}`}
        aria-label={state ? `${text}, ${translationFn(state)}` : text}
        style={[styles.option, isRight && styles.right, isWrong && styles.wrong]}
      >
        <AppText style={[textStyles(colors).subHeadlineSemiBold, styles.text]}>{text}</AppText>
        {isRight && isAnswerCorrect ? (
          <Icon name="checkCircle" size={20} color={colors.labelsGreen} />
        ) : null}
        {isWrong ? <Icon name="close" size={20} color={colors.labelsRed} /> : null}
      </View>
    );
  });
}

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
    text: { flex: 1 },
    right: { borderColor: colors.shadesGreen, backgroundColor: 'rgba(52, 199, 89, 0.12)' },
    wrong: { borderColor: colors.shadesRed, backgroundColor: 'rgba(255, 69, 58, 0.12)' },
  }),
);
