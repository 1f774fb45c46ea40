import { StyleSheet, View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { PayButton } from './PayButton';
import type { Payment } from './usePayment';

type Props = {
  payment: Payment;
  title: string;
  /** What is paid for. With it the sum shows also when nothing is due. */
  label?: string;
  onPress: () => void;
};

/** The foot of a screen that takes money: what is still to pay, from where, and the button. */
export function PayBar({ payment, title, label, onPress }: Props) {
  const colors = useColors();
  const styles = payBarStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { isExtPaySelected, totalPayableAmount } = payment.info;
  const source = isExtPaySelected ? textKeys.fromRazorPay : textKeys.fromWallet;
  return (
    <View onLayout={useFoot()} style={[styles.bar, { paddingBottom: 12 + useInsets().bottom }]}>
      {totalPayableAmount > 0 || label ? (
        <View style={styles.due}>
          <AppText style={[text.captionSemiBold, { color: colors.labelsViolet }]}>
            {label ?? translationFn(textKeys.totalPayable)}
          </AppText>
          <AppText testID="payment.due" style={text.largeHeadlineBold}>
            {formatExactRupees(totalPayableAmount)}
          </AppText>
          <AppText style={[text.captionMedium, text.labelsSecondary]}>
            {translationFn(source)}
          </AppText>
        </View>
      ) : null}
      <PayButton payment={payment} title={title} onPress={onPress} style={styles.button} />
    </View>
  );
}

const payBarStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundPrimary,
    },
    due: { flex: 1 },
    button: { flex: 1.2 },
  }),
);
