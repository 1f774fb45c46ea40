import { MetaSdkLogEvents, type MetaSdkLogEvent } from '@/core/config/metaSdkLogEvents';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import type { Id } from '@/core/services/records/common';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { Sale } from '@/wallet/services/payment/sale';
import type { DiscountModeInfo } from '../rules/discountModeInfo';
import { getOrderCodes } from '../rules/passPrice';
import type { OfferedPlan } from '../rules/purchasedPlan';
import { followPlan } from './followPlan';
import { ownPassUrl, passPaymentVerification, passService } from './passService';

const DAY = 24 * 3_600_000;

export const passSaleIdOf = (planId: Id) => `pass-${planId}`;

/** A plan of the pass: a first one, or one that follows on the player's own. */
export function sellPass(plan: OfferedPlan, discounts: DiscountModeInfo): Sale {
  const { passId, _id: passPlanId } = plan;
  const codes = getOrderCodes(plan, discounts);
  const tellAdvertiser = (event: MetaSdkLogEvent) =>
    advertiserEvents.logEvent(event, [{ userInfo: appState.getUser(), planInfo: plan }]);
  const following = followPlan(plan);
  return {
    id: passSaleIdOf(passPlanId),
    title: translationFn(textKeys.proPass),
    terms: codes,
    verification: passPaymentVerification,
    walletFlow: 'pass_purchase',
    owned: {
      url: ownPassUrl,
      // Of all orders the last end: a renewal may be one of its own.
      field: 'passes.0.orders.passValidTill',
      rise: plan.durationInDays * DAY,
      isDate: true,
    },
    order(paymentPlatform, key) {
      following.onOrder();
      return passService.buyNewPass({ passId, passPlanId, paymentPlatform, ...codes }, key);
    },
    async handOver() {
      analytics.trackEvent(mixpanelEvents.pass.PASS_PURCHASED, { passId, planInfo: passPlanId });
      tellAdvertiser(MetaSdkLogEvents.PassPurchased);
      await following.onPaid();
    },
    // A code or an offer that no longer counts has a reason that the player can mend.
    tellRefusal: (reply) => tellRefusal(reply, textKeys.paymentFailed),
    onFailure({ at }) {
      // An order that was refused is no payment that has failed.
      if (at !== 'order') tellAdvertiser(MetaSdkLogEvents.PassPurchaseFailed);
    },
  };
}
