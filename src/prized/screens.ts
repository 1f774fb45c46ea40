import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const prizedScreens: Screens = {
  [routes.prizedQuizzesList]: {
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
