import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const prepScreens: Screens = {
  [routes.kbcLevelSelection]: {
    load: () =>
      import('./screens/levelSelection/KbcLevelSelectionController').then(
        (module) => module.KbcLevelSelectionController,
      ),
  },
  [routes.kbcPrizeLevel]: {
    load: () =>
      import('./screens/prizeLevel/KbcPrizeLevelController').then(
        (module) => module.KbcPrizeLevelController,
      ),
  },
  [routes.kbcParticipation]: {
    load: () =>
      import('./screens/participation/KbcParticipationController').then(
        (module) => module.KbcParticipationController,
      ),
    isGame: true,
  },
  [routes.kbcLevelResult]: {
    load: () =>
      import('./screens/levelResult/KbcLevelResultController').then(
        (module) => module.KbcLevelResultController,
      ),
    isGame: true,
  },
  [routes.fastestFingersFirstLevelSelection]: {
    load: () =>
      import('./screens/finger/ladder/FffLevelSelectionController').then(
        (module) => module.FffLevelSelectionController,
      ),
  },
  [routes.fastestFingersFirstQuestionGrid]: {
    load: () =>
      import('./screens/finger/grid/FffQuestionGridController').then(
        (module) => module.FffQuestionGridController,
      ),
  },
  [routes.fastestFingersFirstQuiz]: {
    load: () =>
      import('./screens/finger/quiz/FffQuizController').then((module) => module.FffQuizController),
    isGame: true,
  },
  [routes.sscCategorySelection]: {
    load: () =>
      import('./screens/exam/papers/SscCategorySelectionController').then(
        (module) => module.SscCategorySelectionController,
      ),
  },
  [routes.sscCategoryInfo]: {
    load: () =>
      import('./screens/exam/papers/SscCategoryInfoController').then(
        (module) => module.SscCategoryInfoController,
      ),
  },
  [routes.sscLevelSelection]: {
    load: () =>
      import('./screens/exam/ladder/SscLevelSelectionController').then(
        (module) => module.SscLevelSelectionController,
      ),
  },
  [routes.sscQuiz]: {
    load: () =>
      import('./screens/exam/quiz/SscQuizController').then((module) => module.SscQuizController),
    isGame: true,
  },
  [routes.sscScoreInsights]: {
    load: () =>
      import('./screens/exam/insights/SscScoreInsightsController').then(
        (module) => module.SscScoreInsightsController,
      ),
  },
  [routes.sscResponse]: {
    load: () =>
      import('./screens/exam/responses/SscQuizResponseController').then(
        (module) => module.SscQuizResponseController,
      ),
  },
};
