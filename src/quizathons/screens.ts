/*
 * Ties the quizathon routes to the data each one takes and to the code that draws it. The type
 * part adds the inputs to the app-wide `ScreenInputs`, so callers and `useScreenData` are checked
 * against the same shape. The value part maps each route to a `load` function that imports its
 * controller on demand. A new route needs an entry in the map, and one in the inputs too if it
 * carries data.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { Quizathon } from '@/core/services/records/quizathon';
import type { OrganiserBoardType } from './rules/leaderboards';

/**
 * Merges with the interface declared in that module instead of replacing it. The keys are
 * computed, so the members of `routes` must have literal types. The list route has no entry here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.quizathonDetail]: { quizathonId: Id };
    [routes.quizathonSponsorsList]: Quizathon;
    [routes.quizathonOrganisersList]: Quizathon;
    [routes.quizathonLeaderboard]: Quizathon;
    [routes.quizathonOrganiserLeaderboard]: {
      quizathonId: Id;
      leaderboardType: OrganiserBoardType;
    };
    [routes.quizathonsRegister]: { quizathon: Quizathon };
    [routes.quizathonsRegistrationSuccess]: { quizathon: Quizathon };
  }
}

/**
 * `import()` gives the whole module, so each `load` picks out the named export. Renaming a
 * controller means changing it here too.
 */
export const quizathonsScreens: Screens = {
  [routes.quizathonsList]: {
    load: () =>
      import('./screens/list/QuizathonListController').then(
        (module) => module.QuizathonListController,
      ),
  },
  [routes.quizathonDetail]: {
    load: () =>
      import('./screens/detail/QuizathonDetailController').then(
        (module) => module.QuizathonDetailController,
      ),
  },
  [routes.quizathonOrganisersList]: {
    load: () =>
      import('./screens/supporters/QuizathonOrganisersController').then(
        (module) => module.QuizathonOrganisersController,
      ),
  },
  [routes.quizathonSponsorsList]: {
    load: () =>
      import('./screens/supporters/QuizathonSponsorsController').then(
        (module) => module.QuizathonSponsorsController,
      ),
  },
  [routes.quizathonLeaderboard]: {
    load: () =>
      import('./screens/leaderboard/QuizathonLeaderboardController').then(
        (module) => module.QuizathonLeaderboardController,
      ),
  },
  [routes.quizathonOrganiserLeaderboard]: {
    load: () =>
      import('./screens/leaderboard/QuizathonOrganiserLeaderboardController').then(
        (module) => module.QuizathonOrganiserLeaderboardController,
      ),
  },
  [routes.quizathonsRegister]: {
    load: () =>
      import('./screens/registration/QuizathonRegistrationController').then(
        (module) => module.QuizathonRegistrationController,
      ),
  },
  [routes.quizathonsRegistrationSuccess]: {
    load: () =>
      import('./screens/registrationSuccess/QuizathonRegistrationSuccessController').then(
        (module) => module.QuizathonRegistrationSuccessController,
      ),
  },
};
