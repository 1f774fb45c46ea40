import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { snackbarRef } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { signInOrLeave } from './accountDeletion';
import { clearPlayerData } from './forgetPlayer';

/**
 * For a player whose sign-in the service does not know any more: signs in with what the device remembers,
 * or asks to log in. What the device keeps stays: another tab may have written it for somebody else.
 */
export async function renewSignIn(): Promise<void> {
  const lapsed = appState.getUser();
  const device = await storageService.getUserDeviceMetaInfo();
  if (device) appState.set({ userDeviceMetaInfo: device });
  const isRemembered = appState.get().userDeviceMetaInfo?.userId === lapsed?.userId;
  const outcome = isRemembered ? await signInOrLeave() : 'nobody';
  // The service did not answer: the next request tries again.
  if (outcome === 'noAnswer' || outcome === 'unread') return;
  if (outcome === 'deleted')
    return navigation.reset([{ name: routes.home }, { name: routes.login }]);
  // Signed in anew, here or by the player.
  if (appState.getUser()?.token !== lapsed?.token) return;
  askToLogIn();
}

function askToLogIn() {
  analytics.resetIdentity();
  appState.set({ userInfo: {} });
  clearPlayerData();
  navigation.reset([{ name: routes.home }, { name: routes.login }]);
  snackbarRef.showSnackbar(translationFn(textKeys.pleaseLogIn));
}
