import type { UserDeviceMetaInfo } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { credentials, type Credential } from './credentials';

type StoredSignIn = Credential & { hasUserSignInWithGoogle?: boolean };

/** What signs the player in whom the device remembers; nothing when it remembers nobody. */
export async function getStoredUserNameAndPassword(
  device: UserDeviceMetaInfo | null,
): Promise<StoredSignIn | undefined> {
  if (!device?.userId) return undefined;
  try {
    const credential = await credentials.read(device.userId);
    return credential && { ...credential, hasUserSignInWithGoogle: device.hasUserSignInWithGoogle };
  } catch (error) {
    logger.error('ERROR ::: found in getStoredUserNameAndPassword', error);
    return undefined;
  }
}
