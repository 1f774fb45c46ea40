import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const arenasScreens: Screens = {
  [routes.arenaList]: {
    load: () =>
      import('./screens/arenaList/ArenaListController').then(
        (module) => module.ArenaListController,
      ),
  },
  [routes.arenaCreate]: {
    load: () =>
      import('./screens/arenaCreate/ArenaCreateController').then(
        (module) => module.ArenaCreateController,
      ),
  },
  [routes.arenaRegistration]: {
    load: () =>
      import('./screens/arenaRegistration/ArenaUserRegistrationController').then(
        (module) => module.ArenaUserRegistrationController,
      ),
  },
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
