import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

const loadPlay = () =>
  import('./screens/play/ChallengeParticipationController').then(
    (module) => module.ChallengeParticipationController,
  );

export const duelsScreens: Screens = {
  [routes.challengeHomeController]: {
    load: () =>
      import('./screens/home/ChallengeHomeController').then(
        (module) => module.ChallengeHomeController,
      ),
  },
  [routes.challengeCategorySelectionController]: {
    load: () =>
      import('./screens/categories/ChallengeCategorySelectionController').then(
        (module) => module.ChallengeCategorySelectionController,
      ),
  },
  [routes.challengeSearchController]: {
    load: () =>
      import('./screens/search/ChallengeSearchController').then(
        (module) => module.ChallengeSearchController,
      ),
  },
  [routes.challengeMatchedController]: {
    load: () =>
      import('./screens/matched/ChallengeMatchedController').then((module) => {
        // The duel begins on the second: its code is read while the players wait.
        loadPlay().catch(() => undefined);
        return module.ChallengeMatchedController;
      }),
  },
  [routes.challengeParticipationController]: { load: loadPlay, isGame: true },
  [routes.challengeIntroduction]: {
    load: () =>
      import('./screens/introduction/ChallengeIntroductionDetail').then(
        (module) => module.ChallengeIntroductionDetail,
      ),
  },
  [routes.vornelleRating]: {
    load: () =>
      import('./screens/rating/VornelleRatingController').then(
        (module) => module.VornelleRatingController,
      ),
  },
  [routes.vnrTierChangeController]: {
    load: () =>
      import('./screens/tierChange/VNRTierChangeController').then(
        (module) => module.VNRTierChangeController,
      ),
  },
};
