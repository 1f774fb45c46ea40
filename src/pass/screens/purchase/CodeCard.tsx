/*
 * Lets the player enter a referral code and a voucher code, each behind its own tick box. The
 * components keep no state: what is ticked, typed and verified is read from discountModeInfo, and
 * each tick or keystroke goes out through change as an update built by the discount rules. A
 * voucher is checked on request through checkVoucher, while the referral field has no such button
 * and just shows the outcome of its check.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { TextField } from '@/widgets/TextField';
import { TextLink } from '@/widgets/TextLink';
import {
  REFERRAL_CODE_LENGTH,
  removeVoucher,
  selectReferral,
  selectVoucher,
  typeReferralCode,
  typeVoucherCode,
} from '../../rules/discountModeInfo';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';
import type { PassPurchase } from './usePassPurchase';

/**
 * Picked from what the purchase hook returns, so the card can take that object's members without
 * types of its own.
 */
type Props = Pick<
  PassPurchase,
  'discountModeInfo' | 'isCheckingVoucher' | 'change' | 'checkVoucher'
>;

/** Codes that the player has: a friend's, and a voucher. */
export const CodeCard = (props: Props) => (
  <View style={passPurchaseUIStyles(useColors()).card}>
    <ReferralCode {...props} />
    <VoucherCode {...props} />
  </View>
);

/**
 * The field is there only while the box is ticked. Below it stands a hint for as long as the code
 * is too short, and beside it a green word once the code is verified.
 */
function ReferralCode({ discountModeInfo, change }: Props) {
  // The verified flag has three states: true shows the green word, false shows the error, and a
  // missing value shows neither, as no verdict has been reached.
  const { isReferralSelected, referralCode, isReferralCodeVerified } = discountModeInfo;
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // An empty code counts as too short, so the hint is there from the start and goes once the code
  // has its full length.
  const isTooShort = referralCode.length < REFERRAL_CODE_LENGTH;
  return (
    <>
      <TickBox
        testID="passPurchase.referral"
        title={translationFn(textKeys.haveAReferralCode)}
        isTicked={isReferralSelected}
        onPress={() => change(selectReferral(!isReferralSelected))}
      />
      {isReferralSelected ? (
        <CodeField
          testID="passPurchase.referral.code"
          value={referralCode}
          error={isReferralCodeVerified === false && translationFn(textKeys.invalidReferralCodeMsg)}
          hint={isTooShort ? translationFn(textKeys.referralCodeHintMsg) : undefined}
          onChangeText={(code) => change(typeReferralCode(code))}
        >
          {isReferralCodeVerified ? (
            <AppText style={[text.bodySemiBold, { color: colors.labelsGreen }]}>
              {translationFn(textKeys.verified)}
            </AppText>
          ) : null}
        </CodeField>
      ) : null}
    </>
  );
}

/**
 * Both the apply link and the keyboard's own key run checkVoucher. Once couponOfferInfo is set,
 * the link beside the field turns into one that removes the voucher, so apply and remove are not
 * offered together.
 */
function VoucherCode({ discountModeInfo, isCheckingVoucher, change, checkVoucher }: Props) {
  const { isVoucherSelected, voucherCode, isVoucherError, couponOfferInfo } = discountModeInfo;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Greys out and disables the apply link when there is nothing to check or a check is under way.
  // An empty field is idle, a typed code is not, and the same code is idle again until its check
  // has ended.
  const isIdle = voucherCode === '' || isCheckingVoucher;
  return (
    <>
      <TickBox
        testID="passPurchase.voucher"
        title={translationFn(textKeys.haveAVoucherCode)}
        isTicked={isVoucherSelected}
        onPress={() => change(selectVoucher(!isVoucherSelected))}
      />
      {isVoucherSelected ? (
        <CodeField
          testID="passPurchase.voucher.code"
          value={voucherCode}
          error={isVoucherError && translationFn(textKeys.invalidVoucherCodeMsg)}
          onChangeText={(code) => change(typeVoucherCode(code))}
          onSubmitEditing={checkVoucher}
        >
          {couponOfferInfo ? (
            <TextLink
              testID="passPurchase.voucher.remove"
              title={translationFn(textKeys.remove)}
              color={colors.labelsRed}
              onPress={() => change(removeVoucher)}
            />
          ) : (
            <TextLink
              testID="passPurchase.voucher.apply"
              title={translationFn(textKeys.apply)}
              color={isIdle ? colors.labelsTertiary : colors.labelsLink}
              disabled={isIdle}
              onPress={checkVoucher}
            />
          )}
        </CodeField>
      ) : null}
    </>
  );
}

type TickBoxProps = { title: string; isTicked: boolean; onPress: () => void; testID: string };

/**
 * Reports presses but does not flip itself: the caller passes the opposite of the current value to
 * its update, and the new tick comes back as isTicked. The role and aria-checked tell screen
 * readers the state that the icon shows to the eye.
 */
function TickBox({ title, isTicked, onPress, testID }: TickBoxProps) {
  const colors = useColors();
  return (
    <Tappable
      role="checkbox"
      aria-checked={isTicked}
      testID={testID}
      onPress={onPress}
      style={passPurchaseUIStyles(colors).tickBox}
    >
      <Icon name={isTicked ? 'checkBox' : 'checkBoxOutlineBlank'} />
      <AppText style={textStyles(colors).bodySemiBold}>{title}</AppText>
    </Tappable>
  );
}

type CodeFieldProps = {
  value: string;
  /**
   * False when there is no error, which lets callers write a condition followed by && and the
   * text.
   */
  error: string | false;
  /** Below the field, while nothing is wrong. */
  hint?: string;
  onChangeText: (code: string) => void;
  /** The keyboard's own key. */
  onSubmitEditing?: () => void;
  /** Beside the field. */
  children: ReactNode;
  testID: string;
};

/**
 * Takes out the hint and the children, which it places itself, and spreads the rest onto the text
 * field, so a prop added to the type reaches the field without a change here. Capitals are asked
 * of the keyboard only; the code is not converted at this point.
 */
function CodeField({ hint, children, ...field }: CodeFieldProps) {
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const { captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View>
      <View style={styles.codeRow}>
        <View style={styles.words}>
          <TextField
            {...field}
            label={translationFn(textKeys.enterCode).toUpperCase()}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="done"
          />
        </View>
        <View style={styles.beside}>{children}</View>
      </View>
      {hint ? (
        <AppText style={[captionMedium, labelsSecondary, styles.hint]}>{hint}</AppText>
      ) : null}
    </View>
  );
}
