import type { Scene } from '../../core/area';
import { toPaise } from '../../money/rules/books';
import { isRunning, passDiscount } from '../../pass/rules/membership';
import type { Membership, Plan } from '../../pass/state';
import { kindOf } from '../kinds';
import type { Quiz } from '../state';

type Terms = {
  /** The pass as it will be at the start: with a plan that is bought along, where there is one. */
  membership?: Membership;
  plan?: Plan;
  offers: { discountToken: string; discountPercent: number }[];
  discountToken?: string;
};

/** In paise. `saved` is what the pass took off. */
export type Price = { fee: number; plan: number; saved: number };

/**
 * Either the pass takes something off or an offer does, never both. The app also sends the token of
 * an offer that does not count: only one that would count has to be valid.
 */
export const priceFor = (
  scene: Scene,
  quiz: Quiz,
  { membership, plan, offers, discountToken }: Terms,
): Price | 'invalid discount' => {
  const fee = toPaise(quiz.fee);
  const planPrice = toPaise(plan?.displayPrice ?? 0);
  if (kindOf(scene, quiz).hasPassBenefit && isRunning(membership, scene.now)) {
    const saved = toPaise(passDiscount(membership, quiz.fee, quiz.startsAt));
    return { fee: fee - saved, plan: planPrice, saved };
  }
  if (!discountToken) return { fee, plan: planPrice, saved: 0 };
  const offer = offers.find((one) => one.discountToken === discountToken);
  if (!offer) return 'invalid discount';
  const discount = Math.round((fee * offer.discountPercent) / 100);
  return { fee: fee - discount, plan: planPrice, saved: 0 };
};
