import { useMemo } from 'react';
import { useUser } from '@/core/services/useUser';
import { passManager, usePassManager } from '@/pass/services/passManager';
import type { PlayerRules } from '../../rules/quizAction';
import { useVNRManager } from '../../services/vnrManager';

/** What pass and rating mean for quizzes; a new record only when one of them has changed. */
export function usePlayerRules(): PlayerRules {
  const { passPurchasedInfo } = usePassManager();
  const { vnrRating } = useVNRManager();
  const isVisitor = useUser() === undefined;
  return useMemo(
    () => ({
      passPurchasedInfo,
      isFlowEligibleForPassBenefit: passManager.isFlowEligibleForPassBenefit,
      calculateApplicableDiscountedPrice: passManager.calculateApplicableDiscountedPrice,
      // Nobody knows a visitor's rating before they have signed in.
      isVnrInRange: (minimum, maximum) =>
        isVisitor || (minimum <= vnrRating && vnrRating <= maximum),
    }),
    [isVisitor, passPurchasedInfo, vnrRating],
  );
}
