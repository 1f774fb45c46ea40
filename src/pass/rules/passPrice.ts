import { conditionalString } from '@/core/config/conditionalString';
import { roundToPaise, takePercentRoundedUp } from '@/core/kit/money';
import type { PassPlan, VoucherOffer } from '@/core/services/records/pass';
import type { DiscountModeInfo } from './discountModeInfo';

/** In rupees. An offer or voucher that is not applied counts 0. */
export type PassPrice = { offerAmount: number; voucherAmount: number; totalPayableAmount: number };

function takeOff({ displayPrice }: PassPlan, { discountPercent, discountUpto }: VoucherOffer) {
  const most = discountUpto ?? -1;
  const discount = takePercentRoundedUp(displayPrice, discountPercent);
  return Math.min(discount, most < 0 ? Infinity : most, displayPrice);
}

/** What the plan's own offer takes off. Of several the smallest counts, if it is for the pass. */
export function getOfferAmount(plan: PassPlan): number {
  const offer = plan.discounts?.[0];
  return offer?.discountType === conditionalString.pass_purchase
    ? takeOff(plan, { discountPercent: offer.discountPercent })
    : 0;
}

/** What a plan costs with the offer or voucher. Everything that shows or takes the price asks here. */
export function getPassPrice(plan: PassPlan, info: DiscountModeInfo): PassPrice {
  const offerAmount = info.isOfferApplied ? getOfferAmount(plan) : 0;
  const voucherAmount =
    info.couponOfferInfo && !info.isOfferApplied ? takeOff(plan, info.couponOfferInfo) : 0;
  const totalPayableAmount = roundToPaise(plan.displayPrice - offerAmount - voucherAmount);
  return { offerAmount, voucherAmount, totalPayableAmount };
}

/** The codes to send with an order: the service works the price out for itself. */
export function getOrderCodes(plan: PassPlan, info: DiscountModeInfo) {
  const codeOf = (text: string) => text.trim().toUpperCase() || undefined;
  return {
    appliedReferralCode: info.isReferralSelected ? codeOf(info.referralCode) : undefined,
    voucherCode: info.couponOfferInfo ? codeOf(info.voucherCode) : undefined,
    discountToken: info.isOfferApplied ? plan.discounts?.[0]?.discountToken : undefined,
  };
}

/** The price of one month, or of one day where the plan is counted in days. */
export const getUnitPrice = ({ displayPrice, displayDuration }: PassPlan) =>
  `₹${(displayPrice / (displayDuration || 1)).toFixed(2)}`;
