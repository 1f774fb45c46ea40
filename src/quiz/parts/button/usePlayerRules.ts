import { useMemo } from 'react';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { passManager, usePassManager } from '@/pass/services/passManager';
import type { PlayerRules } from '../../rules/quizAction';
import { useVNRManager } from '../../services/vnrManager';

/** What pass and rating mean for quizzes; a new record only when one of them has changed. */
export function usePlayerRules(): PlayerRules {
  const { passPurchasedInfo } = usePassManager();
  const { vnrRating } = useVNRManager();
  const isRatingKnown = useSlice(generalSlice, (state) => state.isVnrRatingKnown);
  return useMemo(
    () => ({
      passPurchasedInfo,
      isFlowEligibleForPassBenefit: passManager.isFlowEligibleForPassBenefit,
      calculateApplicableDiscountedPrice: passManager.calculateApplicableDiscountedPrice,
      // Nobody knows a visitor's, and a player's may not have come: the service knows whom to let in.
      isVnrInRange: (minimum, maximum) =>
        !isRatingKnown || (minimum <= vnrRating && vnrRating <= maximum),
    }),
    [isRatingKnown, passPurchasedInfo, vnrRating],
  );
}
