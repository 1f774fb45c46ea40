import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const duelsScreens: Screens = {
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
