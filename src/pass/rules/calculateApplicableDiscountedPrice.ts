import { roundToPaise, takePercentRoundedUp } from '@/core/kit/money';
import type { PassPurchasedInfo } from '@/core/services/records/pass';

export type Price = { discountedPrice: number; actualPrice: number };

/** A membership, or a plan on offer together with the flows of its pass. */
type Benefits = Partial<
  Pick<
    PassPurchasedInfo,
    | 'applicableFlows'
    | 'applicableFlowDiscountsMap'
    | 'applicableFlowFeeFreeUptoMap'
    | 'limitedBenefitsApplicableFlowMap'
    | 'limitedBenefitsApplicableFlowThresholdCount'
  >
>;

/** `flow` names the kind of fee, `benefitUsageCount` says how often the pass has paid for one. */
type Request = { flow: string; actualPrice?: number; benefitUsageCount?: number };

/** A fee after the pass's discount: a percentage of it for each kind of fee, up to a fixed sum. */
export function calculateApplicableDiscountedPrice(
  benefits: Benefits | undefined,
  { flow, actualPrice = 0, benefitUsageCount }: Request,
): Price {
  const percent = getPercent(benefits ?? {}, flow, benefitUsageCount);
  const most = benefits?.applicableFlowFeeFreeUptoMap?.[flow] || Infinity;
  const discount = Math.min(takePercentRoundedUp(actualPrice, percent), most, actualPrice);
  return { discountedPrice: roundToPaise(actualPrice - discount), actualPrice };
}

function getPercent(benefits: Benefits, flow: string, usageCount = Infinity) {
  const isLimited = benefits.limitedBenefitsApplicableFlowMap?.[flow];
  if (isLimited === undefined || !benefits.applicableFlows?.includes(flow)) return 0;
  const most = benefits.limitedBenefitsApplicableFlowThresholdCount?.[flow] ?? -1;
  return isLimited && usageCount > most ? 0 : (benefits.applicableFlowDiscountsMap?.[flow] ?? 0);
}
