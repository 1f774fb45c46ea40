/*
 * Registers the practice screens under their routes and declares the inputs that some of them
 * take. Each entry holds a `load` function around a dynamic import, so a screen's module is
 * requested when `load` is called and not when this table is read. The two leaderboard routes
 * share one entry and one input type.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { PracticeQuizRequest } from './services/practiceQuizService';

type LeaderboardInput = {
  mcqId: Id;
  /** After the player's own play. */
  showAd?: boolean;
};

/**
 * Merges into the interface of the navigation module, so the routes and their inputs are checked
 * together wherever ScreenInputs is used. A screen that starts to need an input has to get its key
 * here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    /** One category. */
    [routes.practiceQuizListing]: { category: string; heading: string };
    [routes.practiceQuizDetail]: PracticeQuizRequest;
    [routes.practiceQuizParticipation]: PracticeQuizRequest;
    [routes.practiceQuizLeaderboard]: LeaderboardInput;
    [routes.fastestFingersFirstLeaderboard]: LeaderboardInput;
  }
}

/**
 * One object serves two routes, so a change to it, such as a new flag, reaches both leaderboards.
 */
const leaderboard: Screens[keyof Screens] = {
  load: () =>
    import('./screens/leaderboard/PracticeQuizLeaderboardController').then(
      (module) => module.PracticeQuizLeaderboardController,
    ),
};

export const practiceScreens: Screens = {
  [routes.practiceQuizCategoryListing]: {
    load: () =>
      import('./screens/categories/PracticeQuizCategoryListingController').then(
        (module) => module.PracticeQuizCategoryListingController,
      ),
  },
  [routes.practiceQuizListing]: {
    load: () =>
      import('./screens/list/PracticeQuizListingController').then(
        (module) => module.PracticeQuizListingController,
      ),
  },
  [routes.practiceQuizDetail]: {
    load: () =>
      import('./screens/detail/PracticeQuizDetailController').then(
        (module) => module.PracticeQuizDetailController,
      ),
  },
  [routes.practiceQuizParticipation]: {
    load: () =>
      import('./screens/play/PracticeQuizParticipationController').then(
        (module) => module.PracticeQuizParticipationController,
      ),
    isGame: true,
  },
  [routes.practiceQuizLeaderboard]: leaderboard,
  // The levels of fastest finger first are ranked like quizzes, by the same call.
  [routes.fastestFingersFirstLeaderboard]: leaderboard,
  [routes.createPractiseQuiz]: {
    load: () =>
      import('./screens/authoring/CreatePractiseQuizController').then(
        (module) => module.CreatePractiseQuizController,
      ),
  },
};
