/*
 * Ties the language screen to its route; its code is imported only when `load` is called.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const textsScreens: Screens = {
  [routes.chooseLanguage]: {
    load: () =>
      import('@/accounts/screens/chooseLanguage/ChooseLanguageController').then(
        (module) => module.ChooseLanguageController,
      ),
  },
};
