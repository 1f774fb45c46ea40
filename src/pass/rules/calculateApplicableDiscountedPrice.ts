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
  request: Request,
): Price {
  const { actualPrice = 0 } = request;
  const { percent, most = Infinity } = findBenefit(benefits, request);
  const discount = Math.min(takePercentRoundedUp(actualPrice, percent), most, actualPrice);
  return { discountedPrice: roundToPaise(actualPrice - discount), actualPrice };
}

/** What the pass takes off such a fee; without `most`, as much as the percentage says. */
export function findBenefit(
  benefits: Benefits = {},
  { flow, benefitUsageCount = Infinity }: Request,
): { percent: number; most?: number } {
  const limits = benefits.limitedBenefitsApplicableFlowMap ?? {};
  const threshold = benefits.limitedBenefitsApplicableFlowThresholdCount?.[flow] ?? -1;
  const percentOf = (key: string) =>
    limits[key] && benefitUsageCount > threshold
      ? 0
      : (benefits.applicableFlowDiscountsMap?.[key] ?? 0);
  // Some passes have one set of terms for all that they cover, under another name.
  const key = flow in limits ? flow : Object.keys(limits).find(percentOf);
  if (key === undefined || !benefits.applicableFlows?.includes(flow)) return { percent: 0 };
  const most = benefits.applicableFlowFeeFreeUptoMap?.[key] || undefined;
  return { percent: percentOf(key), most };
}
