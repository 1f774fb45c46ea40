/*
 * Registers the screens of arenas and leagues with the navigation, in two halves. The type half
 * adds the inputs that the routes take to a shared interface, and the value half maps each route
 * to a loader. A new screen with inputs needs an entry in both.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { Arena } from '@/core/services/records/mcq';
import type { ListChoice } from '@/quiz/parts/useListChoice';

/**
 * Interfaces of the same name merge, so these entries join those already declared in that module
 * instead of replacing them.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    /** The code that a player had typed before signing in. */
    [routes.arenaList]: { code?: string };
    /**
     * The whole arena record is passed on here, while the league screens get an id.
     */
    [routes.arenaRegistration]: { quiz: Arena };
    [routes.leagueList]: Pick<ListChoice, 'flow'>;
    /**
     * Leaving out calledFor is allowed, so the screen has to cope without it.
     */
    [routes.leagueDetail]: { mcqId: Id; calledFor?: 'detail' | 'leaderboard' };
    [routes.leaguesCategorySelection]: { mcqId: Id };
  }
}

export const arenasScreens: Screens = {
  [routes.arenaList]: {
    // The dynamic import runs when load is called, not when this module is read. It yields the
    // whole module, so the named component is picked from it.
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
