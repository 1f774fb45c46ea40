import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { serverClock } from '@/core/kit/serverClock';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import type { LifelinePack } from '@/core/services/records/money';
import { isMember, passSlice } from '@/core/store/pass';
import { addLifelines } from '../rules/addLifelines';
import { lifelinePackService } from './lifelinePackService';
import type { Sale } from './payment/sale';

/** What events say about a pack. */
export const describePack = ({ lifelineCount, price }: LifelinePack) => ({
  lifelineCount,
  price,
  isPassMember: isMember(passSlice.get().passInfo.passPurchasedInfo, serverClock.now()),
});

/** There is no verification: the gateway tells the service itself. */
export const sellLifelinePack = (pack: LifelinePack): Sale => ({
  id: `lifelinePack-${pack._id}`,
  name: 'quizzes',
  order: (paymentPlatform, key) =>
    lifelinePackService.buyLifelinePack({ lifelinePackId: pack._id, paymentPlatform }, key),

  handOver() {
    const { lifelineCountInfo } = passSlice.get();
    passSlice.updateLifelineCountInfo(addLifelines(lifelineCountInfo, pack.lifelineCount));
    const described = describePack(pack);
    analytics.trackEvent(mixpanelEvents.lifelinePack.LIFELINE_PACK_PURCHASED, described);
    advertiserEvents.logEvent(MetaSdkLogEvents.LifelinePackPurchased, [
      { ...described, userInfo: appState.getUser() },
    ]);
  },

  onFailure: () =>
    advertiserEvents.logEvent(MetaSdkLogEvents.LifelinePackPurchaseFailed, [
      { lifelinePackId: pack._id, userInfo: appState.getUser() },
    ]),
});
