import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { playerShelf } from '@/core/services/playerShelf';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { storageService } from '@/core/services/storage';
import type { SignedInUser } from '@/identity/services/accountService';
import { credentials } from '@/identity/services/credentials';

/** Who had switched duels off is left alone from the first moment on. */
async function takeOverAvailability(userId: string) {
  const wasOnline = await storageService.getDataFromUserActionBasedInfo('isUserOnline', null);
  if (wasOnline === null) return;
  await playerShelf<boolean>('isUserOnline', userId).change((newer) => newer ?? wasOnline);
}

async function takeOverSignIn({ userId, token, email, password }: SignedInUser) {
  const { userDeviceMetaInfo } = appState.get();
  const known = await credentials.read(userId);
  const google = email && password ? { username: email, password } : undefined;
  const isTaken = await credentials.remember(userId, { ...google, ...known, token });
  if (!userDeviceMetaInfo?.userId) await saveDeviceMetaInfo({ userId });
  return isTaken;
}

/**
 * Earlier versions of the app kept the player's record with its secrets in the open. At the first start after
 * the update these go to the phone's secure store, so that nobody is signed out. Until that has taken them,
 * the record stays as it is.
 */
export async function takeOverEarlierVersion(): Promise<void> {
  try {
    const kept: Partial<SignedInUser> | null = await storageService.getUserInfo();
    if (!kept?.userId || !kept.token) return;
    const player = kept as SignedInUser;
    const remembered = appState.get().userDeviceMetaInfo?.userId ?? player.userId;
    if (remembered === player.userId) {
      await takeOverAvailability(player.userId);
      if (!(await takeOverSignIn(player))) return;
    }
    await storageService.updateUserInfo(player);
  } catch (error) {
    logger.error('ERROR ::: found in takeOverEarlierVersion', error);
  }
}
