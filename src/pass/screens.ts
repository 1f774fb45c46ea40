import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const passScreens: Screens = {
  [routes.passTrial]: {
    load: () => import('./screens/trial/PassTrialController').then((m) => m.PassTrialController),
  },
  [routes.passAlreadyClaimed]: {
    load: () =>
      import('./screens/alreadyClaimed/PassAlreadyClaimedController').then(
        (m) => m.PassAlreadyClaimedController,
      ),
  },
};
