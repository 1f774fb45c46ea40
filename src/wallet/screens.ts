/*
 * Maps five wallet routes to their screens for the navigation. Each entry holds a `load` function
 * with its own dynamic import, so the module of a screen is fetched when `load` is called and not
 * when this table is read. The `then` step picks the named export out of the module.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Currency } from './rules/handleTransactions';

declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    /**
     * `flow` says which currency the opened screen starts with.
     */
    [routes.balancesAndHistory]: { flow: Currency };
    [routes.viewAllBalancesAndHistory]: { flow: Currency };
  }
}

export const walletScreens: Screens = {
  [routes.balancesAndHistory]: {
    load: () =>
      import('./screens/balances/BalancesAndHistoryController').then(
        (m) => m.BalancesAndHistoryController,
      ),
  },
  [routes.viewAllBalancesAndHistory]: {
    load: () =>
      import('./screens/history/ViewAllBalancesAndHistoryController').then(
        (m) => m.ViewAllBalancesAndHistoryController,
      ),
  },
  [routes.lifelineDetail]: {
    load: () =>
      import('./screens/lifelines/LifelineIntroductionDetail').then(
        (m) => m.LifelineIntroductionDetail,
      ),
  },
  [routes.referralLifelinePacks]: {
    load: () =>
      import('./screens/referral/ReferralLifelinePacksController').then(
        (m) => m.ReferralLifelinePacksController,
      ),
  },
  [routes.referredUserList]: {
    load: () =>
      import('./screens/referral/ReferredUsersListController').then(
        (m) => m.ReferredUsersListController,
      ),
  },
};
