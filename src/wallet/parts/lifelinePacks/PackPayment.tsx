import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import type { LifelinePack } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PayButton } from '../PayButton';
import { PaymentBreakup } from '../PaymentBreakup';
import { PaymentOptions } from '../PaymentOptions';
import type { Payment } from '../usePayment';
import { lifelinePacksStyles } from './lifelinePacksStyles';
import { ShopButtons } from '../ShopButtons';
import { PackRow } from './PackRow';

type Props = { pack: LifelinePack; payment: Payment; onPay: () => void; onClose: () => void };

export function PackPayment({ pack, payment, onPay, onClose }: Props) {
  const styles = lifelinePacksStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { mode, walletAmount, totalPayableAmount } = payment.info;
  const parts = [
    { label: translationFn(textKeys.fromWallet), amount: walletAmount },
    { label: translationFn(textKeys.fromRazorPay), amount: totalPayableAmount },
  ];
  return (
    <View style={styles.content}>
      <PackRow pack={pack} isSelected />
      <PaymentOptions payment={payment} />
      {mode === 'jxWalletExtPay' && <PaymentBreakup rows={parts} />}
      <ShopButtons testID="lifelinePacks.later" onClose={onClose}>
        <PayButton
          payment={payment}
          title={formatString(translationFn(textKeys.payPlaceholder), { amount: pack.price })}
          onPress={onPay}
          style={styles.mainButton}
        />
      </ShopButtons>
    </View>
  );
}
