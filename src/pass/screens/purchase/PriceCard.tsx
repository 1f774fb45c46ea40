/*
 * Draws the card at the top of the purchase page: a gradient head with the emblem, the plan's
 * length with its end date, and the rows that lead to the total. The plan's own figures come from
 * planInfo, while the discount by offer or voucher and the total come from the price worked out by
 * getPassPrice. Nothing is stored here, so a changed plan or an accepted code shows up at the next
 * render.
 */
import { View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { formatDateTime } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { PaymentBreakup } from '@/wallet/parts/PaymentBreakup';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';
import type { PassPurchase } from './usePassPurchase';

/**
 * Three fields of the hook's result are enough, so the page can spread all its props into the
 * card.
 */
type Props = Pick<PassPurchase, 'planInfo' | 'price' | 'validTill'>;

/** The plan, and what its price is made of. */
export function PriceCard({ planInfo, price, validTill }: Props) {
  // The discount row is the gap between the two plan prices: an originalPrice of 249 and a
  // displayPrice of 149 give 100. What a code or offer takes off comes in the next row and is not
  // part of that 100, so the two must not be added together in one place and listed again in the
  // other.
  const { benefitsWorthPrice, originalPrice, displayPrice } = planInfo;
  const styles = passPurchaseUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="passPurchase.price" style={styles.priceCard}>
      <Head />
      <Plan planInfo={planInfo} validTill={validTill} />
      <PaymentBreakup
        style={styles.rows}
        rows={[
          { label: translationFn(textKeys.totalValue), amount: benefitsWorthPrice },
          { label: translationFn(textKeys.standardValue), amount: originalPrice },
          { label: translationFn(textKeys.discount), amount: originalPrice - displayPrice },
          // A plan's own offer and a voucher exclude each other: one of the two is 0.
          {
            label: translationFn(textKeys.voucherDiscount),
            amount: price.offerAmount + price.voucherAmount,
          },
          {
            label: translationFn(textKeys.totalPayable),
            amount: price.totalPayableAmount,
            isTotal: true,
          },
        ]}
      />
    </View>
  );
}

function Head() {
  // The gradient is dark in its own right, so the product name takes a colour that does not adapt
  // to the theme.
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <GradientBackground
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      direction={15}
      style={styles.head}
    >
      <View style={styles.words}>
        <AppText style={styles.headProduct}>{translationFn(textKeys.jorvaxen)}</AppText>
        <AppText role="heading" style={styles.headPass}>
          {translationFn(textKeys.proPass)}
        </AppText>
      </View>
      <Picture source={proPassImages.imgEmblem} style={styles.emblem} />
    </GradientBackground>
  );
}

function Plan({ planInfo, validTill }: Pick<Props, 'planInfo' | 'validTill'>) {
  // The length is written from the display fields, not from durationInDays, so the unit appears
  // just as the plan words it.
  const { displayDuration, displayDurationUnit } = planInfo;
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Before the payment validTill is the end that the plan would give; after it, the end of the
  // membership held, if that is known. Date and time are split here so that they can stand in bold
  // on a line of their own, below the label that ends in a line break.
  const { date, time } = formatDateTime(validTill);
  return (
    <View style={styles.plan}>
      <AppText style={[text.subHeadlineBold, styles.words]}>
        {`${displayDuration} ${displayDurationUnit} ${translationFn(textKeys.membership)}`}
      </AppText>
      <AppText testID="passPurchase.validTill" style={[text.captionMedium, styles.validity]}>
        {`${translationFn(textKeys.validTill)}\n`}
        <AppText style={text.captionBold}>{`${date} ${time}`}</AppText>
      </AppText>
    </View>
  );
}
