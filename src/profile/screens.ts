import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const profileScreens: Screens = {
  [routes.bellNotifications]: {
    load: () =>
      import('./screens/bell/BellNotificationsController').then(
        (module) => module.BellNotificationsController,
      ),
  },
};
