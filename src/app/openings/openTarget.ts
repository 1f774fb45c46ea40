import { routes, type RouteName } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from '@/core/services/http';
import type { DeepLinkTarget } from './deepLinkTarget';

/** Screens that have nothing to show to a visitor. */
const needsPlayer: readonly RouteName[] = [routes.prizedQuizLobby, routes.balancesAndHistory];

/**
 * Opens what a link or a notification names on top of the current screen, which may be a running
 * quiz. A screen that already shows just that stays as it is.
 */
export function openTarget({ screenName, data }: DeepLinkTarget): void {
  if (!screenName) return;
  if (needsPlayer.includes(screenName) && !isUserLoggedIn()) {
    askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams: { ...data, screenName } });
    return;
  }
  const { name, params } = navigation.getCurrentRoute();
  const isOpen = name === screenName && JSON.stringify(params.data) === JSON.stringify(data);
  if (!isOpen) uncheckedNavigation.push(screenName, { data });
}
