import { createSignal } from '@/core/kit/createSignal';

/** Where the player wanted to go before signing in. */
export type NavigationParams = { screenName?: string } & Record<string, unknown>;

type Request = { isOpen: boolean; navigationParams?: NavigationParams };

export const loginRequest = createSignal<Request>({ isOpen: false });

/** The one sheet that asks a signed-out player to sign in before an action. */
export const askForLoginBottomSheetWithRef = {
  showBottomSheet: (options: { navigationParams?: NavigationParams } = {}) =>
    loginRequest.set({ isOpen: true, navigationParams: options.navigationParams }),
  hideBottomSheet: () => loginRequest.set({ ...loginRequest.get(), isOpen: false }),
};
