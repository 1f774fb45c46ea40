import { appState, type UserDeviceMetaInfo } from './appState';
import { storageService } from './storage';

/**
 * Changes settings of this device, in the app's state and where they outlive the app. The record is
 * written whole: a setting that only one of the two places knew would be lost.
 */
export function saveDeviceMetaInfo(change: UserDeviceMetaInfo) {
  const userDeviceMetaInfo = { ...appState.get().userDeviceMetaInfo, ...change };
  appState.set({ userDeviceMetaInfo });
  return storageService.updateUserDeviceMetaInfo(userDeviceMetaInfo);
}
