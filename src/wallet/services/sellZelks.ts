/*
 * Builds the sale of a number of Zelks, paid through Razorpay or from the wallet. The platform
 * decides which call of the service places the order; once it is paid, the balances are read anew
 * and advertisers are told. They hear of a failure only when it came after the order step.
 */
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { appState } from '@/core/services/appState';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { Sale } from './payment/sale';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkPaymentVerification, zelkService } from './zelkService';

const tellAdvertisers = (event: 'ZelkLoaded' | 'ZelkLoadFailed') =>
  advertiserEvents.logEvent(MetaSdkLogEvents[event], [{ userInfo: appState.getUser() }]);

/**
 * The count alone tells sales apart: 100 gives "zelks-100", so two purchases of 100 share one id.
 */
export const saleIdOfZelks = (count: number) => `zelks-${count}`;

export function sellZelks(count: number): Sale {
  return {
    id: saleIdOfZelks(count),
    title: `${count} ${translationFn(textKeys.zelks)}`,

    // Every platform but Razorpay takes the wallet's call; the key is passed on unchanged either
    // way.
    order: (paymentPlatform, key) =>
      paymentPlatform === 'razorpay'
        ? zelkService.initiateZelksPurchaseOrder(count, key)
        : zelkService.initiateZelksPurchaseOrderThroughWallet(count, key),
    asksForTheRest: true,

    verification: zelkPaymentVerification,
    // Their number falls as they are spent: the history alone shows what was bought.
    boughtRow: { history: 'zelks', type: 'credit', flow: 'purchase', amount: count },

    handOver() {
      void refreshZelkAmounts();
      tellAdvertisers('ZelkLoaded');
    },
    onFailure({ at }) {
      // An order that was refused is no payment that has failed.
      if (at !== 'order') tellAdvertisers('ZelkLoadFailed');
    },
  };
}
