/*
 * Lists how the amount to pay comes about: fee, pass, discount and total. The sums are worked out
 * beforehand and only labelled here.
 */
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { registrationStyles } from '@/quiz/parts/registration/registrationStyles';
import { textKeys } from '@/texts/textKeys';
import { PaymentBreakup } from '@/wallet/parts/PaymentBreakup';
import type { RegistrationAmounts } from '../../rules/registrationAmounts';

type Props = { amounts: RegistrationAmounts; added?: PassOffer };

export function RegistrationBreakup({ amounts, added }: Props) {
  const styles = registrationStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Just one discount counts at a time, so one row serves both kinds and only its label changes.
  const isFromPass = amounts.discountType === 'pass';
  const discount = isFromPass ? textKeys.proPassDiscountApplied : textKeys.offerDiscountApplied;
  const duration = `${added?.displayDuration} ${added?.displayDurationUnit}`;
  // The order follows the sum. A fee of 25, a plan of 149 and a pass discount of 10 make a total
  // of 164.
  return (
    <PaymentBreakup
      style={styles.breakup}
      rows={[
        { label: translationFn(textKeys.registrationFee), amount: amounts.quizRegisterFee },
        {
          label: formatString(translationFn(textKeys.proPassPlaceholder), { duration }),
          amount: amounts.passPrice,
        },
        { label: translationFn(discount), amount: amounts.discountAmount },
        {
          label: translationFn(textKeys.totalPayable),
          amount: amounts.totalPayableAmount,
          isTotal: true,
        },
      ]}
    />
  );
}
