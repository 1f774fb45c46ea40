/*
 * Draws the ways to pay as a group of radio rows, with a message below them when the balance falls
 * short. Selection, balances and phase come in with the `ArenaPayment` props, and nothing is kept
 * here. A press goes out through `paymentOptionSelected`; the `selectedPaymentMode` that comes
 * back then marks the row and shows the fee on it. The props are spread into each `Option`, which
 * gets its own mode, icon and texts on top.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PaymentOptionRow } from '@/wallet/parts/PaymentOptionRow';
import { AppText } from '@/widgets/AppText';
import { SpokenText } from '@/widgets/SpokenText';
import { formatFee } from '@/quiz/rules/formatFee';
import type { ArenaPaymentMode } from '../rules/payingBalance';
import type { ArenaPayment } from './useArenaPayment';

/** The ways to pay: Zelks for an arena in Zelks, else gateway or wallet. */
export function ArenaPaymentOptions(props: ArenaPayment) {
  const { isInZelks, isTooLittle, fee, balances, selectedPaymentMode } = props;
  const colors = useColors();
  const { subHeadlineBold, bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { paymentOptions, razorpay, upiNetBankingCard, wallet, zelks } = textKeys;
  const { insufficientWalletBalance, yourZelkBalanceIsTooLow } = textKeys;
  // The wallet row previews the fee only while the wallet is chosen: with 100 in it and a fee of
  // 30 it reads ₹100 beside a chosen gateway, and ₹70 once chosen itself. The Zelk row needs no
  // such switch, being the only way to pay there, and always takes the fee off.
  const taken = selectedPaymentMode === 'jx_wallet' ? fee : 0;
  return (
    <View role="radiogroup" style={styles.options}>
      <AppText role="heading" style={subHeadlineBold}>
        {`${translationFn(paymentOptions)}:`}
      </AppText>
      {isInZelks ? (
        <Option
          {...props}
          mode="jx_zelk"
          icon={generalImages.icZelk}
          title={sentenceCase(translationFn(zelks))}
          info={formatRest(balances.isZelkKnown, balances.zelk - fee)}
        />
      ) : (
        <>
          <Option
            {...props}
            mode="razorpay"
            icon={generalImages.icGateway}
            title={translationFn(razorpay)}
            info={translationFn(upiNetBankingCard)}
          />
          <Option
            {...props}
            mode="jx_wallet"
            icon={generalImages.icWallet}
            title={sentenceCase(translationFn(wallet))}
            info={formatRest(balances.isWalletKnown, balances.wallet - taken, '₹')}
          />
        </>
      )}
      {isTooLittle ? (
        <SpokenText
          testID="arenaPayment.error"
          style={[bodySemiBold, styles.error, { color: colors.labelsRed }]}
        >
          {translationFn(isInZelks ? yourZelkBalanceIsTooLow : insufficientWalletBalance)}
        </SpokenText>
      ) : null}
    </View>
  );
}

/** What is left of a balance after the fee; negative if it does not cover it. */
const formatRest = (isKnown: boolean, rest: number, sign = '') =>
  isKnown ? `${rest < 0 ? '-' : ''}${sign}${Math.abs(rest)}` : '–';

type OptionProps = ArenaPayment & {
  /**
   * Compared with `selectedPaymentMode` to mark the row, and sent back unchanged when the row is
   * pressed.
   */
  mode: ArenaPaymentMode;
  icon: ImageSourcePropType;
  title: string;
  /**
   * Already formatted. For a balance it is what would remain: a chosen wallet with 20 against a
   * fee of 30 reads -₹10, the minus before the sign, and an unknown balance reads as a dash rather
   * than as 0.
   */
  info: string;
};

/**
 * `isTooLittle` and `fee` speak of the payment as a whole, so only the selected row shows them.
 * Rows can be pressed in the `choosing` phase alone, which keeps the mode from changing once an
 * order is under way.
 */
function Option({ mode, icon, title, info, ...props }: OptionProps) {
  const { payment, fee, isInZelks, isTooLittle, selectedPaymentMode } = props;
  const styles = optionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const isSelected = mode === selectedPaymentMode;
  return (
    <View style={[styles.option, isSelected && styles.selected]}>
      <PaymentOptionRow
        testID={`arenaPayment.${mode}`}
        icon={icon}
        paymentMode={title}
        paymentInfo={info}
        isTooLittle={isSelected && isTooLittle}
        buttonText={isSelected ? `- ${formatFee(fee, isInZelks, translationFn)}` : undefined}
        selected={isSelected}
        disabled={payment.phase !== 'choosing'}
        onPress={() => props.paymentOptionSelected(mode)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
  error: { textAlign: 'right' },
});

/**
 * Depends on the theme's colours, unlike `styles` above. `selected` is laid over `option` and
 * changes colours only; the border keeps its width, so the rows do not shift when the choice
 * moves.
 */
const optionStyles = stylesFor((colors) =>
  StyleSheet.create({
    option: {
      paddingHorizontal: 14,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    selected: {
      borderColor: colors.shadesBlueViolet,
      backgroundColor: colors.shadowsVioletSmoothShadow,
    },
  }),
);
