import { conditionalString } from '@/core/config/conditionalString';
import { roundToPaise, takePercentRoundedUp } from '@/core/kit/money';
import type { PassPlan, VoucherOffer } from '@/core/services/records/pass';
import type { DiscountModeInfo } from './discountModeInfo';

/** Rupees. What is not applied takes nothing off. */
export type PassPrice = { offerAmount: number; voucherAmount: number; totalPayableAmount: number };

function takeOff({ displayPrice }: PassPlan, { discountPercent, discountUpto }: VoucherOffer) {
  const most = discountUpto ?? -1;
  const discount = takePercentRoundedUp(displayPrice, discountPercent);
  return Math.min(discount, most < 0 ? Infinity : most, displayPrice);
}

/** What the plan's own offer takes off: the smallest of them, and nothing when it is for other things. */
export function getOfferAmount(plan: PassPlan): number {
  const offer = plan.discounts?.[0];
  return offer?.discountType === conditionalString.pass_purchase
    ? takeOff(plan, { discountPercent: offer.discountPercent })
    : 0;
}

/** The one price of a plan: the card, the foot of the page, the way to pay and the order have it here. */
export function getPassPrice(plan: PassPlan, info: DiscountModeInfo): PassPrice {
  const offerAmount = info.isOfferApplied ? getOfferAmount(plan) : 0;
  const voucherAmount =
    info.couponOfferInfo && !info.isOfferApplied ? takeOff(plan, info.couponOfferInfo) : 0;
  const totalPayableAmount = roundToPaise(plan.displayPrice - offerAmount - voucherAmount);
  return { offerAmount, voucherAmount, totalPayableAmount };
}

/** The same for the service, which works the price out for itself. */
export function getOrderCodes(plan: PassPlan, info: DiscountModeInfo) {
  const codeOf = (text: string) => text.trim().toUpperCase() || undefined;
  return {
    appliedReferralCode: info.isReferralSelected ? codeOf(info.referralCode) : undefined,
    voucherCode: info.couponOfferInfo ? codeOf(info.voucherCode) : undefined,
    discountToken: info.isOfferApplied ? plan.discounts?.[0]?.discountToken : undefined,
  };
}

/** Of a month, or of a day where the plan is counted in days. */
export const getUnitPrice = ({ displayPrice, displayDuration }: PassPlan) =>
  `₹${(displayPrice / (displayDuration || 1)).toFixed(2)}`;
