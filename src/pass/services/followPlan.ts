import { within } from '@/core/kit/within';
import type { PassInfo } from '@/core/services/records/pass';
import { passSlice } from '@/core/store/pass';
import { PATIENCE } from '@/wallet/services/payment/confirmPayment';
import type { OfferedPlan } from '../rules/purchasedPlan';
import { bringPass, takeInPlan } from './loadPass';

/**
 * For a sale that brings a plan, alone or along with something else: it counts as soon as it is paid. Without
 * a plan only the savings of the pass are new.
 */
export function followPlan(plan: OfferedPlan | undefined) {
  /** What the player holds as they order; stays empty for an order of an earlier time. */
  let before: { held: PassInfo['passPurchasedInfo'] } | undefined;
  return {
    onOrder: () => void (before ??= { held: passSlice.get().passInfo.passPurchasedInfo }),
    async onPaid() {
      if (plan && before) takeInPlan(plan, before.held);
      else await within(PATIENCE, bringPass());
    },
  };
}
