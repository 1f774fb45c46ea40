/*
 * Shows one plan in a bottom sheet: a price card with a breakdown, then the plan's benefits, then
 * the claiming steps. The parent owns both the plan and the ref, and opens the sheet through that
 * ref. Here the benefits are those of the chosen plan, whereas the page behind lists those of the
 * first one.
 */
import { View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PaymentBreakup } from '@/wallet/parts/PaymentBreakup';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { StruckPrice } from '@/widgets/StruckPrice';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { PassBenefits } from '../../parts/PassBenefits';
import { PassInstructions } from '../../parts/PassInstructions';
import { passInstructionTable } from '../../parts/passInstructionTable';
import { PlanDuration } from '../../parts/PlanDuration';
import type { ReadyPlan } from '../../rules/passRecord';
import { passDetailUIStyles } from './passDetailUIStyles';

/** Everything about one plan. */
export function PlanDetailSheet(props: { plan?: ReadyPlan; bottomSheetRef: BottomSheetRef }) {
  const { plan, bottomSheetRef } = props;
  const styles = passDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Has to stay below the hooks, which must run in the same order on each render, with or without
  // a plan. Until a plan is chosen, no BottomSheet is mounted.
  if (!plan) return null;
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef}>
      <View testID="passDetail.sheet" style={styles.sheet}>
        <PriceCard plan={plan} />
        <PassBenefits
          title={translationFn(textKeys.whatYouGet)}
          benefits={plan.parsedBenefitsObject}
          hasPause
        />
        <PassInstructions
          title={translationFn(textKeys.howToClaim)}
          instructions={passInstructionTable.passClaimInstructions}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * The last three rows form a sum: with an original price of 499 and a display price of 299, the
 * discount is 499 - 299 = 200, and 499 less 200 gives the 299 to pay. The worth of the benefits
 * stands above them for comparison and does not enter the sum. The discount is passed as a
 * positive amount, and equal prices pass 0 instead of dropping the row.
 */
function PriceCard({ plan }: { plan: ReadyPlan }) {
  const { benefitsWorthPrice, originalPrice, displayPrice } = plan;
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <PlanDuration plan={plan} />
        <View style={styles.price}>
          <AppText role="heading" style={text.headlineBold}>
            {translationFn(textKeys.proPass).toUpperCase()}
          </AppText>
          <View style={styles.prices}>
            <StruckPrice rupees={originalPrice} style={styles.fullPrice} />
            <AppText style={text.largeHeadlineExtraBold}>{formatExactRupees(displayPrice)}</AppText>
          </View>
        </View>
      </View>
      <PaymentBreakup
        rows={[
          { label: translationFn(textKeys.totalValue), amount: benefitsWorthPrice },
          { label: translationFn(textKeys.standardValue), amount: originalPrice },
          {
            label: translationFn(textKeys.earlyBirdDiscount),
            amount: originalPrice - displayPrice,
          },
          { label: translationFn(textKeys.totalPayable), amount: displayPrice, isTotal: true },
        ]}
      />
    </View>
  );
}
