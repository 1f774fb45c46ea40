import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { appState } from '@/core/services/appState';
import { generalSlice } from '@/core/store/general';
import type { Sale } from './payment/sale';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkPaymentVerification, zelkService } from './zelkService';

const tellAdvertisers = (event: 'ZelkLoaded' | 'ZelkLoadFailed') =>
  advertiserEvents.logEvent(MetaSdkLogEvents[event], [{ userInfo: appState.getUser() }]);

export function sellZelks(count: number): Sale {
  const { zelkAmount: before, isZelkAmountKnown } = generalSlice.get();
  return {
    id: `zelks-${count}`,

    order: (paymentPlatform, key) =>
      paymentPlatform === 'razorpay'
        ? zelkService.initiateZelksPurchaseOrder(count, key)
        : zelkService.initiateZelksPurchaseOrderThroughWallet(count, key),
    // The wallet may hold more by now than the app knows, and cover everything.
    canBeFree: true,
    asksForTheRest: true,

    verification: zelkPaymentVerification,

    handOver() {
      // Not added to what is there: the service's own figure may have come before its answer.
      if (isZelkAmountKnown) generalSlice.updateZelksAmount(before + count);
      void refreshZelkAmounts();
      tellAdvertisers('ZelkLoaded');
    },
    onFailure: () => tellAdvertisers('ZelkLoadFailed'),
  };
}
