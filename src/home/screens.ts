/*
 * Tells the navigation which component belongs to each route of this part of the app, and what
 * input a route takes.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import { LandingPageController } from './screens/landing/LandingPageController';
import type { LearnMoreFlow } from './screens/learnMore/learnMoreDetails';

declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.learnMore]: { flow: LearnMoreFlow };
  }
}

export const homeScreens: Screens = {
  // Every start leads here, so its code comes with the app's own.
  [routes.home]: { get: () => LandingPageController },
  [routes.whatsNewListController]: {
    // The import runs only when `load` is called, so this code stays out of the first start.
    load: () =>
      import('./screens/whatsNew/WhatsNewListController').then((m) => m.WhatsNewListController),
  },
  [routes.learnMore]: {
    load: () =>
      import('./screens/learnMore/LearnMoreController').then((m) => m.LearnMoreController),
  },
};
