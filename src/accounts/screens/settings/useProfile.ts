import { useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLatest } from '@/core/kit/useLatest';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { appState } from '@/core/services/appState';
import { findIn } from '@/core/services/http';
import { profileService, type ProfileInfo } from '@/profile/services/profileService';
import { walletService } from '@/wallet/services/walletService';

async function checkEmail(userId: string) {
  const { status } = await walletService.checkEmailVerificationStatus();
  const user = appState.getUser();
  if (status !== statusString.success || user?.userId !== userId) return;
  appState.set({ userInfo: { ...user, emailVerified: true } });
}

/**
 * The signed-in player's profile. It is read again when the player comes back to the app, because the
 * link in a verification e-mail opens outside of it.
 */
export function useProfile(userId: string | undefined) {
  const [profileInfo, setProfileInfo] = useState<ProfileInfo>();
  const read = useLatest(profileService.getProfileDetail);
  useOnVisit(() => {
    if (!userId) return;
    if (!appState.getUser()?.emailVerified) void checkEmail(userId);
    void read(userId).then((reply) => {
      const found = reply && findIn(reply);
      if (!found || found.phase === 'failed') return;
      // The sign-in knows some of it, too.
      const { name, email, gender } = appState.getUser() ?? {};
      setProfileInfo((known) => ({ name, email, gender, ...(found.data ?? known) }));
    });
  });
  return [profileInfo, setProfileInfo] as const;
}
