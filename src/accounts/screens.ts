/*
 * Registers the account routes with loaders that import a screen only when it is called for, and
 * declares what the login and signup routes take as input.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

/**
 * This merges into the interface of the navigation module, so inputs are typed by route name; it
 * leaves nothing at run time.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.login]: {
      /** Is in already, and asked for a friend's code. */
      isNewUser?: boolean;
    };
    [routes.signup]: {
      /** A friend's code. */
      ref?: string;
    };
  }
}

/**
 * The three entrance screens share one module, so loading one brings in the others.
 */
const loadEntrance = async () => (await import('./screens/entranceScreens')).entranceScreens;

export const accountsScreens: Screens = {
  [routes.chooseLanguage]: {
    load: () =>
      import('./screens/chooseLanguage/ChooseLanguageController').then(
        (m) => m.ChooseLanguageController,
      ),
  },
  [routes.login]: { load: async () => (await loadEntrance()).LoginController },
  [routes.signup]: { load: async () => (await loadEntrance()).SignupController },
  [routes.forgetPassword]: { load: async () => (await loadEntrance()).ForgetPasswordController },
  [routes.settings]: {
    load: () => import('./screens/settings/SettingsController').then((m) => m.SettingsController),
  },
  [routes.deleteAccount]: {
    load: () =>
      import('./screens/deleteAccount/DeleteAccountController').then(
        (m) => m.DeleteAccountController,
      ),
  },
};
