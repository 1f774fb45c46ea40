import { conditionalString } from '@/core/config/conditionalString';
import { roundToPaise } from '@/core/kit/money';
import type { Mcq } from '@/core/services/records/mcq';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { isMember } from '@/core/store/pass';
import { calculateApplicableDiscountedPrice } from '@/pass/rules/calculateApplicableDiscountedPrice';
import { hasBenefitOn, isPausedOn } from '@/pass/rules/membership';
import type { PassOffer } from '@/pass/rules/purchasedPlan';

export type PassInHand = {
  held: Partial<PassPurchasedInfo> | undefined;
  /** The plan that the player buys together with the registration, if any. */
  added?: PassOffer;
  now: number;
};

/** What a member's pass takes off the fee of a quiz, or the one that is bought with it. */
export function getPassDiscount(
  { startDate, participationFeeInInr }: Partial<Mcq>,
  { held, added, now }: PassInHand,
): number {
  const isHeld = isMember(held, now);
  // A plan that a member adds makes the membership longer; its terms stay those of the current one.
  const isCovered = hasBenefitOn(held, now, startDate, added?.passValidDate);
  // In its pause a membership takes nothing off, nor does a plan that makes it longer.
  const isResting = startDate !== undefined && isPausedOn(held, startDate, now);
  if (!isCovered || isResting) return 0;
  const { actualPrice, discountedPrice } = calculateApplicableDiscountedPrice(
    isHeld ? held : added,
    { flow: conditionalString.prizedQuizRegistration, actualPrice: participationFeeInInr },
  );
  return roundToPaise(actualPrice - discountedPrice);
}
