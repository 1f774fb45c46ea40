/*
 * Sets a coloured chip with the translated name of the mode beside a description of it; it takes
 * no props and leaves it to the parent to decide when it is shown.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

/** How one is out, for whoever plays a knockout for the first time. */
export function KnockoutNote() {
  const colors = useColors();
  // Both sets of styles are made from the colours of the theme, so the colours have to be read
  // first.
  const styles = prizedQuizDetailUIStyles(colors);
  const { bodyMedium, bodyBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="quizDetail.knockout" style={styles.knockout}>
      <AppText style={[bodyBold, styles.knockoutChip]}>{translationFn(textKeys.knockout)}</AppText>
      <AppText style={[bodyMedium, styles.knockoutText]}>
        {translationFn(textKeys.knockoutDescription)}
      </AppText>
    </View>
  );
}
