import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BeingConfirmed } from './BeingConfirmed';
import { PaymentOptionRow } from './PaymentOptionRow';
import type { Payment } from './usePayment';

type Props = { payment: Payment; style?: StyleProp<ViewStyle> };

/** The choice between wallet and gateway; once the player has paid, that it is being confirmed. */
export function PaymentOptions({ payment, style }: Props) {
  const styles = paymentOptionsStyles(useColors());
  return (
    <View style={[styles.card, style]}>
      {payment.phase === 'confirming' ? <BeingConfirmed /> : <Choice payment={payment} />}
    </View>
  );
}

function Choice({ payment }: { payment: Payment }) {
  const { info, price, wallet, phase, selectPaymentPlatform } = payment;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const isKnown = useSlice(generalSlice, ({ isWalletAmountKnown }) => isWalletAmountKnown);
  const isPaying = phase !== 'choosing';
  const most = formatExactRupees(Math.min(wallet, price));
  return (
    <>
      <AppText role="heading" style={textStyles(colors).subHeadlineBold}>
        {translationFn(textKeys.paymentOptions)}
      </AppText>
      <PaymentOptionRow
        testID="payment.wallet"
        icon={generalImages.icWallet}
        paymentMode={translationFn(textKeys.walletBalance)}
        paymentInfo={isKnown ? formatExactRupees(wallet) : '–'}
        buttonText={
          wallet > 0 ? formatString(translationFn(textKeys.useAmount), { amount: most }) : undefined
        }
        selected={info.isWalletSelected}
        disabled={info.isWalletDisabled || isPaying}
        onPress={() => selectPaymentPlatform('jx_wallet')}
      />
      <View style={paymentOptionsStyles(colors).line} />
      <PaymentOptionRow
        testID="payment.gateway"
        icon={generalImages.icGateway}
        paymentMode={translationFn(textKeys.razorpay)}
        paymentInfo={translationFn(textKeys.upiNetBankingCard)}
        buttonText={translationFn(textKeys.select)}
        selected={isKnown && info.isExtPaySelected}
        disabled={info.isExtPayDisabled || isPaying}
        onPress={() => selectPaymentPlatform('extPay')}
      />
    </>
  );
}

const paymentOptionsStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      padding: 16,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundSecondary,
    },
    line: { height: 1, backgroundColor: colors.separatorLessOpaque },
  }),
);
