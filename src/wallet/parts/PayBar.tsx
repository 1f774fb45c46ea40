import { View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PayButton } from './PayButton';
import type { Payment } from './usePayment';

type Props = {
  payment: Payment;
  title: string;
  /** What is paid for. With it the sum shows also when it is 0. */
  label?: string;
  isBusy?: boolean;
  onPress: () => void;
};

/** The foot of a screen that takes money: what is still to pay, from where, and the button. */
export function PayBar({ payment, label, ...button }: Props) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { isExtPaySelected, totalPayableAmount } = payment.info;
  const isKnown = useSlice(generalSlice, ({ isWalletAmountKnown }) => isWalletAmountKnown);
  const source = isExtPaySelected ? textKeys.fromRazorPay : textKeys.fromWallet;
  // The wallet may pay once it is known. The line stays free for that.
  const isUndecided = isExtPaySelected && !isKnown;
  return (
    <PageFoot>
      {totalPayableAmount > 0 || label ? (
        <View>
          <AppText style={[text.captionSemiBold, { color: colors.labelsViolet }]}>
            {label ?? translationFn(textKeys.totalPayable)}
          </AppText>
          <AppText testID="payment.due" style={text.largeHeadlineBold}>
            {formatExactRupees(totalPayableAmount)}
          </AppText>
          <AppText style={[text.captionMedium, text.labelsSecondary]}>
            {isUndecided ? ' ' : translationFn(source)}
          </AppText>
        </View>
      ) : null}
      <PayButton payment={payment} {...button} />
    </PageFoot>
  );
}
