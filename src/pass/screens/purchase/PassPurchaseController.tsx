import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useScreenData } from '@/core/navigation/useRoute';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { NoPass } from '../../parts/NoPass';
import type { OfferedPlan } from '../../rules/purchasedPlan';
import { findPassOnSale } from '../../services/loadPass';
import { PassPurchaseUI } from './PassPurchaseUI';
import { usePassPurchase } from './usePassPurchase';

const onBackPress = () => navigation.pop();

/** Goes back to the member's plan if it is open below, else opens it in place of this screen. */
function showPurchasedPlan() {
  const { purchasedPlanDetail } = routes;
  const isOpen = navigation.getRoutes().some(({ name }) => name === purchasedPlanDetail);
  if (isOpen) navigation.navigate(purchasedPlanDetail);
  else navigation.replace(purchasedPlanDetail);
}

/** Sells one plan of the pass: as a first one, or to follow on the member's own. */
export function PassPurchaseController() {
  const { passInfo, planInfo, passId, isFromVisitor } = useScreenData(routes.passPurchase);
  if (!planInfo?._id || !passId) return <NoPass onBackPress={onBackPress} />;
  const plan = { ...planInfo, passId, applicableFlows: passInfo?.applicableFlows ?? [] };
  const Screen = isFromVisitor ? PurchaseAfterSignIn : Purchase;
  // Another plan on this screen starts anew.
  return <Screen key={plan._id} plan={plan} />;
}

/** A visitor has chosen a plan and signed in since: reads the plan again, with this player's offers. */
function PurchaseAfterSignIn({ plan }: { plan: OfferedPlan }) {
  const {
    value: pass,
    phase,
    reload,
  } = useLoaded({
    key: 'pass',
    load: findPassOnSale,
    readOnce: true,
  });
  const own = pass?.plansArray.find(({ _id }) => _id === plan._id);
  if (own) return <Purchase plan={{ ...plan, ...own }} />;
  return <NoPass phase={phase} onRetry={reload} onBackPress={onBackPress} />;
}

function Purchase({ plan }: { plan: OfferedPlan }) {
  const purchase = usePassPurchase(plan);
  const { isPaid, isRenewal } = purchase;
  const [isWelcomed, setIsWelcomed] = useState(false);
  const isFocused = useIsFocused();
  const isDone = isPaid && isRenewal && isFocused;
  useEffect(() => {
    if (!isDone) return;
    showPurchasedPlan();
    snackbarRef.showSnackbar(translationFn(textKeys.paymentSuccess), 'success');
  }, [isDone]);
  return (
    <PassPurchaseUI
      {...purchase}
      isModelVisible={isPaid && !isRenewal && !isWelcomed && isFocused}
      onPassPurchaseSuccessDialogDismiss={() => setIsWelcomed(true)}
      onPlanDetailPress={showPurchasedPlan}
      onBackPress={onBackPress}
    />
  );
}
