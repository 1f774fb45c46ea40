/*
 * Connects the lifeline page to its data: the count of lifelines, the opened answers, the login
 * check and the sheet that sells packs. The opened answers live in a signal outside the component,
 * so they outlast a visit, and the page redraws when the signal changes.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { useLifelineCount } from '../../parts/useLifelineCount';
import { LifelineIntroductionUI } from './LifelineIntroductionUI';

const events = mixpanelEvents.lifelinePack;

/** Answers that the player has opened stay open until the app ends. */
const openFaqs = createSignal<readonly number[]>([]);

/**
 * With answer 2 open, a press on 0 gives [2, 0], and another on 2 gives [0]. The array is
 * replaced, not changed in place, because useSyncExternalStore compares snapshots by identity and
 * would miss a change within the same array.
 */
function onExpandCollapse(at: number) {
  const open = openFaqs.get();
  openFaqs.set(open.includes(at) ? open.filter((one) => one !== at) : [...open, at]);
}

/** Explains lifeline packs, and sells them. */
export function LifelineIntroductionDetail() {
  const { name } = useRoute();
  const shop = useBottomSheetRef();
  const count = useLifelineCount();
  useEffect(() => analytics.trackEvent(events.LIFELINE_PACK_FAQs_DETAIL), []);

  function openShop() {
    // A guest goes through the login check instead, and neither the listing event nor the sheet
    // follows from this press.
    if (!isUserLoggedIn()) {
      return navigateWithLoginCheckService.navigateWithLoginCheck(routes.lifelineDetail);
    }
    analytics.trackEvent(events.LIFELINE_PACK_LISTING, { flow: name });
    shop.present();
  }
  return (
    <LifelineIntroductionUI
      lifelines={count ?? 0}
      openFaqs={useSyncExternalStore(openFaqs.subscribe, openFaqs.get, openFaqs.get)}
      onExpandCollapse={onExpandCollapse}
      shop={shop}
      openShop={openShop}
      onBackPress={() => navigation.pop()}
    />
  );
}
