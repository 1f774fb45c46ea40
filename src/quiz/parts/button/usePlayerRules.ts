import { useMemo } from 'react';
import { passManager, usePassManager } from '@/pass/services/passManager';
import type { PlayerRules } from '../../rules/quizAction';
import { useVNRManager } from '../../services/vnrManager';

/** What pass and rating mean for quizzes; a new record only when one of them has changed. */
export function usePlayerRules(): PlayerRules {
  const { passPurchasedInfo } = usePassManager();
  const { vnrRating } = useVNRManager();
  return useMemo(
    () => ({
      passPurchasedInfo,
      isFlowEligibleForPassBenefit: passManager.isFlowEligibleForPassBenefit,
      calculateApplicableDiscountedPrice: passManager.calculateApplicableDiscountedPrice,
      isVnrInRange: (minimum, maximum) => minimum <= vnrRating && vnrRating <= maximum,
    }),
    [passPurchasedInfo, vnrRating],
  );
}
