import { usePassManager } from '@/pass/services/passManager';
import type { PlayerRules } from '../../rules/quizAction';
import { useVNRManager } from '../../services/vnrManager';

/** What pass and rating mean for quizzes. Whoever asks is drawn again when one of them changes. */
export function usePlayerRules(): PlayerRules {
  const { passPurchasedInfo, isFlowEligibleForPassBenefit, calculateApplicableDiscountedPrice } =
    usePassManager();
  const { isVnrInRange } = useVNRManager();
  return {
    passPurchasedInfo,
    isFlowEligibleForPassBenefit,
    calculateApplicableDiscountedPrice,
    isVnrInRange,
  };
}
