import type { UserDeviceMetaInfo } from '@/core/services/appState';
import { credentials, type Secret } from './credentials';

type StoredSignIn = Secret & { hasUserSignInWithGoogle?: boolean };

/**
 * What signs the player in whom the device remembers; nothing when it remembers nobody. Rejects when
 * the phone does not hand it out now.
 */
export async function getStoredUserNameAndPassword(
  device: UserDeviceMetaInfo | null,
): Promise<StoredSignIn | undefined> {
  if (!device?.userId) return undefined;
  const secret = await credentials.read(device.userId);
  return secret && { ...secret, hasUserSignInWithGoogle: device.hasUserSignInWithGoogle };
}
