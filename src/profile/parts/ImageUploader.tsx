import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { logger } from '@/core/services/logger';
import type { Media } from '@/core/services/records/common';
import { tellFailure } from '@/core/services/tellFailure';
import { useCustomTranslation } from '@/core/services/translation';
import { commonsService } from '@/identity/services/commonsService';
import { filePicker } from '@/platform/filePicker';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { shrinkPhoto } from '../services/shrinkPhoto';
import { UploadPopup } from './UploadPopup';

type Props = {
  modalVisible: boolean;
  onModalStateChange: (isVisible: boolean) => void;
  /** With where the picture lies on the device, as it was sent. */
  setImageAfterUpload: (image: Media, address: string) => void;
  /** In pixels: a larger picture is made smaller before it is sent. */
  longestSide: number;
};

/** Takes a picture from the player's library to the service. */
export function ImageUploader(props: Props) {
  const { modalVisible, onModalStateChange, setImageAfterUpload, longestSide } = props;
  const { translationFn } = useCustomTranslation();
  const [uri, setUri] = useState<string | null>(null);

  const [pickImage] = useOneAtATime(async () => {
    try {
      setUri(await filePicker.picture());
    } catch (error) {
      logger.logAPI('ERROR ::: found in ImageUploader in pickImage', error);
    }
  });

  const [uploadImage, isUploading] = useOneAtATime(async (picked: string) => {
    const address = await shrinkPhoto(picked, longestSide);
    const reply = await commonsService.uploadSingleImage(address);
    if (!reply.data) {
      const refusal = translationFn(textKeys.somethingWentWrongPleaseTryAgain);
      return tellFailure(reply, reply.message || refusal);
    }
    const { imageId, imageCfUrl, imageS3Url } = reply.data;
    setImageAfterUpload({ mediaId: imageId, cfUrl: imageCfUrl, s3Url: imageS3Url }, address);
    setUri(null);
    onModalStateChange(false);
  });

  return (
    <UploadPopup
      testID="imageUploader"
      isVisible={modalVisible}
      title={translationFn(textKeys.uploadImage)}
      isBusy={isUploading}
      onClose={() => {
        setUri(null);
        onModalStateChange(false);
      }}
    >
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
