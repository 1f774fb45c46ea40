import { statusString } from '@/core/config/statusString';
import type { Discount } from '@/core/services/records/money';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { findOverlap, type Overlap } from '@/quiz/rules/findOverlap';
import { isSponsored, type RegisterOtherInfo } from './registrationAmounts';

/**
 * gone: the service does not know the quiz. failed: it has not answered. overlapping: the player is
 * asked whether two quizzes at one time are meant. closed: nobody gets in any more.
 */
export type RegisteringPhase =
  'loading' | 'gone' | 'failed' | 'choosing' | 'overlapping' | 'closed' | 'registered';

/** What may lower the price. `passOffer` is the plan that the player can buy with the place. */
export type Discounts = { offer?: Discount; passOffer?: PassOffer };

export type Registering = Partial<Overlap> &
  Discounts & {
    phase: RegisteringPhase;
    registerOtherInfo?: RegisterOtherInfo;
    /** Those that have come when the price was shown already. They count while the player is choosing. */
    late?: Discounts;
    /** The offered plan, once chosen. */
    added?: PassOffer;
    /** What costs nothing registers without a press, but only once. */
    hasTried?: boolean;
  };

export const withDiscounts = (now: Registering, found: Discounts): Registering =>
  now.phase === 'loading' ? { ...now, ...found } : { ...now, late: { ...now.late, ...found } };

const { userAlreadyRegistered, mcqRegistrationNotAllowed, invalidPrizedMcqDiscount } = statusString;

/** How the registration stands once the service has refused it. */
export function afterRefusal(
  now: Registering,
  refusal: Parameters<typeof findOverlap>[0],
): Registering {
  switch (refusal.status) {
    case userAlreadyRegistered:
      // The refused registration did not buy the pass either.
      return { ...now, phase: 'registered', added: undefined };
    case mcqRegistrationNotAllowed:
      return { ...now, phase: 'closed' };
    case invalidPrizedMcqDiscount:
      // With the whole fee covered, nothing else has been looked for yet.
      return isSponsored(now.registerOtherInfo)
        ? { ...now, phase: 'loading', registerOtherInfo: undefined }
        : { ...now, offer: undefined };
    default: {
      const overlap = findOverlap(refusal);
      return overlap ? { ...now, phase: 'overlapping', ...overlap } : now;
    }
  }
}
