/*
 * Connects the plan screen to the stored pass, the server's clock and navigation. The pass records
 * decide whether the plan or the NoPass view is drawn, while the active and paused flags come from
 * passManager and are read again when the clock reports a change. Resuming goes through a wrapper
 * whose second value drives the button's loader.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { isFilled } from '@/core/kit/isFilled';
import { serverClock } from '@/core/kit/serverClock';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import type { PlainRoute } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { NoPass } from '../../parts/NoPass';
import { usePassInfo } from '../../parts/usePassInfo';
import { passManager } from '../../services/passManager';
import { PurchasedPlanDetailUI } from './PurchasedPlanDetailUI';

/**
 * Kept outside the component, so it is the same function at each render, and wrapped so that no
 * argument of a press reaches pop.
 */
const onBackPress = () => navigation.pop();

/** The member's own pass: until when it runs, what it has saved, and how to extend or pause it. */
export function PurchasedPlanDetailController() {
  const { passInfo, phase, reload } = usePassInfo();
  const { passBannerInfo, passPurchasedInfo } = passInfo;
  // The empty list ties the event to the mount, so changes of the pass or the clock do not send it
  // again.
  useEffect(() => analytics.trackEvent(mixpanelEvents.pass.PASS_PURCHASED_PLAN_DETAIL), []);
  // At a slow start the screen is there before the service has told the time.
  const isActive = useSyncExternalStore(serverClock.subscribe, passManager.isPassActive);
  // React also calls this reader at each render, so a change of the pass that renders the screen
  // refreshes the flag too. It is handed over without its object and must therefore work without
  // this.
  const isPaused = useSyncExternalStore(serverClock.subscribe, passManager.isPassPaused);
  const [resumeMembership, showLoader] = useOneAtATime(passManager.resumeMemberPass);
  // Returns a handler, so that navigation happens on the press and not while the screen is being
  // rendered.
  const open = (screen: PlainRoute) => () => navigateToComponent(screen);
  // Both records must be filled. If either is not, NoPass takes over with the loading phase and a
  // way to try again.
  return isFilled(passBannerInfo) && isFilled(passPurchasedInfo) ? (
    <PurchasedPlanDetailUI
      plan={passPurchasedInfo}
      isActive={isActive}
      isPaused={isPaused}
      showLoader={showLoader}
      navigateToPassDetail={open(routes.passDetail)}
      navigateToPauseMembership={open(routes.pauseMembership)}
      resumeMembership={resumeMembership}
      onBackPress={onBackPress}
    />
  ) : (
    <NoPass phase={phase} onRetry={reload} onBackPress={onBackPress} />
  );
}
