import { useState } from 'react';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { appState } from '@/core/services/appState';
import { findIn } from '@/core/services/http';
import type { ProfileInfo } from '@/profile/services/profileService';
import { readProfile } from '@/profile/services/readProfile';
import { checkVerification } from '@/wallet/services/checkVerification';

/**
 * The signed-in player's profile. It is read again when the player comes back to the app, because the
 * link in a verification e-mail opens outside of it.
 */
export function useProfile(userId: string | undefined) {
  const [profileInfo, setProfileInfo] = useState<ProfileInfo>();
  const read = useNewestRequest(readProfile);
  useOnVisit(() => {
    if (!userId) return;
    checkVerification();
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
