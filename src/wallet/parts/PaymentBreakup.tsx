import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';

/** `isTotal` stands out, and is there also when it is 0. Other rows without an amount are left out. */
export type AmountRow = { label: string; amount: number | undefined; isTotal?: boolean };

type Props = { rows: readonly AmountRow[]; style?: StyleProp<ViewStyle> };

/** What a price is made of. */
export function PaymentBreakup({ rows, style }: Props) {
  const { subHeadlineMedium, subHeadlineBold, labelsSecondary } = textStyles(useColors());
  return (
    <View style={[styles.rows, style]}>
      {rows.map(({ label, amount, isTotal }) => {
        if (!amount && !isTotal) return null;
        return (
          <View key={label} style={styles.row}>
            <AppText
              style={[
                isTotal ? subHeadlineBold : [subHeadlineMedium, labelsSecondary],
                styles.label,
              ]}
            >
              {label}
            </AppText>
            <AppText style={isTotal ? subHeadlineBold : subHeadlineMedium}>
              {formatExactRupees(amount ?? 0)}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  label: { flex: 1 },
});
