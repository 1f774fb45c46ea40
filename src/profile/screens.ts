import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const profileScreens: Screens = {
  [routes.bellNotifications]: {
    load: () =>
      import('./screens/bell/BellNotificationsController').then(
        (module) => module.BellNotificationsController,
      ),
  },
  [routes.luckyWheel]: {
    load: () =>
      import('./screens/wheel/LuckyWheelController').then((module) => module.LuckyWheelController),
  },
};
