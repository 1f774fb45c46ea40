/*
 * Chooses between opening a screen and asking for sign-in, by whether a player is signed in at the
 * moment of the call. A visitor's target and data go to the bottom sheet as navigation parameters,
 * and the stack stays as it is.
 */
import type { RouteName } from '@/core/config/routes';
import { uncheckedNavigation } from '@/core/navigation/navigation';
import type { InputArgument } from '@/core/navigation/screens';
import { askForLoginBottomSheetWithRef } from './askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from './http';
import { navigateToComponent } from './navigateToComponent';

/**
 * The target comes after the spread, so a screenName inside the data cannot win: with 'Elsewhere'
 * in the data, a call for PrizedQuizLobby still leads to PrizedQuizLobby.
 */
const askForLogin = (screenName: RouteName, data: object = {}) =>
  askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams: { ...data, screenName } });

/** For screens that need a signed-in player: others are asked to sign in and are led there after it. */
export const navigateWithLoginCheckService = {
  navigateWithLoginCheck<Name extends RouteName>(
    screenName: Name,
    ...data: InputArgument<Name>
  ): void {
    if (isUserLoggedIn()) navigateToComponent(screenName, ...data);
    else askForLogin(screenName, ...data);
  },

  navigateWithLoginCheckWithReplace<Name extends RouteName>(
    screenName: Name,
    ...[data]: InputArgument<Name>
  ): void {
    // The route's params hold the input under data, while the sheet gets the same fields flat,
    // beside screenName.
    if (isUserLoggedIn()) uncheckedNavigation.replace(screenName, { data });
    else askForLogin(screenName, data);
  },
};
