import { useEffect, useState } from 'react';
import { storageService } from '@/core/services/storage';

type Flag = 'hasUserSeenKBCBanner' | 'hasUserSeenFFFBanner' | 'hasUserSeenSscBanner';

/** The banner comes once: until the phone has said so, it has been seen. */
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
