import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const arenasScreens: Screens = {
  [routes.leagueList]: {
    load: () =>
      import('./screens/leagueList/LeagueListController').then(
        (module) => module.LeagueListController,
      ),
  },
  [routes.leagueDetail]: {
    load: () =>
      import('./screens/leagueDetail/LeagueDetailController').then(
        (module) => module.LeagueDetailController,
      ),
  },
  [routes.leaguesCategorySelection]: {
    load: () =>
      import('./screens/leagueCategories/LeagueCategorySelectionController').then(
        (module) => module.LeagueCategorySelectionController,
      ),
  },
};
