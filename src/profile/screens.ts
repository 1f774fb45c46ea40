/*
 * Ties the routes of the profile, the notifications and the lucky wheel to their screens, whose
 * modules are imported only when `load` is called.
 */
import { routes } from '@/core/config/routes';
import type { ScreenEntry, Screens } from '@/core/navigation/screens';

/** One of the tabs of the landing page too. */
export const profileScreen: ScreenEntry = {
  load: () =>
    import('./screens/profile/ProfileController').then((module) => module.ProfileController),
};

/**
 * The spread copies the shared entry, so `headerShown` is set for this route while `profileScreen`
 * itself stays unchanged.
 */
export const profileScreens: Screens = {
  [routes.profile]: { ...profileScreen, headerShown: true },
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
