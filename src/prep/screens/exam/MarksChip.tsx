/*
 * Shows a short text as a small bordered chip, green or red. The caller passes the text ready
 * made, sign included, since the chip adds none.
 */
import { StyleSheet } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';

type Props = { text: string; isGood?: boolean };

/** Marks that an answer brings, or costs. */
export function MarksChip({ text, isGood = false }: Props) {
  const { labelsGreen, labelsRed } = useColors();
  // One theme colour serves text and border, while the faint ground is fixed. Without isGood the
  // chip is red.
  const color = isGood ? labelsGreen : labelsRed;
  return (
    <AppText
      style={[styles.chip, { color, borderColor: color }, isGood ? styles.good : styles.bad]}
    >
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
    fontFamily: 'Urbanist-Bold',
    fontSize: 14,
  },
  good: { backgroundColor: 'rgba(52, 199, 89, 0.1)' },
  bad: { backgroundColor: 'rgba(255, 69, 58, 0.1)' },
});
