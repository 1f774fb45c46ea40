/*
 * Ties each pass route to a loader that imports its controller on demand, so a controller module
 * is fetched when its load runs and not with this table. The controllers are named exports, so
 * each loader picks its component out of the module. The purchase route also gets its input type
 * declared here.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { PassBannerInfo } from '@/core/services/records/pass';
import type { ReadyPlan } from './rules/passRecord';

/**
 * Merges into the navigation module's own interface, so the input of the purchase route is typed
 * wherever ScreenInputs is used. The imports make this an augmentation and not a fresh module
 * declaration.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.passPurchase]: {
      /**
       * Of the banner fields only _id is sure to be present, so a reader must allow for the others
       * being undefined.
       */
      passInfo: Partial<PassBannerInfo> & { _id: Id; applicableFlows?: string[] };
      planInfo: ReadyPlan;
      passId: Id;
      /** Chosen before the player signed in. */
      isFromVisitor: boolean;
    };
  }
}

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
