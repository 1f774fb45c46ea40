import { useEffect, useState } from 'react';
import { storageService } from '@/core/services/storage';

type Flag = 'hasUserSeenKBCBanner' | 'hasUserSeenFFFBanner' | 'hasUserSeenSscBanner';

/** The banner shows until the player closes it. It stays away while the phone looks whether they have. */
export function useBanner(flag: Flag) {
  const [isSeen, setIsSeen] = useState(true);
  useEffect(() => {
    void storageService.getDataFromUserActionBasedInfo(flag, false).then(setIsSeen);
  }, [flag]);
  const close = () => {
    void storageService.setDataInUserActionBasedInfo(flag, true);
    setIsSeen(true);
  };
  return { isBannerSeen: isSeen, onBannerClose: close };
}
