import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const passScreens: Screens = {
  [routes.passTrial]: {
    load: () => import('./screens/trial/PassTrialController').then((m) => m.PassTrialController),
  },
  [routes.passAlreadyClaimed]: {
    load: () =>
      import('./screens/alreadyClaimed/PassAlreadyClaimedController').then(
        (m) => m.PassAlreadyClaimedController,
      ),
  },
  [routes.passDetail]: {
    load: () => import('./screens/detail/PassDetailController').then((m) => m.PassDetailController),
  },
  [routes.passPurchase]: {
    load: () =>
      import('./screens/purchase/PassPurchaseController').then((m) => m.PassPurchaseController),
  },
  [routes.purchasedPlanDetail]: {
    load: () =>
      import('./screens/plan/PurchasedPlanDetailController').then(
        (m) => m.PurchasedPlanDetailController,
      ),
  },
  [routes.pauseMembership]: {
    load: () =>
      import('./screens/pause/PauseMembershipController').then((m) => m.PauseMembershipController),
  },
  [routes.passReferral]: {
    load: () =>
      import('./screens/referral/PassReferralController').then((m) => m.PassReferralController),
  },
};
