import { createBottomSheetRef } from '../kit/createBottomSheetRef';
import type { NavigationParams } from '../navigation/stack';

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
