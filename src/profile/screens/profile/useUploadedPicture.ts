import { useEffect, useRef, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { analytics } from '@/core/services/analytics';
import type { Photo } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import type { Media } from '@/core/services/records/common';
import { commonsService } from '@/identity/services/commonsService';
import { shrinkPhoto, THUMBNAIL } from '../../services/shrinkPhoto';

type OwnPicture = Media & {
  /** Where it lies on the device. */
  address: string;
};

const deletePicture = (mediaId?: string) => {
  if (mediaId) void commonsService.deleteSingleUploadedImage(mediaId);
};

const toPhoto = ({ mediaId = '', cfUrl }: Media): Photo => ({ imageId: mediaId, imageUrl: cfUrl });

/** Nothing if it cannot be had: then the photo itself must do. */
async function uploadThumbnail(address: string): Promise<Photo | undefined> {
  const reply = await commonsService.uploadSingleImage(await shrinkPhoto(address, THUMBNAIL));
  return reply.data && { imageId: reply.data.imageId, imageUrl: reply.data.imageCfUrl };
}

/** A picture that the player has uploaded, but not yet made their profile picture. */
export function useUploadedPicture() {
  const [uploaded, setUploaded] = useState<OwnPicture>();
  /** An upload that is nobody's profile picture: the service is told to delete it. */
  const unused = useRef<Media>(undefined);
  useEffect(() => {
    unused.current = uploaded;
  }, [uploaded]);

  const deleteUnused = () => deletePicture(unused.current?.mediaId);
  useEffect(() => deleteUnused, []);
  /** In place of the one before, if there was one. */
  function hold(picture?: OwnPicture) {
    deleteUnused();
    setUploaded(picture);
  }

  return {
    uploaded,
    hold,
    clear: () => hold(),
    /** Once it has been saved: nobody deletes it any more. */
    forget: () => setUploaded(undefined),

    /** Whether the service has made it the player's picture; if not, the player is told. */
    async setAsProfilePicture(picture: OwnPicture): Promise<boolean> {
      // The service may make it the player's picture even if its answer gets lost: keep it there.
      unused.current = undefined;
      const photo = toPhoto(picture);
      const isSamePlayer = samePlayer();
      const thumbnail = await uploadThumbnail(picture.address);
      if (!isSamePlayer()) return false;
      const reply = await commonsService.saveProfilePicture({
        profilePhoto: photo,
        profileThumbnailPhoto: thumbnail ?? photo,
      });
      if (reply.status === statusString.success) {
        analytics.trackEvent(mixpanelEvents.profile.PROFILE_IMAGE_CHANGE, { flow: 'Profile' });
        return true;
      }
      if (hasAnswered(reply)) {
        unused.current = picture;
        deletePicture(thumbnail?.imageId);
      }
      return false;
    },
  };
}

export type UploadedPicture = ReturnType<typeof useUploadedPicture>;
