/*
 * Draws the form of a withdrawal: the amount, the two contacts that receive the payout link, and
 * the buttons to confirm or dismiss. Only the amount can be edited, through the amount object that
 * the caller owns. The form starts nothing itself; it calls back and shows the sending state that
 * it is given.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { AmountField } from '../../../parts/moneySheet/AmountField';
import type { Amount } from '../../../parts/moneySheet/useAmount';

type Props = {
  amount: Amount;
  /**
   * Appears only in the label. The limit itself is applied by the amount object, whose fault
   * disables the confirm button, so the caller must give both the same minimum.
   */
  least: number;
  /** Both are verified, and the service sends the link to both. */
  mobileNumber: string;
  email: string;
  isSending: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
};

export function WithdrawalForm(props: Props) {
  const { amount, least, mobileNumber, email, isSending } = props;
  const { translationFn } = useCustomTranslation();
  // The names are taken by position, so they must stay in the order of the keys. With a least of
  // 50 the label is the first word followed by the second and ₹50 in brackets.
  const [words, min] = [textKeys.amount, textKeys.min].map(translationFn);
  return (
    <>
      <AmountField
        testID="withdrawMoney.amount"
        currency="wallet"
        label={`${words} (${min} ₹${least})`}
        amount={amount}
        isSending={isSending}
      />
      <Address
        icon="phone"
        title={translationFn(textKeys.mobileNumber)}
        note={translationFn(textKeys.payoutLinkWillSendToThisNumber)}
        value={mobileNumber}
      />
      <Address
        icon="email"
        title={translationFn(textKeys.email)}
        note={translationFn(textKeys.payoutLinkWillSendToThisEmail)}
        value={email}
      />
      <PrimaryButton
        testID="withdrawMoney.confirm"
        title={translationFn(textKeys.confirm)}
        isBusy={isSending}
        disabled={amount.fault !== undefined}
        onPress={props.onConfirm}
      />
      <PrimaryButton
        testID="withdrawMoney.dismiss"
        look="outlined"
        title={translationFn(textKeys.dismiss)}
        onPress={props.onDismiss}
      />
    </>
  );
}

type AddressProps = { icon: IconName; title: string; note: string; value: string };

/**
 * Shows a contact as plain text in a box that resembles a field. There is no handler, so a wrong
 * number or mail address cannot be corrected from here.
 */
function Address({ icon, title, note, value }: AddressProps) {
  const colors = useColors();
  const styles = withdrawalFormStyles(colors);
  const { captionMedium, subHeadlineMedium, labelsSecondary } = textStyles(colors);
  return (
    <View style={styles.address}>
      <AppText style={[captionMedium, labelsSecondary]}>{`${title} (${note}):`}</AppText>
      <View style={styles.box}>
        <Icon name={icon} size={22} color={colors.labelsSecondary} />
        <AppText style={[subHeadlineMedium, styles.value]}>{value}</AppText>
      </View>
    </View>
  );
}

/**
 * The value takes the width left beside the icon, so a long mail address wraps inside the box,
 * which can grow because 48 is only its minimum height.
 */
const withdrawalFormStyles = stylesFor((colors) =>
  StyleSheet.create({
    address: { gap: 6 },
    box: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 14,
      borderRadius: 12,
      backgroundColor: colors.fillQuaternary,
    },
    value: { flex: 1 },
  }),
);
