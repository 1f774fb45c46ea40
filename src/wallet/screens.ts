import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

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
};
