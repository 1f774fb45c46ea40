/*
 * Renders one centred caption made of two translated texts. The second is nested inside the first,
 * so both wrap as a single paragraph and only the colour turns to orange; the first ends in a
 * space that keeps them apart. The caller's style comes last, so it can override the note's own
 * padding.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** Nobody shall take the amounts for money. */
export function PlayMoneyNote({ style }: { style?: StyleProp<ViewStyle> }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.note, style]}>
      <AppText
        style={[
          textStyles(colors).captionMedium,
          styles.text,
          { color: colors.nonAdaptableLightText },
        ]}
      >
        {`${translationFn(textKeys.kbcDummyMoneyInfo1)} `}
        <AppText style={{ color: colors.shadesOrange }}>
          {translationFn(textKeys.kbcDummyMoneyInfo2)}
        </AppText>
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingTop: 8, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
});
