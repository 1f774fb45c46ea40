/*
 * Lays out the purchase of Zelks: an amount field, preset chips, a wallet checkbox, a split of the
 * payment and two buttons. It keeps no state of its own. The amount and the payment arrive as
 * props, and presses leave through amount.type, onWalletPress, onBuy and onDismiss, after which
 * the owner passes new props down. One flag derived from the payment phase goes to the inputs and
 * the buy button, so they change together when a purchase starts.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { AmountField } from '../../../parts/moneySheet/AmountField';
import type { Amount } from '../../../parts/moneySheet/useAmount';
import { PaymentBreakup } from '../../../parts/PaymentBreakup';
import type { Payment } from '../../../parts/usePayment';

type Props = {
  amount: Amount;
  payment: Payment;
  usesWallet: boolean;
  onWalletPress: () => void;
  onBuy: () => void;
  onDismiss: () => void;
};

/**
 * Held as text, not as numbers, because each one is compared with amount.text by strict equality
 * and handed to amount.type unchanged.
 */
const presets = ['25', '50', '100', '200', '500'];

export function BuyZelksForm(props: Props) {
  const { amount, payment, usesWallet, onBuy, onDismiss } = props;
  const { translationFn } = useCustomTranslation();
  // Any phase other than 'choosing' counts as buying, so a newly added phase disables the chips
  // and the checkbox unless it is excluded here.
  const isBuying = payment.phase !== 'choosing';
  // The split arrives already worked out in payment.info. Only the external row is adjusted: it
  // shows 0 while isExtPaySelected is false, whatever totalPayableAmount holds. The rows need both
  // a ticked wallet and an amount without a fault.
  const { walletAmount, totalPayableAmount, isExtPaySelected } = payment.info;
  return (
    <>
      <AmountField
        testID="buyZelks.amount"
        currency="zelks"
        label={translationFn(textKeys.enterZelkAmount)}
        amount={amount}
        isSending={isBuying}
      />
      <Presets amount={amount} isBuying={isBuying} />
      {payment.wallet > 0 ? <WalletBox {...props} isBuying={isBuying} /> : null}
      {usesWallet && !amount.fault ? (
        <PaymentBreakup
          rows={[
            { label: translationFn(textKeys.fromWallet), amount: walletAmount },
            {
              label: translationFn(textKeys.fromRazorPay),
              amount: isExtPaySelected ? totalPayableAmount : 0,
            },
          ]}
        />
      ) : null}
      <PrimaryButton
        testID="buyZelks.submit"
        title={translationFn(textKeys.proceedToCheckout)}
        isBusy={isBuying}
        disabled={amount.fault !== undefined}
        onPress={onBuy}
      />
      <PrimaryButton
        testID="buyZelks.dismiss"
        look="outlined"
        title={translationFn(textKeys.dismiss)}
        onPress={onDismiss}
      />
    </>
  );
}

/**
 * The chips have no selection of their own. A press writes into the same amount that the field
 * edits, so the two cannot disagree.
 */
function Presets({ amount, isBuying }: { amount: Amount; isBuying: boolean }) {
  const colors = useColors();
  const styles = buyZelksStyles(colors);
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.presets}
    >
      {presets.map((preset) => {
        // Typing 50 by hand marks the '50' chip as well, while a text such as '75' or '050' leaves
        // every chip unmarked.
        const isChosen = preset === amount.text;
        return (
          <Tappable
            key={preset}
            role="radio"
            aria-checked={isChosen}
            testID={`buyZelks.preset.${preset}`}
            disabled={isBuying}
            onPress={() => amount.type(preset)}
            style={[styles.preset, isChosen && styles.chosen]}
          >
            <AppText style={[textStyles(colors).bodyBold, isChosen && styles.chosenText]}>
              {preset}
            </AppText>
          </Tappable>
        );
      })}
    </ScrollView>
  );
}

/**
 * A controlled checkbox: the tick follows usesWallet and changes only once the owner answers
 * onWalletPress with a new value. The form renders it only for a wallet above 0, so an empty
 * balance is not offered.
 */
function WalletBox({
  payment,
  usesWallet,
  onWalletPress,
  isBuying,
}: Props & { isBuying: boolean }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      role="checkbox"
      aria-checked={usesWallet}
      testID="buyZelks.wallet"
      disabled={isBuying}
      onPress={onWalletPress}
      style={buyZelksStyles(colors).wallet}
    >
      <Icon name={usesWallet ? 'checkBox' : 'checkBoxOutlineBlank'} />
      <AppText style={textStyles(colors).subHeadlineMedium}>
        {`${translationFn(textKeys.walletBalance)} ${formatExactRupees(payment.wallet)}`}
      </AppText>
    </Tappable>
  );
}

/**
 * The chosen entries are listed after the base ones in the style arrays, which lets their colours
 * win. A radius of 22 is half the minimum height of 44 and gives the chips round ends.
 */
const buyZelksStyles = stylesFor((colors) =>
  StyleSheet.create({
    presets: { gap: 8 },
    preset: {
      minWidth: 60,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    chosen: { borderColor: colors.shadesOrange, backgroundColor: colors.shadesOrange },
    chosenText: { color: colors.nonAdaptableDarkText },
    wallet: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  }),
);
