import { isSigningIn } from '@/accounts/services/signInRemembered';
import { routes, type RouteName } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from '@/core/services/http';
import type { DeepLinkTarget } from './deepLinkTarget';

/** Screens that have nothing to show to a visitor. */
const needsPlayer: readonly RouteName[] = [routes.prizedQuizLobby, routes.balancesAndHistory];

let forgetWaiting = () => {};

/**
 * On a slow line it turns out late that a player is signed in. What they have opened the app for waits, unless
 * they go on to something else.
 */
function openOncePlayerIsKnown(target: DeepLinkTarget) {
  const look = () => {
    if (isSigningIn.get() && !isUserLoggedIn()) return;
    forgetWaiting();
    openTarget(target);
  };
  const stops = [
    isSigningIn.subscribe(look),
    appState.subscribe(look),
    navigation.subscribe(() => forgetWaiting()),
  ];
  forgetWaiting = () => stops.forEach((stop) => stop());
}

/** Whether the player sees just that. */
export function isOpen({ screenName, data }: DeepLinkTarget): boolean {
  const { name, params } = navigation.getCurrentRoute();
  return name === screenName && JSON.stringify(params.data) === JSON.stringify(data);
}

/**
 * Opens what a link or a notification names on top of the current screen, which may be a running
 * quiz. A screen that already shows just that stays as it is.
 */
export function openTarget(target: DeepLinkTarget): void {
  const { screenName, data } = target;
  if (!screenName) return;
  forgetWaiting();
  if (needsPlayer.includes(screenName) && !isUserLoggedIn()) {
    if (isSigningIn.get()) return openOncePlayerIsKnown(target);
    askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams: { ...data, screenName } });
    return;
  }
  if (isOpen(target)) return;
  const { name } = navigation.getCurrentRoute();
  // Left below, this lobby would close the next one as soon as its own quiz begins.
  const isNextLobby = name === screenName && name === routes.prizedQuizLobby;
  uncheckedNavigation[isNextLobby ? 'replace' : 'push'](screenName, { data });
}
