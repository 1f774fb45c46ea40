/*
 * Puts a trophy, an amount and the words for the prize pool in one line. The size picks the text
 * style of the amount, and whether the line is centred and a little higher.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

type Props = {
  rupees: number | undefined;
  /** `large` stands in the middle of a wide card. */
  size?: 'usual' | 'large';
};

/** What can be won, beside a trophy. */
export function PrizeLine({ rupees, size = 'usual' }: Props) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const isLarge = size === 'large';
  const amount = isLarge ? text.extraLargeHeadlineBold : text.largeHeadlineExtraBold;
  // Being accessible, the row is read aloud as one thing, not as amount and name apart. The
  // centred style comes last, so its height of 36 replaces the 30.
  return (
    <View accessible style={[styles.row, isLarge && styles.centred]}>
      <Picture source={generalImages.icPrize} style={styles.picture} />
      <AppText style={[amount, styles.amount]}>{formatPrize(rupees)}</AppText>
      <AppText numberOfLines={1} style={[text.captionMedium, text.labelsTertiary, styles.name]}>
        {translationFn(textKeys.prizePool)}
      </AppText>
    </View>
  );
}

/**
 * When room is short the name shrinks and is cut to its one line, while the amount keeps its
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 30 },
  centred: { justifyContent: 'center', height: 36 },
  picture: { width: 26, height: 26 },
  amount: { lineHeight: 30 },
  name: { flexShrink: 1, marginTop: 4 },
});
