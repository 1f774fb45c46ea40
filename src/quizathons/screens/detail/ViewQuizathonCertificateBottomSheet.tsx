/*
 * Shows the picture of a certificate under a row with a heading, a download button and a close
 * button. It keeps no state and does no work of its own: the address, the progress of the download
 * and both actions come from its owner.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { certificateStyles } from './certificateStyles';

type Props = {
  address: string;
  /**
   * Disables the download button while true; the close button stays usable.
   */
  isDownloading: boolean;
  onDownload: () => void;
  onClose: () => void;
};

/** The player's own certificate, to look at and to keep. */
export function ViewQuizathonCertificateBottomSheet(props: Props) {
  const { address, isDownloading, onDownload, onClose } = props;
  const colors = useColors();
  const styles = certificateStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The look that both buttons share. Each spreads it first and then adds its own label, icon and
  // action.
  const button = {
    buttonSize: 34,
    iconSizePercent: 60,
    borderColor: colors.separatorNonOpaque,
    tintColor: colors.iconsPrimary,
  };
  // The heading takes the `side` style, whose flex pushes the two buttons to the end of the row.
  // The picture is fitted with "contain", so a certificate of another shape than the box is shown
  // whole, with free space beside it, and is not cropped.
  return (
    <View testID="certificate" style={styles.content}>
      <View style={styles.row}>
        <AppText role="heading" style={[textStyles(colors).headlineBold, styles.side]}>
          {translationFn(textKeys.certificate)}
        </AppText>
        <ImageButton
          {...button}
          testID="certificate.download"
          label={translationFn(textKeys.save)}
          imageSource={<Icon name="download" />}
          disabled={isDownloading}
          onPress={onDownload}
        />
        <ImageButton
          {...button}
          testID="certificate.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          onPress={onClose}
        />
      </View>
      <Picture
        testID="certificate.picture"
        source={{ uri: address }}
        resizeMode="contain"
        style={styles.certificate}
      />
    </View>
  );
}
