/*
 * Ties the routes of the duels to their screens and says what input some of them take. The
 * declaration widens the app's shared ScreenInputs, and duelsScreens gives each route a `load`
 * that imports the screen's module and picks the component out of it. The imports sit inside
 * functions, so reading this table loads no screen.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { Duel } from '@/core/services/records/mcq';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import type { ShownResult } from './rules/duelResult';

/**
 * Merges into the interface of the navigation module and exists for the type checker alone. The
 * computed keys need `routes` to keep its literal types; as plain strings they would not compile
 * here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.challengeSearchController]: { category: string };
    /**
     * `flow` tells the two inputs apart: with 'completed' mcqInfo is a result to show, without it
     * the duel's record. Check it before reading mcqInfo.
     */
    [routes.challengeMatchedController]:
      | { mcqId: Id; flow?: undefined; mcqInfo: Duel }
      | { mcqId: Id; flow: 'completed'; mcqInfo: ShownResult };
    [routes.challengeParticipationController]: { mcqId: Id };
    /** Null while nobody knows it. */
    [routes.vornelleRating]: { rating: number | null };
    [routes.vnrTierChangeController]: TierChangeResult & {
      /** How the opener goes on afterwards. */
      onBadgeClose: () => void;
    };
  }
}

/**
 * Shared by the play's own route and the matched screen, which calls it ahead of time. A module
 * that has loaded is kept, so the later import gets it at once.
 */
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
        // Load the play's code while the players wait: the duel begins on the second.
        loadPlay().catch(() => undefined);
        // Returned without waiting for the play's code, so a slow or failed load there does not
        // hold up this screen. The empty catch above keeps such a failure from becoming an
        // unhandled rejection.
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
