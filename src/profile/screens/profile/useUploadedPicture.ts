import { useEffect, useRef, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { analytics } from '@/core/services/analytics';
import { hasAnswered } from '@/core/services/http';
import type { Media } from '@/core/services/records/common';
import { commonsService } from '@/identity/services/commonsService';

/** A picture that the player has uploaded and does not wear yet. */
export function useUploadedPicture() {
  const [uploaded, setUploaded] = useState<Media>();
  /** Nobody wears it: it need not stay with the service. */
  const unused = useRef<Media>(undefined);
  useEffect(() => {
    unused.current = uploaded;
  }, [uploaded]);

  function drop() {
    const mediaId = unused.current?.mediaId;
    if (mediaId) void commonsService.deleteSingleUploadedImage(mediaId);
  }
  useEffect(() => drop, []);

  return {
    uploaded,
    setUploaded,

    clear() {
      drop();
      setUploaded(undefined);
    },

    /** Whether the service has made it the player's picture; if not, the player is told. */
    async wear(picture: Media): Promise<boolean> {
      // From here on it may be worn, also when the screen is left or the answer gets lost.
      unused.current = undefined;
      const photo = { imageId: picture.mediaId ?? '', imageUrl: picture.cfUrl };
      const photos = { profilePhoto: photo, profileThumbnailPhoto: photo };
      const reply = await commonsService.saveProfilePicture(photos);
      if (reply.status === statusString.success) {
        analytics.trackEvent(mixpanelEvents.profile.PROFILE_IMAGE_CHANGE, { flow: 'Profile' });
        return true;
      }
      if (hasAnswered(reply)) unused.current = picture;
      return false;
    },
  };
}

export type UploadedPicture = ReturnType<typeof useUploadedPicture>;
