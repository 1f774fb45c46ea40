/*
 * Registers the screens for prized quizzes: for the type checker, what input most of their routes
 * take, and for the app, how each screen is loaded. Both halves use the same route constants as
 * keys. A screen's module is imported only when its `load` is called, so importing this table does
 * not pull the screens in.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import type { ListChoice } from '@/quiz/parts/useListChoice';
import type { RegistrationData } from './screens/registration/useRegistration';

declare module '@/core/navigation/screens' {
  // Interfaces of one name merge, so these entries join those declared elsewhere. A route may not
  // be given a different type in two places.
  interface ScreenInputs {
    [routes.prizedQuizzesList]: ListChoice;
    /** The code is that of an arena, from the link of an invitation. */
    [routes.prizedQuizDetail]: { mcqId: Id; lobbyJoiningCode?: string };
    [routes.prizedQuizRegistration]: RegistrationData;
    [routes.prizedQuizRegistrationSuccess]: { mcqId: Id };
    /**
     * Takes the quiz itself, where the detail and response screens take only an id.
     */
    [routes.prizedQuizLeaderboard]: Mcq;
    [routes.responseQuizzes]: { mcqId: Id };
  }
}

export const prizedScreens: Screens = {
  [routes.prizedQuizzesList]: {
    // `load` resolves to the component, not to its module. The path is a literal, so the type
    // checker notices a renamed export.
    load: () =>
      import('./screens/list/PrizedQuizzesListController').then(
        (module) => module.PrizedQuizzesListController,
      ),
  },
  [routes.prizedQuizDetail]: {
    load: () =>
      import('./screens/detail/PrizedQuizDetailController').then(
        (module) => module.PrizedQuizDetailController,
      ),
  },
  [routes.prizedQuizRegistration]: {
    load: () =>
      import('./screens/registration/PrizedQuizRegistrationController').then(
        (module) => module.PrizedQuizRegistrationController,
      ),
  },
  [routes.prizedQuizRegistrationSuccess]: {
    load: () =>
      import('./screens/registrationSuccess/PrizedQuizRegistrationSuccessController').then(
        (module) => module.PrizedQuizRegistrationSuccessController,
      ),
  },
  [routes.prizedQuizLeaderboard]: {
    load: () =>
      import('./screens/leaderboard/PrizeQuizLeaderboardController').then(
        (module) => module.PrizeQuizLeaderboardController,
      ),
  },
  [routes.responseQuizzes]: {
    load: () =>
      import('./screens/response/ResponseViewController').then(
        (module) => module.ResponseViewController,
      ),
  },
  [routes.knockoutDetail]: {
    load: () =>
      import('./screens/knockout/KnockoutIntroductionDetail').then(
        (module) => module.KnockoutIntroductionDetail,
      ),
  },
};
