import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const arenasScreens: Screens = {
  [routes.leagueList]: {
    load: () =>
      import('./screens/leagueList/LeagueListController').then(
        (module) => module.LeagueListController,
      ),
  },
};
