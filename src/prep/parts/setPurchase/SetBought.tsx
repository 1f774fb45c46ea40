import { useEffect } from 'react';
import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { logger } from '@/core/services/logger';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { links } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { OfferedSet } from '../../rules/setOffers';
import type { SetType } from '../../services/families';
import { setLooks } from './setLooks';
import { setPurchaseStyles } from './setPurchaseStyles';

type Props = { type: SetType; set: OfferedSet; onClose: () => void };

export function SetBought({ type, set, onClose }: Props) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { playSound } = useAudioManager();
  useEffect(() => playSound(SoundNames.YOU_WON), [playSound]);
  const { logo, name } = setLooks[type];
  return (
    <View testID="setPurchase.bought" style={styles.bought}>
      <ImageButton
        testID="setPurchase.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        onPress={onClose}
        style={styles.close}
      />
      <Picture source={logo} resizeMode="contain" style={styles.prize} />
      <AppText role="heading" style={[text.extraLargeHeadlineBold, styles.centred]}>
        {[set.kbcCount, ...name.map(translationFn)].join(' ')}
      </AppText>
      <AppText style={[text.headlineMedium, text.labelsSecondary]}>
        {translationFn(textKeys.addedSuccessfully)}
      </AppText>
      <Community type={type} />
    </View>
  );
}

/** Where players of the game meet, if there is such a place. */
function Community({ type }: { type: SetType }) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { linkKey, name, description } = setLooks[type].community;
  const link = useRemoteConfig(() => remoteConfig.getString(linkKey));
  if (!link.trim()) return null;

  async function openWACommunityUrl() {
    try {
      await links.open(link);
    } catch (error) {
      logger.error('Error ::: found in openWACommunityUrl while opening link', error);
      const words = translationFn(textKeys.somethingWentWrongPleaseTryAgain);
      snackbarRef.showSnackbar(words, 'error');
    }
  }

  return (
    <View style={styles.community}>
      <View style={styles.row}>
        <BrandIcon name="whatsapp" size={40} />
        <AppText style={[text.subHeadlineBold, styles.words]}>
          {formatString(translationFn(textKeys.joinExclusiveWhatsappCommunity), {
            name: translationFn(name),
          })}
        </AppText>
        <PrimaryButton
          testID="setPurchase.community"
          size="small"
          title={translationFn(textKeys.joinNow)}
          onPress={() => void openWACommunityUrl()}
        />
      </View>
      <AppText style={text.bodyMedium}>{translationFn(description)}</AppText>
    </View>
  );
}
