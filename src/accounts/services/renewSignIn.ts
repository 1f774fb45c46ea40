import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { snackbarRef } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { isUndecided } from '@/identity/services/replaySignIn';
import { textKeys } from '@/texts/textKeys';
import { signInOrLeave } from './accountDeletion';
import { clearPlayerData } from './forgetPlayer';

/**
 * For a player whose sign-in the service does not know any more: signs in with what the device remembers,
 * or asks to log in. What the device keeps stays: another tab may have written it for somebody else. Resolves
 * with whether the player is in again.
 */
export async function renewSignIn(): Promise<boolean> {
  const lapsed = appState.getUser();
  const device = await storageService.getUserDeviceMetaInfo();
  if (device) appState.set({ userDeviceMetaInfo: device });
  const isRemembered = appState.get().userDeviceMetaInfo?.userId === lapsed?.userId;
  const outcome = isRemembered ? await signInOrLeave() : 'nobody';
  // The service may give the same token again.
  if (outcome === 'signedIn') return true;
  // The service did not answer: the next request tries again.
  if (isUndecided(outcome)) return false;
  if (outcome === 'deleted') {
    navigation.reset([{ name: routes.home }, { name: routes.login }]);
    return false;
  }
  // The player was quicker.
  if (appState.getUser()?.token !== lapsed?.token) return true;
  askToLogIn();
  return false;
}

function askToLogIn() {
  analytics.resetIdentity();
  appState.set({ userInfo: {} });
  clearPlayerData();
  navigation.reset([{ name: routes.home }, { name: routes.login }]);
  snackbarRef.showSnackbar(translationFn(textKeys.pleaseLogIn));
}
