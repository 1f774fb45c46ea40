/*
 * Loads the pass, hands it to the page and decides what a press on a plan does. Choosing a plan
 * leads to the purchase route by way of a login check, while its info button stores the plan and
 * presents the bottom sheet. The chosen plan lives here because the card that sets it and the
 * sheet that shows it are siblings below.
 */
import { useEffect, useState } from 'react';
import { conditionalString } from '@/core/config/conditionalString';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { usePassInfo } from '../../parts/usePassInfo';
import { getPassBannerInfo, type ReadyPlan } from '../../rules/passRecord';
import { PassDetailUI } from './PassDetailUI';

const { PASS_DETAIL, PASS_PLAN_DETAIL, PASS_PLAN_PURCHASE_CLICKED } = mixpanelEvents.pass;

/** Sells the pass: what it gives, and its plans to choose from. */
export function PassDetailController() {
  const { passesInfo, phase, reload } = usePassInfo();
  const [selectedPlan, setSelectedPlan] = useState<ReadyPlan>();
  const bottomSheetModalRef = useBottomSheetRef();
  // The empty list makes this count once per mount, not on each render or reload.
  useEffect(() => analytics.trackEvent(PASS_DETAIL), []);

  function openPassPaymentScreen(planInfo: ReadyPlan) {
    // Without a loaded pass there is no id to buy with, so the press is neither tracked nor
    // followed.
    if (!passesInfo) return;
    const { _id: passId, applicableFlows } = passesInfo;
    // The id and flows come after the spread, so they win over fields of the same name.
    const passInfo = { ...getPassBannerInfo(passesInfo), _id: passId, applicableFlows };
    analytics.trackEvent(PASS_PLAN_PURCHASE_CLICKED, { flow: conditionalString.passDetail });
    // isFromVisitor is read at the press, before any login, so it still tells who chose the plan
    // as a visitor.
    navigateWithLoginCheckService.navigateWithLoginCheck(routes.passPurchase, {
      passInfo,
      planInfo,
      passId,
      isFromVisitor: !isUserLoggedIn(),
    });
  }

  function openPlanDetailBottomSheet(plan: ReadyPlan) {
    analytics.trackEvent(PASS_PLAN_DETAIL);
    setSelectedPlan(plan);
    bottomSheetModalRef.present();
  }

  return (
    <PassDetailUI
      passesInfo={passesInfo}
      phase={phase}
      selectedPlan={selectedPlan}
      bottomSheetModalRef={bottomSheetModalRef}
      onRetry={reload}
      onBackPress={() => navigation.pop()}
      openPassPaymentScreen={openPassPaymentScreen}
      openPlanDetailBottomSheet={openPlanDetailBottomSheet}
    />
  );
}
