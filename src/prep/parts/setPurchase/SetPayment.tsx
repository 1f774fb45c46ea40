/*
 * Shows the chosen set once more and lets the player pay for it. The caller owns the payment and
 * passes it in; the options and the pay button share that one object, so both work from the same
 * state. Pressing the button calls `onPay`, and what follows is up to the caller.
 */
import { View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PayButton } from '@/wallet/parts/PayButton';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import type { Payment } from '@/wallet/parts/usePayment';
import { AppText } from '@/widgets/AppText';
import type { OfferedSet } from '../../rules/setOffers';
import { ShopButtons } from '@/wallet/parts/ShopButtons';
import { setPurchaseStyles } from './setPurchaseStyles';

type Props = { set: OfferedSet; payment: Payment; onPay: () => void; onClose: () => void };

export function SetPayment({ set, payment, onPay, onClose }: Props) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Becomes one line below the description: a `startSet` of 11 and an `endSet` of 20 give the
  // translated start word with 11, a dash, and the translated end word with 20.
  const range = [
    `${translationFn(textKeys.startSet)} ${set.startSet}`,
    `${translationFn(textKeys.endSet)} ${set.endSet}`,
  ];
  // The card always has the selected look, as there is just one set here. Its price and the amount
  // on the button both come from `set.price`, so they cannot name different sums.
  return (
    <View style={styles.content}>
      <View style={[styles.set, styles.selectedSet, styles.row]}>
        <View style={styles.words}>
          <AppText role="heading" style={text.subHeadlineBold}>
            {set.title}
          </AppText>
          <AppText style={[text.bodyMedium, text.labelsSecondary]}>{set.description}</AppText>
          <AppText style={text.bodyMedium}>{range.join(' - ')}</AppText>
        </View>
        <AppText style={text.headlineBold}>{formatExactRupees(set.price)}</AppText>
      </View>
      <PaymentOptions payment={payment} />
      <ShopButtons testID="setPurchase.later" onClose={onClose}>
        <PayButton
          payment={payment}
          title={formatString(translationFn(textKeys.payPlaceholder), { amount: set.price })}
          onPress={onPay}
          style={styles.button}
        />
      </ShopButtons>
    </View>
  );
}
