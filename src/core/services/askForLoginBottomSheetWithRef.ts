import { createBottomSheetRef } from '../kit/createBottomSheetRef';

/** Where the player wanted to go before signing in. */
export type NavigationParams = { screenName?: string } & Record<string, unknown>;

const bottomSheetRef = createBottomSheetRef();
let navigationParams: NavigationParams | undefined;

/** The one sheet that asks a signed-out player to sign in before an action. */
export const askForLoginBottomSheetWithRef = {
  bottomSheetRef,
  getNavigationParams: () => navigationParams,
  showBottomSheet(options: { navigationParams?: NavigationParams } = {}) {
    navigationParams = options.navigationParams;
    bottomSheetRef.present();
  },
  hideBottomSheet: bottomSheetRef.close,
};
