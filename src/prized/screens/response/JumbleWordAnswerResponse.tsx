/*
 * Puts two finished sentences one below the other, the player's first and the right one after it
 * in the 'correct' style. Nothing is compared here: both appear even if they are equal, and the
 * player's sentence looks the same whether it is right or wrong.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { questionResponseStyles } from './questionResponseStyles';

/**
 * Both arrive ready to be shown: QuestionAnswerResponse builds them with getShownSentence, one
 * from the first selected entry and one from the sentence of the task.
 */
type Props = { selected: string; correct: string };

/** The sentence that the player has made, and the one that was looked for. */
export function JumbleWordAnswerResponse({ selected, correct }: Props) {
  const colors = useColors();
  const styles = questionResponseStyles(colors);
  const { captionSemiBold, labelsSecondary, subHeadlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.options}>
      <View style={styles.sentence}>
        <AppText style={[captionSemiBold, labelsSecondary]}>
          {`${translationFn(textKeys.selectedAnswer)}:`}
        </AppText>
        <AppText testID="response.sentence" style={subHeadlineBold}>
          {selected}
        </AppText>
      </View>
      <View style={[styles.sentence, styles.correct]}>
        <AppText style={captionSemiBold}>{`${translationFn(textKeys.correctAnswer)}:`}</AppText>
        <AppText style={subHeadlineBold}>{correct}</AppText>
      </View>
    </View>
  );
}
