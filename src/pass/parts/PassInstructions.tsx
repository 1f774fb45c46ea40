/*
 * Draws a guide as a heading above a column of numbered steps. The title arrives as finished text,
 * while each step carries translation keys that are resolved here during render.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import type { Instruction } from './passInstructionTable';

type Props = { title: string; instructions: readonly Instruction[] };

/** Numbered steps under their heading. */
export function PassInstructions({ title, instructions }: Props) {
  const { bodyBold, bodyRegular, headlineBold, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The position in the list makes the number, so index 0 shows as "1." and reordering the list
  // renumbers the guide. `value.key` identifies a row, so one guide must not use the same text
  // twice.
  return (
    <View style={styles.steps}>
      <AppText role="heading" style={headlineBold}>
        {title}
      </AppText>
      {instructions.map(({ label, value }, at) => (
        <View key={value.key} style={styles.step}>
          <AppText style={[bodyBold, styles.number]}>{`${at + 1}.`}</AppText>
          <View style={styles.words}>
            {label ? <AppText style={bodyBold}>{`${translationFn(label)} :`}</AppText> : null}
            <AppText style={[bodyRegular, labelsSecondary, styles.text]}>
              {translationFn(value)}
            </AppText>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The number and the text share a line height of 20, which keeps them level in a step without a
 * label.
 */
const styles = StyleSheet.create({
  steps: { gap: 12 },
  step: { flexDirection: 'row', gap: 8 },
  number: { width: 18, lineHeight: 20 },
  words: { flex: 1, gap: 2 },
  text: { lineHeight: 20 },
});
