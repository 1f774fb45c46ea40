import { useEffect } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import type { LifelinePack } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { lifelinePacksStyles } from './lifelinePacksStyles';

type Props = { pack: LifelinePack; onClose: () => void };

export function PackBought({ pack, onClose }: Props) {
  const colors = useColors();
  const styles = lifelinePacksStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { playSound } = useAudioManager();
  useEffect(() => playSound(SoundNames.YOU_WON), [playSound]);
  return (
    <View testID="lifelinePacks.bought" style={styles.bought}>
      <ImageButton
        testID="lifelinePacks.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        onPress={onClose}
        style={styles.close}
      />
      <View style={styles.prize}>
        <Picture source={generalImages.icLifeline} resizeMode="contain" style={styles.prizeIcon} />
      </View>
      <AppText role="heading" style={text.extraLargeHeadlineBold}>
        {`${pack.lifelineCount} ${translationFn(textKeys.lifelines)}`}
      </AppText>
      <AppText style={[text.headlineMedium, text.labelsSecondary]}>
        {translationFn(textKeys.addedSuccessfully)}
      </AppText>
    </View>
  );
}
