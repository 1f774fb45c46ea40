/*
 * Builds the sale of a lifeline pack: its id and title, how it is ordered, and what follows once
 * it is paid or has failed. The callbacks of one sale share `wanted`, which starts with the pack's
 * id and gains the platform when the order is placed. After payment the stock is read anew, and
 * both analytics and advertisers hear of it; a failure at the order step is told to advertisers
 * alone.
 */
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { serverClock } from '@/core/kit/serverClock';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import type { Id } from '@/core/services/records/common';
import type { LifelinePack } from '@/core/services/records/money';
import { translationFn } from '@/core/services/translation';
import { isMember, passSlice } from '@/core/store/pass';
import { textKeys } from '@/texts/textKeys';
import { lifelinePackService, lifelinesEverOwned } from './lifelinePackService';
import type { Sale } from './payment/sale';
import { refreshLifelineCount } from './refreshLifelineCount';

/** What events say about a pack. */
export const describePack = ({ lifelineCount, price }: LifelinePack) => ({
  lifelineCount,
  price,
  isPassMember: isMember(passSlice.get().passInfo.passPurchasedInfo, serverClock.now()),
});

/**
 * Built from the record's id and not from the count, so two packs of 5 lifelines keep separate
 * ids.
 */
export const saleIdOfPack = ({ _id }: LifelinePack) => `lifelinePack-${_id}`;

export function sellLifelinePack(pack: LifelinePack): Sale {
  let wanted: { lifelinePackId: Id; paymentPlatform?: string } = { lifelinePackId: pack._id };
  return {
    id: saleIdOfPack(pack),
    title: `${pack.lifelineCount} ${translationFn(textKeys.lifelines)}`,
    name: 'quizzes',
    // The platform is remembered before the request goes out, so that `onFailure` can name it when
    // this very request fails.
    order(paymentPlatform, key) {
      wanted = { ...wanted, paymentPlatform };
      return lifelinePackService.buyLifelinePack({ ...wanted, paymentPlatform }, key);
    },
    owned: { ...lifelinesEverOwned, rise: pack.lifelineCount },
    walletFlow: 'lifeline_pack_purchase',

    // The new stock is not awaited: the events go out at once, whether or not it can be read.
    handOver() {
      void refreshLifelineCount();
      const described = describePack(pack);
      analytics.trackEvent(mixpanelEvents.lifelinePack.LIFELINE_PACK_PURCHASED, described);
      advertiserEvents.logEvent(MetaSdkLogEvents.LifelinePackPurchased, [
        { ...described, userInfo: appState.getUser() },
      ]);
    },

    onFailure({ at }) {
      // Whoever leaves the checkout has ordered all the same.
      if (at !== 'order') return;
      advertiserEvents.logEvent(MetaSdkLogEvents.LifelinePackPurchaseFailed, [
        { ...wanted, userInfo: appState.getUser() },
      ]);
    },
  };
}
