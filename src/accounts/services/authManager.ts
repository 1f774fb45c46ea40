import { analytics } from '@/core/services/analytics';
import { appState, type UserDeviceMetaInfo } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { credentials, type Credential } from './credentials';

type StoredSignIn = Credential & { hasUserSignInWithGoogle?: boolean };

/** What several screens share around the signed-in player. */
export const authManager = {
  /** What signs the player in whom the device remembers; nothing when it remembers nobody. */
  async getStoredUserNameAndPassword(
    device: UserDeviceMetaInfo | null,
  ): Promise<StoredSignIn | undefined> {
    if (!device?.userId) return undefined;
    try {
      const credential = await credentials.read(device.userId);
      return (
        credential && { ...credential, hasUserSignInWithGoogle: device.hasUserSignInWithGoogle }
      );
    } catch (error) {
      logger.error('ERROR ::: found in authManager inside getStoredUserNameAndPassword', error);
      return undefined;
    }
  },

  async setMixpanelUserIdentity(): Promise<void> {
    const player = appState.getUser();
    if (!player) return;
    await analytics.assignIdentity(player.userId);
    analytics.setUserProfile({
      lastLogin: new Date(),
      $avatar: player.profilePhoto?.imageUrl ?? '',
      $name: player.name,
      $gender: player.gender ?? '',
    });
  },
};

export const useAuthManager = () => authManager;
