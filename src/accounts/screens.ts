import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const accountsScreens: Screens = {
  [routes.login]: {
    load: () => import('./screens/login/LoginController').then((m) => m.LoginController),
  },
  [routes.signup]: {
    load: () => import('./screens/signup/SignupController').then((m) => m.SignupController),
  },
  [routes.forgetPassword]: {
    load: () =>
      import('./screens/forgetPassword/ForgetPasswordController').then(
        (m) => m.ForgetPasswordController,
      ),
  },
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
