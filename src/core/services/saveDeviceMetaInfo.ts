import { inOrder } from '@/core/kit/inOrder';
import { appState, type UserDeviceMetaInfo } from './appState';
import { storageService } from './storage';

const inTurn = inOrder();

/**
 * Changes settings of this device, in the app's state and where they outlive the app. Only what changes is
 * written: another tab of the browser may have changed the rest, and remember another player, since this one
 * read it.
 */
export function saveDeviceMetaInfo(change: UserDeviceMetaInfo) {
  const known = appState.get().userDeviceMetaInfo;
  appState.set({ userDeviceMetaInfo: { ...known, ...change } });
  return inTurn(async () => {
    const stored = await storageService.getUserDeviceMetaInfo();
    return storageService.updateUserDeviceMetaInfo({ ...(stored ?? known), ...change });
  });
}
