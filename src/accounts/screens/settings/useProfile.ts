import { useEffect, useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLatest } from '@/core/kit/useLatest';
import { useLifetime } from '@/core/kit/useLifetime';
import { appState } from '@/core/services/appState';
import { connection } from '@/platform/connection';
import { profileService, type ProfileInfo } from '@/profile/services/profileService';
import { walletService } from '@/wallet/services/walletService';

/**
 * The signed-in player's profile: first as the screen got it, then as the service has it. It is read
 * again when the player comes back to the app, because the link in a verification e-mail opens
 * outside of it.
 */
export function useProfile(userId: string | undefined, given: ProfileInfo | undefined) {
  const [profileInfo, setProfileInfo] = useState(given);
  const { on } = useLifetime();

  const read = useLatest(profileService.getProfileDetail);
  useEffect(() => {
    if (!userId) return;
    const refresh = async () => {
      if (!appState.getUser()?.emailVerified) void checkEmail();
      const reply = await read(userId);
      if (reply?.data) setProfileInfo(reply.data);
    };
    const checkEmail = async () => {
      const { status } = await walletService.checkEmailVerificationStatus();
      const user = appState.getUser();
      if (status !== statusString.success || user?.userId !== userId) return;
      appState.set({ userInfo: { ...user, emailVerified: true } });
    };
    void refresh();
    return on(connection.onReturn(() => void refresh()));
  }, [userId, read, on]);
  return [profileInfo, setProfileInfo] as const;
}
