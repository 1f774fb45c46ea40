import { useEffect, useRef, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { analytics } from '@/core/services/analytics';
import { hasAnswered } from '@/core/services/http';
import type { Media } from '@/core/services/records/common';
import { commonsService } from '@/identity/services/commonsService';

/** A picture that the player has uploaded, but not yet made their profile picture. */
export function useUploadedPicture() {
  const [uploaded, setUploaded] = useState<Media>();
  /** An upload that is nobody's profile picture: the service is told to delete it. */
  const unused = useRef<Media>(undefined);
  useEffect(() => {
    unused.current = uploaded;
  }, [uploaded]);

  function deleteUnused() {
    const mediaId = unused.current?.mediaId;
    if (mediaId) void commonsService.deleteSingleUploadedImage(mediaId);
  }
  useEffect(() => deleteUnused, []);

  return {
    uploaded,
    setUploaded,

    clear() {
      deleteUnused();
      setUploaded(undefined);
    },

    /** Whether the service has made it the player's picture; if not, the player is told. */
    async setAsProfilePicture(picture: Media): Promise<boolean> {
      // The service may make it the player's picture even if its answer gets lost: keep it there.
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
