/*
 * Lets the player pick a picture, look at it and send it. The outer component shows or hides the
 * dialog, and the inner one holds the picked address and passes the sending steps to `useUpload`.
 * A picture is shrunk, uploaded and then reported with both its service record and its address on
 * the device. Choosing and sending are separate presses, so another picture can be chosen before
 * anything leaves the device.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { withData } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import type { Media } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { commonsService } from '@/identity/services/commonsService';
import { filePicker } from '@/platform/filePicker';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { shrinkPhoto } from '../services/shrinkPhoto';
import { UploadPopup } from './UploadPopup';
import { useFilePlace, useUpload, type ClaimPlace } from './useUpload';

type Props = {
  modalVisible: boolean;
  onModalStateChange: (isVisible: boolean) => void;
  /** With where the picture lies on the device, as it was sent. */
  setImageAfterUpload: (image: Media, address: string) => void;
  /** In pixels: a larger picture is made smaller before it is sent. */
  longestSide: number;
};

/** Takes a picture from the player's library to the service. */
export function ImageUploader({ modalVisible, ...props }: Props) {
  // Claimed out here because this component stays mounted while the dialog comes and goes. Hiding
  // the dialog unmounts the inner part and forgets its picked picture, but not this hook's state.
  const claimPlace = useFilePlace();
  return modalVisible ? <Uploader {...props} claimPlace={claimPlace} /> : null;
}

type UploaderProps = Omit<Props, 'modalVisible'> & { claimPlace: ClaimPlace };

function Uploader(props: UploaderProps) {
  const { onModalStateChange, setImageAfterUpload, longestSide, claimPlace } = props;
  const { translationFn } = useCustomTranslation();
  // Closing is a request: the dialog goes once the parent sets `modalVisible` to false.
  const close = () => onModalStateChange(false);
  // Null until something is picked; this decides between the select button and the preview with
  // its two buttons.
  const [uri, setUri] = useState<string | null>(null);

  const [pickImage] = useOneAtATime(async () => {
    try {
      // Whatever the picker resolves to replaces the former pick, and a null leads back to the
      // select button.
      setUri(await filePicker.picture());
    } catch (error) {
      // A failed pick is logged and goes no further. The address is left as it was, so a picture
      // chosen earlier can still be sent.
      logger.logAPI('ERROR ::: found in ImageUploader in pickImage', error);
    }
  });

  const [uploadImage, isUploading] = useUpload({
    title: textKeys.uploadImage,
    claimPlace,
    async send(picked) {
      // The shrunk file is what gets uploaded, and its address travels on with the reply. Using
      // `picked` later would point to the larger original.
      const address = await shrinkPhoto(picked, longestSide);
      const reply = await commonsService.uploadSingleImage(address);
      return withData(reply, (image) => ({ ...image, address }));
    },
    // Translates the upload reply's field names into those of a media record; the device address
    // goes separately.
    onUploaded: ({ imageId, imageCfUrl, imageS3Url, address }) =>
      setImageAfterUpload({ mediaId: imageId, cfUrl: imageCfUrl, s3Url: imageS3Url }, address),
    // Removes an uploaded image from the service by its id. Nobody waits for the outcome.
    drop: ({ imageId }) => void commonsService.deleteSingleUploadedImage(imageId),
    close,
  });

  // While a picture is being sent the change button is disabled, so the preview keeps showing the
  // one under way.
  return (
    <UploadPopup testID="imageUploader" title={translationFn(textKeys.uploadImage)} onClose={close}>
      {uri ? (
        <>
          <View style={styles.frame}>
            <Picture source={{ uri }} resizeMode="contain" style={styles.picture} />
          </View>
          <PrimaryButton
            testID="imageUploader.upload"
            title={translationFn(textKeys.uploadImage)}
            isBusy={isUploading}
            onPress={() => void uploadImage(uri)}
          />
          <PrimaryButton
            testID="imageUploader.change"
            look="outlined"
            title={translationFn(textKeys.changeImage)}
            disabled={isUploading}
            onPress={() => void pickImage()}
          />
        </>
      ) : (
        <PrimaryButton
          testID="imageUploader.select"
          icon="image"
          title={translationFn(textKeys.selectImage)}
          onPress={() => void pickImage()}
        />
      )}
    </UploadPopup>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  picture: { width: 200, height: 200 },
});
