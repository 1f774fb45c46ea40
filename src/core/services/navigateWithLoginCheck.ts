import type { RouteName } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { askForLoginBottomSheetWithRef } from './askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from './http';
import { navigateToComponent } from './navigateToComponent';

type Data = Record<string, unknown>;

const askForLogin = (screenName: RouteName, data: Data) =>
  askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams: { ...data, screenName } });

/** For screens that need a signed-in player: others are asked to sign in and are led there after it. */
export const navigateWithLoginCheckService = {
  navigateWithLoginCheck(screenName: RouteName, data: Data = {}): void {
    if (isUserLoggedIn()) navigateToComponent(navigation, null, screenName, data);
    else askForLogin(screenName, data);
  },

  navigateWithLoginCheckWithReplace(screenName: RouteName, data: Data = {}): void {
    if (isUserLoggedIn()) navigation.replace(screenName, { data });
    else askForLogin(screenName, data);
  },
};
